/*
 * Runs the calling tasks of robots on top of the targets and results kept by `callTasks`. A task
 * is created paused; once it is started, the call centre asks `nextCallee` for a target, makes the
 * call and reports it with `endCall`, which is what moves the task on. The status changes only
 * through `OperateAITask` and `AITaskReCall`, so a task whose targets have all been called stays
 * running until it is ended by order.
 */
import { aiTaskOrders, aiTaskStatuses } from '@/api/record/call/aiTask';
import { namesIn } from '../../backend/namesIn';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { hour } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { aiNumbers } from './aiNumbers';
import { callScripts, scriptOf } from './callScripts';
import {
  type CallResult,
  callAgain,
  calledOf,
  callFirst,
  checkMaker,
  countOf,
  isCalled,
  type KeptTask,
  newTask,
  pageOfTasks,
  phonesOf,
  someTargets,
  toldOf,
} from './callTasks';

interface AITask extends KeptTask {
  taskId: string;
  /** One of `aiTaskStatuses`. */
  status: number;
  scriptId: string;
  appointContact?: string;
}

const { running, paused, stopped, finished } = aiTaskStatuses;

/**
 * The last number says how many of the targets already have a result. The finished task has 12 of
 * 12, in line with the rule that a task ends only when all are called.
 */
const start: [loginName: string, name: string, status: number, taskType: 1 | 2, count: number, called: number][] = [
  ['100201', '独墅湖高教区人才公寓东区新客户首次触达', paused, 1, 6, 2],
  ['100201', '湖滨片区业主挂牌意向', stopped, 2, 9, 4],
  ['100201', '三月看房客户满意度', finished, 1, 12, 12],
  ['100202', '陈浩的沉默客户唤醒', running, 1, 10, 5],
  ['100201', '夜间未接来电回访', running, 1, 5, 1],
  ['admin', '全公司业主回访', paused, 2, 24, 0],
];

export const aiTasks = records((firm) =>
  start.map(([loginName, taskName, status, taskType, count, called], i): AITask => {
    // Each login name here must exist in the firm and have at least one target to call, because
    // `newTask` refuses an empty list and the start data would fail with it.
    const user = firm.employees.find((one) => one.loginName === loginName) as Employee;
    const myCustomerNoList = someTargets(taskType, count, user, firm);
    // The tasks are 2, 22, 42 hours and so on older than the opening, newest first, which fits
    // `createAITask` putting new ones in front.
    const made = newTask({ taskName, taskType, myCustomerNoList }, user, firm, firm.openedAt - (i * 20 + 2) * hour);
    callFirst(made, called);
    return { taskId: firm.newId('AT'), status, scriptId: callScripts(firm)[i]?.scriptId ?? '', ...made };
  }),
);

function aiTaskOf(taskId: string, firm: Firm): AITask {
  const found = aiTasks(firm).find((one) => one.taskId === taskId);
  if (!found) throw new Refusal(40040, '任务不存在');
  return found;
}

const rowOf = (task: AITask) => ({
  taskId: task.taskId,
  ...toldOf(task),
  status: task.status,
  sendNum: calledOf(task),
});

/**
 * Whom a running task calls next, with the number that it dials; nobody once all have been called. Targets in
 * conversation are `busy`, by their ids.
 */
export function nextCallee(taskId: string, firm: Firm, busy = new Set<string>()) {
  const task = aiTaskOf(taskId, firm);
  // Nothing is marked here: the same target comes back until `endCall` gives it a result or the
  // caller lists it as busy.
  const target = task.status === running ? task.targets.find(({ id, result }) => !result && !busy.has(id)) : undefined;
  // Phones are looked up with the rights of the task's maker, as no user is logged in when the
  // call centre asks.
  const user = firm.employees.find(({ employeeId }) => employeeId === task.createId);
  if (!target || !user) return undefined;
  // The contact to prefer is the second part and the kind of phone the third: `x-C7-2` asks for
  // the standby phone of contact C7. The first part is ignored.
  const [, contactsId, kind] = task.appointContact?.split('-') ?? [];
  const phones = phonesOf(target.myCustomerNo, user, firm);
  const appointed = phones.find((one) => one.contactsId === contactsId && one.kind === Number(kind));
  // If the appointed contact isn't one of this target's, its first phone is dialled. A target
  // without phones is still returned, with `phone` undefined.
  return { target, phone: (appointed ?? phones[0])?.phone };
}

/** Told by the call centre when a call of a task is over. */
export function endCall(taskId: string, targetId: string, result: CallResult, firm: Firm) {
  const task = aiTaskOf(taskId, firm);
  const target = task.targets.find(({ id }) => id === targetId);
  // An unknown target is passed over silently, though an unknown task is refused.
  if (target) target.result = result;
  task.updateTime = timeText();
}

export const aiTaskOperations: Operations = {
  AITaskList: ({ params, user, firm }) => pageOfTasks(aiTasks(firm).map(rowOf), params, ['status'], user, firm),
  AITaskDetail: ({ params, user, firm }) => {
    const task = aiTaskOf(params.taskId, firm);
    // `scriptOf` refuses a script of another company, and the whole detail with it.
    const { scriptId, scriptName } = scriptOf(task.scriptId, user, firm);
    return {
      ...rowOf(task),
      script: { scriptId, scriptName },
      fail: countOf(task, 'failed'),
      failNum: countOf(task, 'missed'),
      notSendNum: task.targets.length - calledOf(task),
      ...(params.aiFlag && { xaTask: { total_count: task.targets.length, send_count: calledOf(task) } }),
    };
  },
  AITaskCustomers: ({ params, firm }) =>
    page(
      aiTaskOf(params.taskId, firm).targets.map(({ id, myCustomerNo }) => ({ id, myCustomerNo })),
      { size: params.size },
    ),
  createAITask: ({ params, user, firm }) => {
    const { scriptId } = scriptOf(params.scriptId, user, firm);
    if (!aiNumbers(firm).some(({ ydLineNo }) => ydLineNo === params.ydLineNo)) throw new Refusal(40040, 'AI小号不存在');
    const taskId = firm.newId('AT');
    const { appointContact } = params;
    // `newTask` runs before `unshift`, so a refused name or customer leaves the list as it was.
    aiTasks(firm).unshift({ taskId, status: paused, scriptId, appointContact, ...newTask(params, user, firm) });
    return taskId;
  },
  OperateAITask: ({ params: { taskId, status, finalFlag }, user, firm }) => {
    const task = aiTaskOf(taskId, firm);
    checkMaker(task, user);
    // An ended task ignores further orders without an error, so a late pause can't reopen it.
    // `AITaskReCall` is the way back.
    if (task.status === finished) return;
    if (status === aiTaskOrders.pause) task.status = paused;
    else task.status = finalFlag && isCalled(task) ? finished : running;
    task.updateTime = timeText();
  },
  AITaskReCall: ({ params: { taskId, type }, user, firm }) => {
    const task = aiTaskOf(taskId, firm);
    checkMaker(task, user);
    // The results must be cleared as well as the status set, or `nextCallee` would find nobody to
    // call.
    callAgain(task, type);
    task.status = running;
    return taskId;
  },
  getCustomerByPhone: ({ params: { taskId, phone }, user, firm }) => {
    // The first target with this phone wins if several share it.
    const found = aiTaskOf(taskId, firm).targets.find(({ myCustomerNo }) =>
      phonesOf(myCustomerNo, user, firm).some((one) => one.phone === phone),
    );
    if (!found) return {};
    const { myCustomerNo } = found;
    const { name, residentialQuartersName } = namesIn(myCustomerNo, firm)[myCustomerNo] ?? {};
    return { myCustomerNo, residentialQuartersName, TRANSLATIONJSON: { [myCustomerNo]: name } };
  },
};
