/*
 * Keeps a personnel record beside each account and joins the two into cards, list rows and
 * filtered pages. A record is made on first use, stored per firm and handed out live, so a change
 * made to it shows in whatever is read next. Rows build on cards, and both build on the record.
 * The department tree is walked here as well, to find the employees below a department.
 */
import type { EmployeeQuery } from '@/api/record/organization/employee';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { dictionaryName, dictionaryOf } from '../setting/dictionary';
import { suzhou } from './companies';
import { employeeId } from './employees';
import { roleOf } from './role/roles';

/**
 * The first two are parent ids, whose entries personnelOf draws from; the next two are entries
 * themselves and serve as a userStatus.
 */
const statuses = 'KV601790595597336576683';
const levels = 'KV1539116745449070593';
const left = 'KV60179062373692211238';
const permanent = 'KV601790603813978112715';
/**
 * Matches anywhere in the job title.
 */
const heads = /总经理|区域经理|店长/;
/** Department managers whose job title doesn't tell it: the flagship store has two managers. */
const furtherManagers = [employeeId(8)];

/** Employees with more numbers than the one to sign in with; the store manager's own is one for work as well. */
const furtherNumbers: Record<string, { work: string[]; own: string[] }> = {
  100201: { work: ['18662010002', '13962118820'], own: ['13962118820'] },
  100202: { work: ['18662010003'], own: ['13962118830', '15051400303'] },
};

/** What the personnel department keeps about an employee beside the account. */
interface Personnel {
  /**
   * The id of a dictionary entry; cardOf looks up its name.
   */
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

/**
 * Account values are copied once, when the record is made. Later changes to job, phone or lock
 * don't reach it by themselves, so whoever changes the account must update the record too.
 */
export function personnelOf(employee: Employee, firm: Firm): Personnel {
  const { employeeId, companyId, loginName, job, phone, locked, joinedAt } = employee;
  const known = personnel(firm).get(employeeId);
  if (known) return known;
  const random = randomBy(employeeId);
  const choose = (pid: string) => {
    // Leaves out the status of those who have left, so nobody gets it by chance; only a locked
    // account does.
    const ids = dictionaryOf(firm).flatMap((entry) => (entry.pid === pid && entry.id !== left ? [entry.id] : []));
    // Squaring favours the entries at the front: of four, the first is taken for every draw below
    // 0.5, since 0.5² × 4 = 1. With no entries the result is an empty text.
    return ids[Math.floor(random() ** 2 * ids.length)] ?? '';
  };
  // Accounts without a joining time get one between 0 and 899 days ago.
  const createTime = timeText(joinedAt ?? Date.now() - Math.floor(random() * 900) * day);
  // Login names repeat between companies (100204 exists in two), so the company has to be checked
  // as well.
  const further = companyId === suzhou ? furtherNumbers[loginName] : undefined;
  const isDeptManager = heads.test(job) || furtherManagers.includes(employeeId);
  // Drawn for managers too, though they don't use it, so that the draws after it keep their place
  // in the sequence.
  const chosen = choose(statuses);
  const userStatus = isDeptManager ? permanent : chosen;
  // A lock outweighs everything, even the permanent status of a manager.
  const made: Personnel = {
    userStatus: locked ? left : userStatus,
    jobLevel: random() < 0.1 ? undefined : choose(levels),
    isDeptManager,
    createTime,
    updateTime: createTime,
    userBalance: joinedAt ? 0 : pick([0, 12.5, 88, 260, 1580.35], random),
    workMobile: [phone, ...(further?.work ?? [])].join('|'),
    privatePhone: further?.own.join('|') ?? '',
    callPhone: phone,
  };
  personnel(firm).set(employeeId, made);
  return made;
}

/** What everybody is told about an employee. */
export function cardOf(employee: Employee, firm: Firm) {
  const { employeeId, companyId, departmentId, name, gender, photo, job } = employee;
  const { jobLevel, userStatus, isDeptManager } = personnelOf(employee, firm);
  const company = firm.companies.find((one) => one.companyId === companyId);
  // The default covers employees without a job level; an id not in the dictionary gives undefined.
  const nameOf = (entry = '') => dictionaryName(entry, firm)?.name;
  return {
    employeeId,
    name,
    gender,
    photo,
    companyId,
    companyName: company?.name,
    companyAlias: company?.alias,
    departmentId,
    departmentName: firm.departments.find((one) => one.departmentId === departmentId)?.name,
    jobName: job,
    isDeptManager,
    jobLevelName: nameOf(jobLevel),
    userStatusName: nameOf(userStatus),
    roleName: roleOf(employee, firm)?.roleName,
    isBroker: /经纪人|置业顾问/.test(job),
  };
}

/** As the lists show an employee. */
export function rowOf(employee: Employee, firm: Firm) {
  const { employeeId, loginName, phone, roleId } = employee;
  // The same digits under another prefix; the edits turn it back to find the employee.
  const id = employeeId.replace('EP', 'UR');
  return { id, ...cardOf(employee, firm), loginName, phone, roleId, ...personnelOf(employee, firm) };
}

/**
 * The department itself comes first, then everything below it: number 3 gives 3, 4, 5 and 6. The
 * recursion needs a tree without loops, which holds as new departments hang below existing ones
 * and edits keep the parent.
 */
export function subtree(firm: Firm, departmentId: string): string[] {
  const below = firm.departments.filter(({ parentId }) => parentId === departmentId);
  return [departmentId, ...below.flatMap((one) => subtree(firm, one.departmentId))];
}

function pageOfEmployees({ params, user, firm }: { params: EmployeeQuery; user: Employee; firm: Firm }) {
  const { companyId = user.companyId, deptId, dimissionFlag, hideAdminFlag, startTime, endTime } = params;
  const departments = deptId && subtree(firm, deptId);
  // Company and department are checked on the account first. Status and creation time exist only
  // in the personnel record, so these filters come after rowOf. Times are compared as text, both
  // bounds included, so they must be written the way timeText writes them.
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

export const employeeOperations: Operations = {
  employeeList: pageOfEmployees,
  publicEmployeeList: pageOfEmployees,
  setDeptManager: ({ params, firm }) => {
    const employee = firm.employees.find(({ employeeId }) => employeeId === params.employeeId);
    if (!employee) throw new Refusal(40400, '员工不存在');
    Object.assign(personnelOf(employee, firm), { isDeptManager: params.isAppoint, updateTime: timeText() });
  },
};
