/*
 * Turns a report's filter and the employee who asks into tests for companies, employees and times,
 * which the reports apply to their records. An employee counts only if the asker may see them and
 * the filter asks for them.
 */
import { platformCompanyId, soloCompanyId } from '@/api/appConfig';
import { type ReportFilter, reportSubjects } from '@/api/record/home/report';
import { Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { subtree } from '../organization/employeeOperations';

/** Whom and which time a report is about. */
export function reportScope({ idType, ids, startTime, endTime }: ReportFilter, user: Employee, firm: Firm) {
  const isPlatform = user.companyId === platformCompanyId;
  // Single agents are no colleagues, though they share a company.
  const isSolo = user.companyId === soloCompanyId;
  // Only another company's report is refused; other companies' departments and employees merely
  // drop out through isSeen.
  if (idType === reportSubjects.company && ids !== user.companyId && !isPlatform)
    throw new Refusal(40300, '无权查看其他公司的报表');
  const departments = idType === reportSubjects.department ? subtree(firm, ids) : [];
  const isSeen = ({ companyId, employeeId }: Employee) =>
    isPlatform || (isSolo ? employeeId === user.employeeId : companyId === user.companyId);
  const isAsked = ({ companyId, departmentId, employeeId }: Employee) => {
    if (idType === reportSubjects.company) return ids === platformCompanyId || companyId === ids;
    return idType === reportSubjects.department
      ? departments.includes(departmentId)
      : ids.split('|').includes(employeeId);
  };
  const staff = new Set(
    firm.employees.filter((one) => isSeen(one) && isAsked(one)).map(({ employeeId }) => employeeId),
  );
  return {
    // False for single agents, whose records are found through hasEmployee alone; a match by
    // company would add those of the others.
    hasCompany: (companyId: string) =>
      idType === reportSubjects.company && !isSolo && (ids === platformCompanyId || companyId === ids),
    hasEmployee: (employeeId: string | undefined) => staff.has(employeeId ?? ''),
    // Compares texts, both ends included, so the three times need one sortable format. A missing
    // time fails.
    hasTime: (time: string | undefined) => Boolean(time && time >= startTime && time <= endTime),
  };
}

export type ReportScope = ReturnType<typeof reportScope>;
