/*
 * Drives the app through its chat and notice screens and checks what unread marks and sent texts
 * look like afterwards. The tests act from both ends: the page is tapped as a user would, while
 * the sandbox refuses a message, emits new ones, or fails a request. The first test follows a
 * single text from refusal to delivery, the second follows the unread count of notices down to
 * zero and up again. A last group runs under another setting and expects no chats at all.
 */
import { once } from 'node:events';
import { employeeId } from '../sandbox/areas/organization/employees';
import { arrivals, refusals } from '../sandbox/partners/im';
import { enter } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test, type } from './walk';

const [user, colleague] = [employeeId(2), employeeId(3)];

test('a refused message comes back to its chat and can be sent again', async ({ page, sandbox }) => {
  const { firm } = sandbox;
  // The listener is set before entering, because `once` misses an event that was emitted earlier.
  // Messages emitted further down count on this sign-in.
  const online = once(arrivals(firm), 'signIn');
  await enter(page);
  await online;
  await tap(page, '消息');
  const row = page.getByRole('button', { name: '陈浩' });
  await expect(row).toContainText('2');
  await row.click();
  await expect(shown(page, '客户到店了，你在哪？')).toBeVisible();

  // One refusal is queued, so the first send fails with this reason and the second, with the same
  // text, goes through.
  refusals(firm).push({ code: 80001, reason: '内容未通过审核' });
  await type(page, '请输入文字', '五分钟后到');
  await labelled(page, '发送').click();
  await expect(shown(page, '发送失败：内容未通过审核')).toBeVisible();
  // A locator is looked up anew at each use, so it still fits after the chat has been left and
  // opened again.
  const input = page.getByPlaceholder('请输入文字').filter({ visible: true });
  await expect(input).toHaveValue('五分钟后到');
  await goBack(page);
  await row.click();
  await expect(input).toHaveValue('五分钟后到');
  await labelled(page, '发送').click();
  await expect(input).toHaveValue('');
  await expect(control(page, '五分钟后到')).toBeVisible();

  firm.im.emit('message', { from: colleague, to: user, text: '好，等你' });
  await expect(control(page, '好，等你')).toBeVisible();
  await goBack(page);
  await expect(row).toContainText(/好，等你$/);

  // This row starts outside the viewport. A message from that colleague has to bring it into view
  // without scrolling by the test.
  const last = page.getByRole('button', { name: '何静' });
  await expect(last).not.toBeInViewport();
  firm.im.emit('message', { from: employeeId(14), to: user, text: '工资条发你了' });
  await expect(last).toBeInViewport();
});

test('a notice opens its record and is read; all are marked read only when that has worked', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await tap(page, '消息');
  await tap(page, '通知');
  const badge = page.getByRole('tab', { name: '通知' });
  await expect(badge).toContainText('6');
  await shown(page, '系统通知').click();
  await expect(shown(page, '协同提醒')).toBeHidden();
  await shown(page, '您的话术触发了').click();
  await tap(page, '知道了');
  await expect(control(page, '知道了')).toBeHidden();
  await shown(page, '来电通知').click();
  await expect(shown(page, '协同提醒')).toBeHidden();
  const unread = page.getByLabel('未读').filter({ visible: true });
  await expect(unread).toHaveCount(2);
  await tap(page, '客户回电');
  await expect(labelled(page, '复制客户编号')).toBeVisible();
  await goBack(page);
  await expect(unread).toHaveCount(1);
  await expect(badge).toContainText('5');

  // With this failure the unread marks must stay: the badge is still at 5 and no success is told.
  sandbox.order('batchReadOrDelete', { status: 500 });
  await labelled(page, '全部已读').click();
  // Waits until the request has been made. Without it the two checks below could pass before
  // anything was sent.
  await expect.poll(() => callsOf(sandbox, 'batchReadOrDelete').length).toBe(1);
  await expect(shown(page, '已全部设为已读！')).toBeHidden();
  await expect(badge).toContainText('5');
  await labelled(page, '全部已读').click();
  await expect(shown(page, '已全部设为已读！')).toBeVisible();
  await expect(unread).toHaveCount(0);

  // The list is open and fully read, so the single unread mark can come from this push alone.
  sandbox.push(user, { type: 3, title: '客户回电', desc: '', body: { text1: '0042' } });
  await expect(unread).toHaveCount(1);
});

test.describe('without instant messages', () => {
  test.use({ settings: { PUSH_TO_ANDROID: 'on' } });

  test('there are no chats, and nothing offers one', async ({ page }) => {
    await enter(page);
    await tap(page, '消息');
    await expect(shown(page, '暂无会话消息~')).toBeVisible();
    await expect(page.getByLabel('全部已读')).toBeVisible();
    await expect(page.getByLabel('发起聊天')).toHaveCount(0);
  });
});
