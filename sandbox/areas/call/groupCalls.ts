/*
 * Keeps tasks that call a list of customers or owners one after another. Each request to
 * operateDIDTask handles one target: it picks the first without a result, calls it through connect
 * and stores how that went. The task's progress is therefore read from its targets, and rowOf
 * derives status and counts from them whenever the list is asked for. The sandbox begins with the
 * tasks in the start table.
 */
import { blacklisted, type GroupCallTask, groupCallFinished } from '@/api/record/call/groupCall';
import { type Operations, Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { customerOf } from '../customer/customerOperations';
import { leads } from '../resource/leads';
import { connect } from './calls';
import {
  callAgain,
  calledOf,
  callFirst,
  checkMaker,
  isCalled,
  type KeptTask,
  newTask,
  pageOfTasks,
  phonesOf,
  someTargets,
  toldOf,
} from './callTasks';

interface GroupCall extends KeptTask {
  taskNo: string;
  resourceNo?: string;
}

/** By employee's login name: whom the task calls, how many, and how many have been called. */
const start: [loginName: string, name: string, taskType: 1 | 2, count: number, called: number][] = [
  ['100201', '湖东片区改善型客户回访', 1, 8, 3],
  ['100201', '星海学区房业主挂牌意向确认（含带看后未反馈的全部业主）', 2, 12, 0],
  ['100201', '上周来访未成交客户', 1, 14, 14],
  ['100202', '陈浩的意向客户回访', 1, 9, 4],
  ['admin', '全公司沉默业主激活', 2, 30, 30],
];

export const groupCalls = records((firm) =>
  start.map(([loginName, taskName, taskType, count, called], i): GroupCall => {
    const user = firm.employees.find((one) => one.loginName === loginName) as Employee;
    const myCustomerNoList = someTargets(taskType, count, user, firm);
    // The tasks are dated 1, 3, 5, 7 and 9 days before the firm opened, so the table runs from the
    // newest to the oldest.
    const made = newTask({ taskName, taskType, myCustomerNoList }, user, firm, firm.openedAt - (i * 2 + 1) * day);
    callFirst(made, called);
    return { taskNo: firm.newId('DT'), ...made };
  }),
);

/** Who has asked never to be called: the last customer of the first task. */
const blacklist = records((firm) => new Set([groupCalls(firm)[0]?.targets.at(-1)?.myCustomerNo]));

function rowOf(task: GroupCall): GroupCallTask & { createId: string; createTime: string } {
  return {
    taskNo: task.taskNo,
    resourceNo: task.resourceNo,
    ...toldOf(task),
    taskStatus: isCalled(task) ? groupCallFinished : 1,
    callNum: calledOf(task),
    totalCallNum: task.targets.length,
  };
}

function taskOf(taskNo: string, user: Employee, firm: Firm): GroupCall {
  // An unknown task is refused before checkMaker looks at whose it is.
  const found = groupCalls(firm).find((one) => one.taskNo === taskNo);
  if (!found) throw new Refusal(40040, '任务不存在');
  checkMaker(found, user);
  return found;
}

export const groupCallOperations: Operations = {
  // Rows are made before paging because rowOf works out the taskStatus that pageOfTasks is told
  // about.
  DIDTaskList: ({ params, user, firm }) => pageOfTasks(groupCalls(firm).map(rowOf), params, ['taskStatus'], user, firm),
  createDIDTask: ({ params, user, firm }) => {
    const taskNo = firm.newId('DT');
    // New tasks go to the front, which keeps the newest first.
    groupCalls(firm).unshift({ taskNo, resourceNo: params.resourceNo, ...newTask(params, user, firm) });
    return taskNo;
  },
  operateDIDTask: ({ params, user, firm }) => {
    const task = taskOf(params.taskNo, user, firm);
    // A task whose targets have all been called is prepared for another round, as params.type
    // asks. If that leaves nobody without a result, the request is refused just below.
    if (isCalled(task)) callAgain(task, params.type);
    const target = task.targets.find(({ result }) => !result);
    if (!target) throw new Refusal(40010, '没有需要呼叫的号码');
    const { taskNo, resourceNo } = task;
    const { myCustomerNo } = target;
    const answer = {
      taskNo,
      myCustomerNo,
      resourceNo,
      resourceRelateFlag: leads(firm).some(
        ({ item }) => item.detail.resourceNo === resourceNo && item.relevanceId === myCustomerNo,
      ),
    };
    const isBlacklisted = blacklist(firm).has(myCustomerNo);
    // Only the first phone is tried. A target without one fails without a call.
    const [first] = phonesOf(myCustomerNo, user, firm);
    if (first && !isBlacklisted) call(myCustomerNo, first, user, firm);
    // Set after the call on purpose: if connect refuses because a follow-up is missing, the target
    // stays without a result and is the next one again.
    target.result = first && !isBlacklisted ? 'answered' : 'failed';
    task.updateTime = timeText();
    return isBlacklisted ? { ...answer, code: blacklisted } : answer;
  },
};

/** Calls a customer or owner. A called customer needs a follow-up before the next call, which is refused until then. */
function call(number: string, { contactsId, kind }: ReturnType<typeof phonesOf>[number], user: Employee, firm: Firm) {
  // Numbers that start with SH are treated as listings; they get sourceType 2 and aren't marked
  // for a follow-up.
  const isListing = number.startsWith('SH');
  connect(
    { sourceNumber: number, contactNo: contactsId, phoneType: kind, sourceType: isListing ? 2 : 1, tempType: 2 },
    user,
    firm,
  );
  // Marked only after connect, which would otherwise find this customer waiting and refuse the
  // very call being made.
  if (!isListing) customerOf(number, user, firm).neglected = 'follow';
}
