/*
 * Shows and changes single employees, and handles their passwords. Requests about a colleague
 * first pass through a lookup that checks the company, while those about oneself use the signed-in
 * account directly. Adding and both kinds of editing share one writing step, which spreads the
 * sent fields over account, personnel record and papers.
 */
import { cancelledAccount } from '@/api/record/home/myInfo';
import { type EmployeeEdit, type NewEmployee, noNumbers } from '@/api/record/organization/employeeDetail';
import { type Operations, Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { decrypt, encryptForClient } from '../../keys';
import { timeText } from '../../timeText';
import { freeSeat, giveToCompany, giveToEmployee, isPlatform, seats } from '../call/seats';
import { dictionaryName } from '../setting/dictionary';
import { detailOf, papersOf } from './employeeDetails';
import { personnelOf } from './employeeOperations';
import { password } from './employees';

/**
 * Takes either id; the "UR" form is the one rowOf makes from the "EP" form. Someone from another
 * company is refused just like someone who doesn't exist, unless the user belongs to the platform.
 */
function colleague(wanted: { employeeId?: string; id?: string }, user: Employee, firm: Firm): Employee {
  const employeeId = wanted.employeeId ?? wanted.id?.replace('UR', 'EP');
  const found = firm.employees.find((one) => one.employeeId === employeeId);
  const isSeen = found && (isPlatform(user) || found.companyId === user.companyId);
  if (!isSeen) throw new Refusal(40400, '员工不存在');
  return found;
}

/** Writes the fields that were sent. What is one record to the client is kept in three: account, personnel, papers. */
function write(employee: Employee, given: EmployeeEdit, firm: Firm) {
  const { loginPhone = employee.phone, userStatus, jobId, privatePhone } = given;
  // Both phone checks stand before the first assignment, so a refused edit changes nothing.
  if (!/^1\d{10}$/.test(loginPhone)) throw new Refusal(40010, '登录手机号格式不正确');
  // The number must be unique within the company only; the same person may use it in two branches,
  // as 徐嘉宁 does.
  const holder = firm.employees.find(
    (one) => one.phone === loginPhone && one.companyId === employee.companyId && one !== employee,
  );
  if (holder) throw new Refusal(40043, `登录手机号已被${holder.name}使用`);

  const { name, gender, photo, departmentId } = { ...employee, ...given };
  // Without a jobId the title stays; an id that the dictionary doesn't know empties it.
  const job = jobId === undefined ? employee.job : (dictionaryName(jobId, firm)?.name ?? '');
  Object.assign(employee, { name, gender, photo, departmentId, job, phone: loginPhone });
  // Only the accounts of single agents hold an identity card, from their registration.
  if (employee.identityCard && given.identityCard) employee.identityCard = given.identityCard;
  // Any other status that is sent unlocks the account again; without one the lock stays as it was.
  if (userStatus) employee.locked = userStatus === cancelledAccount || undefined;

  // Must follow the assignments above: for a new employee the record is made here, from the phone
  // and job just written.
  const kept = personnelOf(employee, firm);
  const { jobLevel, isDeptManager, workMobile } = { ...kept, ...given };
  Object.assign(kept, {
    jobLevel,
    isDeptManager,
    workMobile,
    userStatus: userStatus || kept.userStatus,
    privatePhone: privatePhone === noNumbers ? '' : (privatePhone ?? kept.privatePhone),
    updateTime: timeText(),
  });
  // The number for calls has to be one of the work numbers. If an edit drops it from them, the
  // login number takes its place.
  if (!kept.workMobile.split('|').includes(kept.callPhone ?? '')) kept.callPhone = loginPhone;
  // Everything sent lands in the papers, even fields already written above; detailOf lets the row
  // win over those.
  Object.assign(papersOf(employee, firm), given);
}

function add({ randomSeat, seatNo, roleId, ...given }: NewEmployee, user: Employee, firm: Firm) {
  const { companyId, employeeId: operator } = user;
  const loginName = String(given.employeeNumber ?? '');
  if (firm.employees.some((one) => one.loginName === loginName && one.companyId === companyId))
    throw new Refusal(40044, '员工工号已存在');
  const employee: Employee = {
    employeeId: firm.newId('EP'),
    companyId,
    departmentId: given.departmentId ?? user.departmentId,
    loginName,
    password,
    name: given.name ?? '',
    gender: given.gender ?? '男',
    job: '',
    phone: given.loginPhone ?? '',
    photo: given.photo,
    roleId,
    cityCode: user.cityCode,
    joinedAt: Date.now(),
  };
  // Runs before the push, so a missing or malformed phone is refused while the employee is not yet
  // in the list.
  write(employee, given, firm);
  firm.employees.push(employee);

  // Several seats come joined by "|"; without seatNo none match. With randomSeat this choice is
  // ignored and one free seat is given.
  const chosen = seats(firm).filter((one) => seatNo?.split('|').includes(one.seatNo));
  for (const seat of randomSeat ? [freeSeat(firm)] : chosen) {
    giveToCompany(seat, companyId, operator);
    giveToEmployee(seat, employee.employeeId, operator);
  }
}

export const employeeEdits: Operations = {
  employeeDetail: ({ params, user, firm }) => detailOf(colleague(params, user, firm), firm),
  selfDetail: ({ user, firm }) => detailOf(user, firm),
  addEmployee: ({ params, user, firm }) => add(params, user, firm),
  editEmployee: ({ params, user, firm }) => write(colleague(params, user, firm), params, firm),
  editSelf: ({ params, user, firm }) => write(user, params, firm),

  getPassword: ({ user }) => ({ password: encryptForClient(user.password) }),
  editPassword({ params, user }) {
    if (decrypt(params.oldPassword) !== user.password) throw new Refusal(40012, '旧密码错误');
    const changed = decrypt(params.newPassword);
    if (!changed) throw new Refusal(40010, '新密码不能为空');
    user.password = changed;
  },
};
