import type { EmployeeQuery } from '@/api/record/organization/employee';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { dictionaryName, dictionaryOf } from '../setting/dictionary';

const statuses = 'KV601790595597336576683';
const levels = 'KV1539116745449070593';
const left = 'KV60179062373692211238';
const heads = /总经理|区域经理|店长/;
const roleOf = (job: string) => (heads.test(job) ? '门店管理' : '业务员');

/** They have two numbers for work; a third is their own as well. */
const withTwoPhones = ['100201'];
const privateNumber = '13962118820';

/** What the personnel department keeps about an employee beside the account. */
interface Personnel {
  userStatus: string;
  jobLevel?: string;
  isDeptManager: boolean;
  createTime: string;
  updateTime: string;
  userBalance: number;
  /** Several numbers are joined by "|". */
  workMobile: string;
  privatePhone: string;
  callPhone?: string;
  referralCode?: string;
}

const personnel = records(() => new Map<string, Personnel>());

export function personnelOf({ employeeId, loginName, job, phone, locked }: Employee, firm: Firm): Personnel {
  const known = personnel(firm).get(employeeId);
  if (known) return known;
  const random = randomBy(employeeId);
  const choose = (pid: string) => {
    const ids = dictionaryOf(firm).flatMap((entry) => (entry.pid === pid && entry.id !== left ? [entry.id] : []));
    return ids[Math.floor(random() ** 2 * ids.length)] ?? '';
  };
  const createTime = timeText(Date.now() - Math.floor(random() * 900) * day);
  const made: Personnel = {
    userStatus: locked ? left : choose(statuses),
    jobLevel: random() < 0.1 ? undefined : choose(levels),
    isDeptManager: heads.test(job),
    createTime,
    updateTime: createTime,
    userBalance: pick([0, 12.5, 88, 260, 1580.35], random),
    workMobile: withTwoPhones.includes(loginName) ? `${phone}|1866201${phone.slice(-4)}|${privateNumber}` : phone,
    privatePhone: withTwoPhones.includes(loginName) ? privateNumber : '',
    callPhone: phone,
  };
  personnel(firm).set(employeeId, made);
  return made;
}

/** As the lists show an employee. */
function rowOf(employee: Employee, firm: Firm) {
  const { employeeId, companyId, departmentId, loginName, name, gender, photo, job, phone } = employee;
  const kept = personnelOf(employee, firm);
  const nameOf = (entry = '') => dictionaryName(entry, firm)?.name;
  return {
    id: employeeId.replace('EP', 'UR'),
    employeeId,
    companyId,
    departmentId,
    loginName,
    name,
    gender,
    photo,
    phone,
    ...kept,
    companyAlias: firm.companies.find((one) => one.companyId === companyId)?.alias,
    departmentName: firm.departments.find((one) => one.departmentId === departmentId)?.name,
    jobName: job,
    roleName: loginName === 'admin' ? '管理员' : roleOf(job),
    jobLevelName: nameOf(kept.jobLevel),
    userStatusName: nameOf(kept.userStatus),
  };
}

export function subtree(firm: Firm, departmentId: string): string[] {
  const below = firm.departments.filter(({ parentId }) => parentId === departmentId);
  return [departmentId, ...below.flatMap((one) => subtree(firm, one.departmentId))];
}

function pageOfEmployees({ params, user, firm }: { params: EmployeeQuery; user: Employee; firm: Firm }) {
  const { companyId = user.companyId, deptId, dimissionFlag, hideAdminFlag, startTime, endTime } = params;
  const departments = deptId && subtree(firm, deptId);
  const rows = firm.employees
    .filter((one) => one.companyId === companyId && !(hideAdminFlag && one.loginName === 'admin'))
    .filter((one) => !departments || departments.includes(one.departmentId))
    .map((one) => rowOf(one, firm))
    .filter(({ userStatus }) => !dimissionFlag || userStatus !== left)
    .filter(({ createTime }) => (!startTime || createTime >= startTime) && (!endTime || createTime <= endTime));
  return page(rows, params, {
    oneOf: ['employeeId', 'jobLevel', 'userStatus'],
    text: { fuzzySearch: ['name', 'loginName', 'phone'] },
  });
}

export const employees: Operations = {
  employeeList: pageOfEmployees,
  publicEmployeeList: pageOfEmployees,
  setDeptManager: ({ params, firm }) => {
    const employee = firm.employees.find(({ employeeId }) => employeeId === params.employeeId);
    if (!employee) throw new Refusal(40400, '员工不存在');
    Object.assign(personnelOf(employee, firm), { isDeptManager: params.isAppoint, updateTime: timeText() });
  },
};
