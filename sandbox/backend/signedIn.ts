/*
 * Builds the answer to a successful sign-in: a fresh token, the user's own fields joined with
 * names from the company and department, the department tree and the data scope.
 */
import type { LoginInfo } from '@/api/record/app/signIn';
import type { DeptNode } from '@/api/record/organization/department';
import { dataScopeOf } from '../areas/organization/role/roles';
import type { Employee, Firm } from '../firm';

/** What a person gets who has proved to be this employee. */
export function signedIn(user: Employee, firm: Firm): LoginInfo {
  // Whatever isn't taken out here reaches the client, so a new field of Employee does too unless
  // it is named.
  const { password, locked, photo, ...userInfo } = user;
  const company = firm.companies.find(({ companyId }) => companyId === user.companyId);
  return {
    token: firm.sessions.open(user),
    userInfo: {
      unionId: '',
      ...userInfo,
      companyName: company?.name,
      companyAlias: company?.alias,
      departmentName: firm.departments.find(({ departmentId }) => departmentId === user.departmentId)?.name,
      mainCityCode: company?.cityCode,
    },
    deptTree: departmentsBelow('0', user.companyId, firm),
    dataScope: dataScopeOf(user, firm),
  };
}

/**
 * Calls itself for each department found, until one has no children and gets an empty list; '0' is
 * the parent of the top level.
 */
function departmentsBelow(parentId: string, companyId: string, firm: Firm): DeptNode[] {
  return firm.departments
    .filter((one) => one.companyId === companyId && one.parentId === parentId)
    .map(({ departmentId, name }) => ({
      id: departmentId,
      departmentId,
      companyId,
      parentId,
      name,
      children: departmentsBelow(departmentId, companyId, firm),
    }));
}
