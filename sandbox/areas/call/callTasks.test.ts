/*
 * Follows calls through the same operations that the pages use: a group call made by hand, a
 * customer who may not be called, and a robot's task from its creation to a second round. Each
 * test starts with a firm of its own from `calling`, with two customers handed to the user, and
 * may change its records directly to set the scene. The robot's test also plays the call centre,
 * which works through `nextCallee` and `endCall` instead of an operation.
 */
import { aiTaskOrders, aiTaskStatuses } from '@/api/record/call/aiTask';
import { recallKinds } from '@/api/record/call/callTask';
import { blacklisted, groupCallFinished } from '@/api/record/call/groupCall';
import { testFirm } from '../../testFirm';
import { customers } from '../customer/customers';
import { endCall, nextCallee } from './aiTasks';
import { groupCalls } from './groupCalls';

/** The firm with two customers of the employee who calls. */
function calling() {
  const { firm, own } = testFirm();
  const user = firm.employees[0];
  const found = customers(firm).filter((one) => one.companyId === user?.companyId && !one.neglected);
  const [first, second] = found.slice(0, 2).map((one) => {
    // Makes the user the owner of both customers in the firm's own records, so that they can be
    // called and followed up in that name.
    one.topEmployeeId = user?.employeeId;
    return one.myCustomerNo;
  });
  return { firm, own, user, first: first ?? '', second: second ?? '' };
}

test('a group call goes on only once the last customer has got a follow-up', async () => {
  const { own, first, second } = calling();
  const taskNo = await own('createDIDTask', { taskName: '周末邀约', taskType: 1, myCustomerNoList: [first, second] });
  const next = () => own('operateDIDTask', { taskNo, type: recallKinds.all });
  expect(await next()).toMatchObject({ taskNo, myCustomerNo: first });
  // The second request is refused while the first customer has no follow-up, and the refusal names
  // that customer.
  await expect(next()).rejects.toMatchObject({ code: 81023, data: expect.stringContaining(first) });
  await own('addCustomerFollow', { myCustomerNo: first, followUpInfo: '客户周末来看房，已约好时间' });
  expect(await next()).toMatchObject({ myCustomerNo: second });
  const { records } = await own('DIDTaskList', { fuzzySearch: '周末', taskStatus: groupCallFinished });
  expect(records).toEqual([expect.objectContaining({ taskNo, callNum: 2, totalCallNum: 2, successNum: 2 })]);
});

test('a customer on the blacklist is named but not called', async () => {
  const { firm, own, user } = calling();
  const [task] = groupCalls(firm);
  if (!task || !user) throw new Error('the start data has no group call');
  // The task is handed to the user, who then operates it as its maker.
  task.createId = user.employeeId;
  // All but the last get a result, so the last is the next in line. The test counts on the start
  // data having a blacklisted customer there.
  for (const target of task.targets.slice(0, -1)) target.result = 'missed';
  expect(await own('operateDIDTask', { taskNo: task.taskNo, type: 1 })).toMatchObject({
    code: blacklisted,
    myCustomerNo: task.targets.at(-1)?.myCustomerNo,
  });
});

test('a robot calls one customer after the other while its task runs, and again who did not answer', async () => {
  const { firm, own, first, second } = calling();
  const [script] = (await own('procedureList', {})).records;
  const [line] = (await own('lineList', { isPersonal: true })).records;
  const taskId = await own('createAITask', {
    taskName: '新盘通知',
    taskType: 1,
    autoFlag: false,
    myCustomerNoList: [first, second],
    scriptId: script?.scriptId ?? '',
    ydLineNo: line?.ydLineNo,
  });
  // A new task is paused, so there is nobody to call before the start order.
  expect(nextCallee(taskId, firm)).toBeUndefined();
  await own('OperateAITask', { taskId, status: aiTaskOrders.start });
  const called = [];
  // The call to `endCall` in the body is what ends this loop; without a result the same target
  // would come back forever.
  for (let next = nextCallee(taskId, firm); next; next = nextCallee(taskId, firm)) {
    const callee = await own('getCustomerByPhone', { taskId, phone: next.phone ?? '' });
    expect(callee.TRANSLATIONJSON?.[callee.myCustomerNo ?? '']).toBeTruthy();
    called.push(callee.myCustomerNo);
    // The customer has been added to `called` just before, so a length of 1 means the first call:
    // one is answered, the other missed.
    endCall(taskId, next.target.id, called.length === 1 ? 'answered' : 'missed', firm);
  }
  expect(called).toEqual([first, second]);
  // Both have been called by now, so the final flag ends the task instead of running it on.
  await own('OperateAITask', { taskId, status: aiTaskOrders.start, finalFlag: true });
  // The panel also pauses a task that it has ended.
  await own('OperateAITask', { taskId, status: aiTaskOrders.pause });
  expect(await own('AITaskDetail', { taskId, aiFlag: true })).toMatchObject({
    status: aiTaskStatuses.finished,
    successNum: 1,
    failNum: 1,
    xaTask: { total_count: 2, send_count: 2 },
  });
  expect(await own('AITaskReCall', { taskId, type: recallKinds.missed })).toBe(taskId);
  // The first customer answered and keeps that result, so the second round begins with the other.
  expect(nextCallee(taskId, firm)?.target.myCustomerNo).toBe(second);
});
