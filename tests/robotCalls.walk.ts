/*
 * Follows an agent who supervises robot calls: stepping in, writing follow-ups, losing the sign-in
 * or the link, and signing out. `supervise` starts the task and hands back the call centre,
 * through which the walk dials, answers and hangs up by itself. What the app did is then read from
 * the requests the sandbox has recorded, above all the orders to the task, where status 2 sets it
 * going and 3 pauses it. Many of these go out in the background, so they are polled.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';
import { supervise, taskOf } from './robots';
import { enter, fillAccount, openScreen, skipIntro } from './steps';
import { callsOf, control, expect, goBack, labelled, noAnswer, shown, tap, test, type } from './walk';

const panelRow = '暂停任务';

test('an agent listens to a robot, steps in, writes down what was said, and the task ends with its last call', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  const centre = await supervise(page, sandbox);
  // An order with the final flag is listed as 'end', whatever its status.
  const orders = () => callsOf(sandbox, 'OperateAITask').map(({ status, finalFlag }) => (finalFlag ? 'end' : status));
  // Leaves one target without a result and marks the others as missed, so the call dialled next is
  // the last of the task.
  const others = taskOf(sandbox).targets.filter(({ result }) => !result);
  for (const one of others.slice(1)) one.result = 'missed';
  const call = centre.dial();
  if (!call) throw new Error('Nobody is called');

  await expect(shown(page, '在线空闲')).toBeVisible();
  call.answer();
  // The start of the task sent 2, and the answered call has paused it with 3.
  await expect.poll(() => orders()).toEqual([2, 3]);
  // The customer's name stands before the running time. It is kept to prove later that the
  // follow-up editor opens for the same person. `innerText` fails unless exactly one element
  // matches.
  const name = await shown(page, /^00:\d\d$/)
    .locator('xpath=preceding-sibling::*')
    .innerText();
  await shown(page, /^00:\d\d$/).click();
  call.robotSays('您好，想和您聊聊独墅湖的房子。');
  call.customerSays('可以，价格多少？');
  await expect(shown(page, '可以，价格多少？')).toBeVisible();
  await tap(page, '介入通话');
  await expect(control(page, '正在介入中...')).toBeVisible();
  await tap(page, '挂断');

  await tap(page, '去写跟进');
  await expect(control(page, name)).toBeVisible();
  sandbox.order('addCustomerFollow', { code: 500, message: '系统繁忙' });
  await type(page, '请输入跟进内容', '周六上午带看独墅湖两套房源');
  await tap(page, '保存并继续');
  await expect(shown(page, /系统繁忙/)).toBeVisible();
  await tap(page, '保存并继续');
  await expect(shown(page, '任务已结束')).toBeVisible();
  await expect(control(page, panelRow)).toBeHidden();
  await expect.poll(() => callsOf(sandbox, 'addCustomerFollow')).toHaveLength(2);
  // The refused save must not end the task a second time: after 2 and 3 come one 'end' and one
  // more pause.
  await expect.poll(orders).toEqual([2, 3, 'end', 3]);
});

test('what is typed about one customer stays with them while the next call comes and goes', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  const centre = await supervise(page, sandbox);
  // Both calls are dialled before either is answered, so the second can come in while the
  // follow-up on the first is being typed.
  const [first, second] = [centre.dial(), centre.dial()];
  first?.answer();
  await expect(control(page, '立即介入')).toBeVisible();
  first?.hangUp();
  await tap(page, '去写跟进');
  await type(page, '请输入跟进内容', '客户想看三房');
  second?.answer();
  await expect(control(page, '立即介入')).toBeVisible();
  second?.hangUp();
  await expect(control(page, '在线空闲')).toBeVisible();
  await tap(page, '保存并继续');
  // The question about the first call may still be fading away.
  await expect.poll(() => callsOf(sandbox, 'addCustomerFollow')).toHaveLength(1);
  // Saving the first follow-up brings up the question about the second call, which had to wait
  // meanwhile.
  await expect(shown(page, '已挂机，需要写跟进吗？')).toBeVisible();
  const [saved] = callsOf(sandbox, 'addCustomerFollow');
  // Passes over the first target with a result. The next one is the customer the text was typed
  // about, and the saved number must be theirs and not that of the later call.
  const [target] = taskOf(sandbox)
    .targets.filter(({ result }) => result)
    .slice(1);
  expect(saved).toMatchObject({ followUpInfo: '客户想看三房', myCustomerNo: target?.myCustomerNo });
  // Nobody answers: the task goes on by itself.
  await expect.poll(() => callsOf(sandbox, 'OperateAITask').at(-1)).toMatchObject({ status: 2 });
});

/** Supervises a robot's call, and types what was said in it once it has ended. */
async function writeAfterCall(page: Page, sandbox: Sandbox, text: string) {
  await enter(page);
  const call = (await supervise(page, sandbox)).dial();
  call?.answer();
  await expect(control(page, '立即介入')).toBeVisible();
  call?.hangUp();
  await tap(page, '去写跟进');
  // The text is left unsaved, so that the caller can decide how saving goes wrong.
  await type(page, '请输入跟进内容', text);
}

test('what was typed when the sign-in ended waits where follow-ups of that customer are written', async ({
  page,
  sandbox,
}) => {
  await writeAfterCall(page, sandbox, '客户想看三房');
  // The call is recorded although the sign-in has expired, which is why the customer's number can
  // be read from it below.
  sandbox.order('addCustomerFollow', { expired: true });
  await tap(page, '保存并继续');
  await tap(page, '账号登录');
  await fillAccount(page);
  await tap(page, '登录');
  await skipIntro(page);
  const [{ myCustomerNo } = {}] = callsOf(sandbox, 'addCustomerFollow') as { myCustomerNo?: string }[];
  await openScreen(page, 'WriteFollow', { myCustomerNo });
  await expect(labelled(page, '跟进内容')).toHaveValue('客户想看三房');
});

test('a follow-up that got no answer waits in its editor, also after a restart, and is asked about before it goes out again', async ({
  page,
  sandbox,
}) => {
  const text = '客户想看三房，周六上午到店';
  await writeAfterCall(page, sandbox, text);
  // The sandbox records this call but the app gets no answer, so the app can't know whether the
  // follow-up was stored.
  sandbox.order('addCustomerFollow', { lost: true });
  await tap(page, '保存并暂停');
  await expect(shown(page, noAnswer)).toBeVisible();
  await expect(page.getByPlaceholder('请输入跟进内容')).toBeHidden();
  // The pause has to go out even though the follow-up before it failed.
  await expect.poll(() => callsOf(sandbox, 'OperateAITask').at(-1)).toMatchObject({ status: 3 });
  // Reloading before the text is in the browser's storage would lose it.
  await page.waitForFunction((typed) => JSON.stringify(localStorage).includes(typed), text);
  await page.reload();
  const [{ myCustomerNo } = {}] = callsOf(sandbox, 'addCustomerFollow') as { myCustomerNo?: string }[];
  await openScreen(page, 'WriteFollow', { myCustomerNo });
  // The text is changed on purpose: the question must come even if the new follow-up is not the
  // same as the unanswered one.
  await labelled(page, '跟进内容').fill(`${text}看房`);
  await tap(page, '保存');
  await expect(shown(page, '确认再次提交')).toBeVisible();
  // Still one call, so the question comes before anything is sent.
  expect(callsOf(sandbox, 'addCustomerFollow')).toHaveLength(1);
  await tap(page, '再次提交');
  await expect.poll(() => callsOf(sandbox, 'addCustomerFollow')).toHaveLength(2);
});

test('the panel outlives a lost link and a refused pause, and signing out stops the robot first', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  const centre = await supervise(page, sandbox);
  // Starting may have asked for the seat already, so the count is taken first and the cut must add
  // exactly one.
  const asked = callsOf(sandbox, 'getAISeatInfo').length;
  centre.cut();
  await expect(control(page, '未登录')).toBeVisible();
  await expect.poll(() => callsOf(sandbox, 'getAISeatInfo').length, { timeout: 20_000 }).toBe(asked + 1);
  centre.cut(false);
  await expect(control(page, '在线空闲')).toBeVisible();

  // A refused pause leaves the task running, so the panel must stay for another try.
  sandbox.order('OperateAITask', { code: 500, message: '系统繁忙' });
  await tap(page, panelRow);
  await tap(page, '暂停');
  await expect(shown(page, /系统繁忙/)).toBeVisible();
  await expect(control(page, panelRow)).toBeVisible();

  await goBack(page);
  await tap(page, '我的');
  await tap(page, '退出登录');
  await tap(page, '退出');
  await expect(control(page, '账号登录')).toBeVisible();
  // Other requests may lie between, so just these two kinds are kept. The last two must be the
  // pause and then the sign-out.
  const last = sandbox.requests.filter(({ name }) => name === 'OperateAITask' || name === 'logout').slice(-2);
  expect(last).toMatchObject([{ name: 'OperateAITask', params: { status: 3 } }, { name: 'logout' }]);
  expect(centre.agents.size).toBe(0);
});
