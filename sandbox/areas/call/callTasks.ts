/*
 * Holds what tasks of calls have in common, whoever makes the calls: a list of targets, each with
 * or without a result. Progress isn't stored anywhere else; counts and the end of a task are read
 * from the results, so setting or clearing a result is all it takes to move a task on or back. The
 * functions change the task they are given and leave its status to the caller.
 */
import type { CallTask, CallTaskQuery, TaskTargets } from '@/api/record/call/callTask';
import { Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { contactsOf } from '../customer/contacts';
import { ownerOf } from '../customer/customerOperations';
import { customers } from '../customer/customers';
import { subtree } from '../organization/employeeOperations';
import { seenListings } from '../secondHouse/secondHouseOperations';

/** How a call ended. */
export type CallResult = 'answered' | 'missed' | 'failed';

/** One customer or listing of a task; without a result it waits for its call. */
interface Target {
  id: string;
  myCustomerNo: string;
  result?: CallResult;
}

export interface KeptTask {
  taskName: string;
  taskType: TaskTargets;
  targets: Target[];
  createId: string;
  createTime: string;
  updateTime: string;
}

export function newTask(
  { taskName, taskType, myCustomerNoList }: { taskName: string; taskType: TaskTargets; myCustomerNoList: string[] },
  user: Employee,
  firm: Firm,
  time = Date.now(),
): KeptTask {
  if (!taskName.trim()) throw new Refusal(40010, '任务名称不得为空');
  if (!myCustomerNoList.length) throw new Refusal(40010, '请选择呼叫对象');
  // The owner isn't used: the loop lets `ownerOf` throw for a number before any ids are drawn.
  for (const number of myCustomerNoList) ownerOf(number, user, firm);
  const now = timeText(time);
  // A number chosen twice is called once, at its first place: A, B, A gives targets for A and B.
  const targets = [...new Set(myCustomerNoList)].map((myCustomerNo) => ({ id: firm.newId('TC'), myCustomerNo }));
  return { taskName, taskType, targets, createId: user.employeeId, createTime: now, updateTime: now };
}

/** The newest customers of an employee, or listings of the firm with an owner to call. */
export function someTargets(taskType: TaskTargets, count: number, user: Employee, firm: Firm): string[] {
  if (taskType === 2)
    return seenListings(user, firm)
      .filter(({ contactsJson, companyId }) => contactsJson && companyId === user.companyId)
      .slice(0, count)
      .map(({ secondHouseNo }) => secondHouseNo);
  return customers(firm)
    .filter(({ topEmployeeId }) => topEmployeeId === user.employeeId)
    .slice(0, count)
    .map(({ myCustomerNo }) => myCustomerNo);
}

/** Every fourth call of the start data isn't answered, and some can't be made. */
export function callFirst(task: KeptTask, count: number) {
  for (const [i, target] of task.targets.slice(0, count).entries()) {
    target.result = i % 4 === 3 ? 'missed' : 'answered';
    // Comes second so that it overrides the line before. Of 12 calls the 4th, 8th and 12th are
    // missed, the 7th fails and 8 are answered; the 28th fits both rules and fails.
    if (i % 7 === 6) target.result = 'failed';
  }
}

/** Puts customers back in line: all of them (`kind` 1), or those who didn't answer (2). */
export function callAgain(task: KeptTask, kind: number) {
  // With kind 2 failed calls are repeated along with missed ones; only answered ones keep their
  // result. Targets still waiting aren't affected.
  for (const target of task.targets) if (kind === 1 || target.result !== 'answered') target.result = undefined;
  task.updateTime = timeText();
}

export const countOf = ({ targets }: KeptTask, result: CallResult) =>
  targets.filter((one) => one.result === result).length;

/**
 * Counts calls with any result, missed and failed ones included.
 */
export const calledOf = ({ targets }: KeptTask) => targets.filter(({ result }) => result).length;

/**
 * Would also be true of a task without targets, but `newTask` doesn't let one be made.
 */
export const isCalled = ({ targets }: KeptTask) => targets.every(({ result }) => result);

export function toldOf(task: KeptTask) {
  const { taskName, taskType, createId, createTime, updateTime, targets } = task;
  const customerNum = targets.length;
  const successNum = countOf(task, 'answered');
  return { taskName, taskType, createId, createTime, updateTime, customerNum, successNum };
}

/**
 * A contact gives up to two entries, the main phone (kind 1) before the standby one (2). The order
 * matters: `nextCallee` dials the first entry if none is appointed.
 */
export const phonesOf = (number: string, user: Employee, firm: Firm) =>
  contactsOf(ownerOf(number, user, firm), firm).flatMap(({ contactsId, phone, standbyTelephone }) => [
    ...(phone ? [{ contactsId, kind: 1 as const, phone }] : []),
    ...(standbyTelephone ? [{ contactsId, kind: 2 as const, phone: standbyTelephone }] : []),
  ]);

/** One firm's tasks, as their lists ask for them. */
export function pageOfTasks<Task extends CallTask & { createId: string; createTime: string }>(
  tasks: Task[],
  { departmentId, startTime, endTime, employeeId, ...params }: CallTaskQuery,
  oneOf: (keyof Task & string)[],
  user: Employee,
  firm: Firm,
) {
  // A department stands for all those below it as well; without one the whole company is taken.
  const departments = departmentId && subtree(firm, departmentId);
  const staff = firm.employees
    .filter((one) => one.companyId === user.companyId && (!departments || departments.includes(one.departmentId)))
    .map((one) => one.employeeId);
  // Tasks are matched through their makers, so those made by employees of other companies never
  // show. Both ends of the time range count, and the times are compared as text.
  const found = tasks.filter(
    ({ createId, createTime }) =>
      staff.includes(createId) && (!startTime || createTime >= startTime) && (!endTime || createTime <= endTime),
  );
  return page(
    found,
    { ...params, createId: employeeId },
    { oneOf: [...oneOf, 'createId'], text: { fuzzySearch: ['taskName'] } },
  );
}

/** Only who made a task may have it called. */
export function checkMaker({ createId }: KeptTask, user: Employee) {
  if (createId !== user.employeeId) throw new Refusal(40300, '只能操作自己创建的任务');
}
