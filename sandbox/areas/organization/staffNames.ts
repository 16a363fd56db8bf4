/*
 * Finds the names that belong to an id. Ids starting with EP are looked up among the employees and
 * give a fuller record with job, company and department; others give just a name. An id that
 * nobody has gives undefined.
 */
import type { NameRecord } from '@/api/record/names';
import type { Firm } from '../../firm';
import { dictionaryName } from '../setting/dictionary';
import { companyRecords } from './companyOperations';
import { personnelOf } from './employeeOperations';

/** Names of employees, departments and companies. */
export function staffNames(id: string, firm: Firm): NameRecord | undefined {
  if (id.startsWith('EP')) return employeeName(id, firm);
  // The first hit wins, so `companyRecords` is asked only when the firm has neither a department
  // nor a company with this id.
  const found =
    firm.departments.find((one) => one.departmentId === id) ??
    firm.companies.find((one) => one.companyId === id) ??
    companyRecords(firm).find((one) => one.companyId === id);
  return found && { name: found.name };
}

function employeeName(id: string, firm: Firm): NameRecord | undefined {
  const found = firm.employees.find((one) => one.employeeId === id);
  if (!found) return undefined;
  const { name, gender, photo, job, companyId, departmentId } = found;
  const { userStatus, isDeptManager } = personnelOf(found, firm);
  // A company or department that isn't found leaves its names undefined; the employee is still
  // returned.
  const company = firm.companies.find((one) => one.companyId === companyId);
  const department = firm.departments.find((one) => one.departmentId === departmentId);
  return {
    employeeId: id,
    name,
    gender,
    photo,
    jobName: job,
    companyId,
    companyName: company?.name,
    companyAlias: company?.alias,
    departmentId,
    departmentName: department?.name,
    isDeptManager,
    userStatusName: dictionaryName(userStatus, firm)?.name,
  };
}
