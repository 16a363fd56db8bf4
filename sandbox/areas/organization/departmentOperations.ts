/*
 * Answers requests about departments: a paged list of the top level, the children of one parent,
 * adding and editing. They all work on the firm's shared departments array and stay within the
 * company of the signed-in user. Stored records go out through told, which strips the company id
 * and works out child count, managers and head count afresh, so stored copies of these never reach
 * the client.
 */
import { cancelledAccount } from '@/api/record/home/myInfo';
import { type DepartmentRecord, noParent } from '@/api/record/organization/department';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import type { Department } from './departments';
import { personnelOf } from './employeeOperations';

/** As lists show it; employees who have left are counted where asked for. */
function told({ companyId, ...department }: Department, firm: Firm, withFormer = true): DepartmentRecord {
  // Direct members only; people in departments further down are not counted. personnelOf makes
  // missing records, so even a listing can fill the personnel store.
  const staff = firm.employees.flatMap((one) =>
    one.departmentId === department.departmentId ? [{ one, kept: personnelOf(one, firm) }] : [],
  );
  const present = staff.filter(({ kept }) => kept.userStatus !== cancelledAccount);
  return {
    ...department,
    childrenCount: firm.departments.filter(({ parentId }) => parentId === department.departmentId).length,
    managerId: present.flatMap(({ one, kept }) => (kept.isDeptManager ? [one.employeeId] : [])).join('|'),
    deptPersonnelSum: (withFormer ? staff : present).length,
  };
}

/** What was changed last comes first. */
const below = (parentId: string, { companyId }: Employee, firm: Firm) =>
  firm.departments
    .filter((one) => one.companyId === companyId && one.parentId === parentId)
    .toSorted((a, b) => b.updateTime.localeCompare(a.updateTime));

export const departmentOperations: Operations = {
  departmentList({ params, user, firm }) {
    const found = page(below(noParent, user, firm), params);
    // Told runs after paging, so the counts are worked out for the records of this page alone. An
    // undefined isResign falls back to the default and counts former staff too.
    return { ...found, records: found.records.map((one) => told(one, firm, params.isResign)) };
  },
  getDepartmentsById: ({ params, user, firm }) =>
    below(params.parentId, user, firm).map((one) => told(one, firm, params.isResign)),
  addDepartment({ params, user, firm }) {
    const { companyId } = user;
    const isKnown = firm.departments.some((one) => one.departmentId === params.parentId && one.companyId === companyId);
    if (params.parentId !== noParent && !isKnown) throw new Refusal(40040, '上级部门不存在');
    const departmentId = firm.newId('DP');
    const id = departmentId.replace('DP', 'BM');
    // The sent fields come first, so the generated ids, the user's company and the time win over
    // anything of the same name in them.
    const made = { ...params, id, departmentId, companyId, updateTime: timeText() };
    firm.departments.push(made);
    return told(made, firm);
  },
  editDepartment({ params, user, firm }) {
    const found = firm.departments.find((one) => one.id === params.id && one.companyId === user.companyId);
    if (!found) throw new Refusal(40040, '部门不存在');
    const { departmentId, parentId, companyId } = found;
    // The fields after params put back what an edit must not change: a sent parentId is ignored,
    // and the department stays where it is in the tree.
    Object.assign(found, params, { departmentId, parentId, companyId, updateTime: timeText() });
    return told(found, firm);
  },
};
