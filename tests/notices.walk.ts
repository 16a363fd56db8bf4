/*
 * Follows banners of notices and chat messages to the screens they open, and keeps count of what
 * is unread in the bar at the foot. The first test runs as one long chain: each push or message
 * raises the badge, each opening lowers it, so a step can't be moved without changing the numbers
 * after it. It also has banners arrive during a sign-out question and on the message screen
 * itself. The second test leaves a half-used picker by way of a banner and expects its state on
 * return.
 */
import { once } from 'node:events';
import { employeeId } from '../sandbox/areas/organization/employees';
import { arrivals } from '../sandbox/partners/im';
import { enter } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test } from './walk';

const [user, colleague] = [employeeId(2), employeeId(3)];

test('banners of notices and chats open what they are about', async ({ page, sandbox }) => {
  const { firm } = sandbox;
  const online = once(arrivals(firm), 'signIn');
  await enter(page);
  await online;
  // The last one is in the bar at the foot: the screen of messages has a tab of that name too.
  const badge = page.getByRole('tab', { name: '消息' }).last();
  // Notices and chats are added up: six unread notices and two messages make 8.
  await expect(badge).toContainText('8');

  sandbox.push(user, { type: 1, title: '协同提醒', desc: '陪同客户看房', body: { remindNo: 'RM1' } });
  await expect(badge).toContainText('9');
  // Marking as read fails here, so this notice stays unread. The badge is therefore still 9 after
  // the next push has raised it to 10 and its opening has lowered it again.
  sandbox.order('readOrDelete', { status: 500 });
  await tap(page, '陪同客户看房');
  await expect(control(page, '提醒详情')).toBeVisible();
  await expect(shown(page, '陪同客户看房')).toBeHidden();
  // The reminder is open already: it is read anew, and one way back leads out of it.
  const { length } = callsOf(sandbox, 'remindDetail');
  sandbox.push(user, { type: 1, title: '协同提醒', desc: '客户已经出发', body: { remindNo: 'RM1' } });
  await tap(page, '客户已经出发');
  await expect(shown(page, '客户已经出发')).toBeHidden();
  await expect.poll(() => callsOf(sandbox, 'remindDetail')).toHaveLength(length + 1);
  await page.getByLabel('返回').click();
  await expect(badge).toContainText('9');

  sandbox.push(user, { type: 12, title: '系统通知', desc: '今晚维护' });
  await expect(badge).toContainText('10');
  await tap(page, '今晚维护');
  await expect(badge).toContainText('9');
  // Three notices were opened, and the failed attempt counts as well.
  await expect.poll(() => callsOf(sandbox, 'readOrDelete')).toHaveLength(3);

  firm.im.emit('message', { from: colleague, to: user, text: '晨会改到九点半' });
  await expect(badge).toContainText('10');
  await tap(page, '晨会改到九点半');
  await expect(labelled(page, '发送')).toBeVisible();
  await goBack(page);
  // Opening the chat reads its two older messages along with the new one, so 10 drops by three to
  // 7.
  await expect(badge).toContainText('7');

  await tap(page, '我的');
  await tap(page, '退出登录');
  sandbox.push(user, { type: 1, title: '协同提醒', desc: '回访上周的客户', body: { remindNo: 'RM1' } });
  await expect(shown(page, '回访上周的客户')).toBeVisible();
  await tap(page, '取消');
  // The question is opened again while the banner is still there. Following the banner must then
  // close the question, or it would cover the reminder.
  await tap(page, '退出登录');
  await tap(page, '回访上周的客户');
  await expect(control(page, '提醒详情')).toBeVisible();
  await expect(shown(page, '确认退出登录？')).toBeHidden();
  await page.getByLabel('返回').click();

  await tap(page, '消息');
  firm.im.emit('message', { from: colleague, to: user, text: '名单带了吗' });
  await expect(badge).toContainText('8');
  await tap(page, '工作台');
  // The first text came while the message screen was open and must not turn up as a banner later.
  // Waiting for the second one shows that banners work here, so the check that follows means
  // something.
  firm.im.emit('message', { from: colleague, to: user, text: '看到请回复' });
  await expect(shown(page, '看到请回复')).toBeVisible();
  await expect(shown(page, '名单带了吗')).toBeHidden();
});

test('what is ticked and filtered in a picker is there again after a notice has led elsewhere, until it closes', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await tap(page, '客户');
  await tap(page, '新增');
  await shown(page, '添加').click();
  await shown(page, /^全选（/).click();
  // The number must start with 1 to 9, so this doesn't match when nothing is ticked. That makes
  // `toBeHidden` mean an empty choice as well as a closed picker.
  const ticked = shown(page, /^已选[1-9]\d*个/);
  const count = String(await ticked.textContent());
  await tap(page, '售价');
  await tap(page, '100-150万');
  sandbox.push(user, { type: 1, title: '协同提醒', desc: '陪同客户看房', body: { remindNo: 'RM1' } });
  await tap(page, '陪同客户看房');
  await expect(control(page, '提醒详情')).toBeVisible();
  await expect(ticked).toBeHidden();
  await goBack(page);
  await expect(ticked).toHaveText(count);
  // The price range was tapped before the notice but not confirmed. Confirming it now and finding
  // 100|150 in the request shows that the unfinished filter was kept too.
  await tap(page, '确定');
  await expect.poll(() => callsOf(sandbox, 'newHouseList').at(-1)).toMatchObject({ referencePrice: '100|150' });
  await labelled(page, '关闭').click();
  await expect(ticked).toBeHidden();
  await shown(page, '添加').click();
  // Waits until the picker has loaded its list. Before that, no count could be seen in any case
  // and the last check would prove nothing.
  await expect(shown(page, /^全选（/)).toBeVisible();
  await expect(ticked).toBeHidden();
});
