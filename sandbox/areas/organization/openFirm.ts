/*
 * Sets up a company inside the running firm: its account, a root department, an administrator role
 * and one employee bound to both. Each step supplies ids that the employee at the end needs.
 */
import { noParent } from '@/api/record/organization/department';
import { roleTypes } from '@/api/record/organization/role';
import type { Firm } from '../../firm';
import { timeText } from '../../timeText';
import type { Company } from './companyRecords';
import { password } from './employees';
import { rights } from './role/rights';
import { addRole, entriesOf } from './role/roles';

/** What a company has once it is settled: its own account, and an administrator who signs in there. */
export function openFirm(company: Company, firm: Firm) {
  const { companyId, name, companyAlias: alias = name, mainCityCode: cityCode = '' } = company;
  // A second call for the same company does nothing, so it never gets two accounts or
  // administrators.
  if (firm.companies.some((one) => one.companyId === companyId)) return;
  // Counted before the push: with six companies present, the next becomes SZ_106.
  const account = `SZ_${100 + firm.companies.length}`;
  firm.companies.push({ companyId, account, name, alias, cityCode });

  const departmentId = firm.newId('DP');
  firm.departments.push({
    id: departmentId.replace('DP', 'BM'),
    departmentId,
    companyId,
    parentId: noParent,
    name: '总部',
    callDeduction: true,
    updateTime: timeText(),
  });
  // The role has to come before the employee, because an account without a roleId may do nothing.
  const entries = entriesOf(rights.everything, companyId);
  const { roleId } = addRole(companyId, { roleName: '管理员', roleType: roleTypes.administrator, entries }, firm);
  firm.employees.push({
    employeeId: firm.newId('EP'),
    companyId,
    departmentId,
    loginName: 'admin',
    password,
    name: company.firstContactName ?? '管理员',
    gender: '男',
    job: company.firstContactPosition ?? '管理员',
    phone: company.firstContactPhone ?? '',
    photo: company.firstContactAvatar,
    roleId,
    cityCode,
  });
  firm.print(`${name} signs in: company ${account}, employee admin, password ${password}`);
}
