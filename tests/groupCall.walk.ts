/*
 * Calls groups of people one after the other. The first walk makes a task for two customers and
 * works through it, with a follow-up between the calls and a reload on the way; the second resumes
 * a task whose last answer was lost and writes down what the owner said. The requests recorded in
 * the sandbox show that one task is made and that no call is repeated.
 */
import { groupCalls } from '../sandbox/areas/call/groupCalls';
import { addCustomer } from './customers';
import { enter } from './steps';
import { callsOf, control, expect, labelled, noAnswer, shown, tap, test, type } from './walk';

test('two customers are called one after the other, the second after the follow-up of the first, and each once', async ({
  page,
  sandbox,
}) => {
  const numbers = ['顾念慈', '沈清和'].map((name) => addCustomer(sandbox.firm, name).myCustomerNo);
  await enter(page);
  await tap(page, '智慧AI');
  await labelled(page, '新增').click();
  await tap(page, '群呼');
  await tap(page, '客户');
  await tap(page, '沈清和');
  await tap(page, '顾念慈');
  await tap(page, '确定');
  await expect(shown(page, '您当前已选择了2个客户进行呼叫')).toBeVisible();
  await type(page, '请输入任务名称', '周末回访');
  sandbox.order('createDIDTask', { code: 50001, message: '系统繁忙' });
  await tap(page, '确定');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await control(page, '确定').dblclick({ force: true });
  await expect(shown(page, '创建成功')).toBeVisible();
  // The first request was refused and is skipped. Exactly one may follow it, although the button
  // was clicked twice; the order of the customers' numbers is left open.
  const [, ...made] = callsOf(sandbox, 'createDIDTask');
  expect(made).toEqual([{ taskName: '周末回访', taskType: 1, myCustomerNoList: expect.arrayContaining(numbers) }]);

  await tap(page, '智慧AI');
  await tap(page, '群呼');
  await tap(page, '确定');
  await control(page, '周末回访').locator('xpath=../..').getByText('立即拨打').click();
  await labelled(page, '当前拨打 沈清和').click();
  await expect(shown(page, '写跟进')).toBeVisible();

  const next = labelled(page, '呼叫下一个');
  await next.click();
  // The first customer has no follow-up yet, so asking for the next one leads to writing it
  // instead of to a call.
  await tap(page, '去写跟进');
  await type(page, '请输入跟进内容', '电话里说周六上午十点到小区南门看房');
  await tap(page, '保存');
  await expect(labelled(page, '跟进内容')).toBeHidden();
  await next.dblclick({ force: true });
  await expect(labelled(page, '当前拨打 顾念慈')).toBeVisible();
  await expect.poll(() => callsOf(sandbox, 'operateDIDTask')).toHaveLength(3);

  await page.reload();
  await expect(labelled(page, '当前拨打 顾念慈')).toBeVisible();
  await next.click();
  await expect(shown(page, '该任务已全部拨打完毕')).toBeVisible();
  // Still three, as before the reload: neither opening the page again nor asking for a next
  // customer after the last one sends another request.
  expect(callsOf(sandbox, 'operateDIDTask')).toHaveLength(3);
  await labelled(page, '结束群呼').click();
  await expect(labelled(page, '当前拨打 顾念慈')).toBeHidden();
});

test('what an owner says is kept with the listing that is called, also after a call without an answer', async ({
  page,
  sandbox,
}) => {
  const [, task] = groupCalls(sandbox.firm);
  await enter(page);
  await tap(page, '智慧AI');
  await tap(page, '智慧AI');
  await tap(page, '群呼');
  await tap(page, '确定');
  const start = control(page, task?.taskName ?? '')
    .locator('xpath=../..')
    .getByText('立即拨打');
  await start.click();
  const next = labelled(page, '呼叫下一个');
  await expect(next).toBeVisible();
  sandbox.order('operateDIDTask', { lost: true });
  await next.click();
  await expect(shown(page, noAnswer)).toBeVisible();
  await expect(labelled(page, '结束群呼')).toBeHidden();

  await start.click();
  await labelled(page, '写跟进').click();
  await type(page, '请输入跟进内容', '业主愿意挂牌，周六上午可以看房');
  await tap(page, '保存');
  // The follow-up has to go to the task's third target, at index 2. The target keeps its number in
  // myCustomerNo, but here it is the number of a listing and is sent as secondHouseNo.
  await expect
    .poll(() => callsOf(sandbox, 'addSHFollow'))
    .toMatchObject([{ secondHouseNo: task?.targets[2]?.myCustomerNo }]);
});
