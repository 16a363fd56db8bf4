/*
 * Takes follow-ups through writing, editing, uploading, pinning and playing, largely while the
 * connection or the server fails. Each walk puts a customer into the sandbox, enters the app and
 * goes to that customer; note() lays down earlier follow-ups where some are needed. sandbox.order
 * spoils or delays an answer before the tap that asks for it, and callsOf counts what has reached
 * the sandbox, which tells whether something was sent twice or not at all.
 */
import type { Page } from '@playwright/test';
import { note } from '../sandbox/areas/follow/followUps';
import { addCustomer, managerOf, openCustomer } from './customers';
import { enter, skipIntro } from './steps';
import {
  callsOf,
  control,
  expect,
  expectAbove,
  goBack,
  labelled,
  loseUploads,
  noAnswer,
  shown,
  tap,
  test,
  type,
} from './walk';

const name = '沈清和';
const before = '上周电话里说想看湖东的三房';

/** Adds a picture to the timeline on show. */
async function upload(page: Page) {
  await tap(page, '上传资料');
  // The wait begins before the tap that opens the chooser, or the event could pass unnoticed. It
  // is awaited only afterwards, since nothing would open the chooser while the walk stood waiting
  // here.
  const asked = page.waitForEvent('filechooser');
  await tap(page, '图片/视频');
  await (await asked).setFiles('sandbox/media/room.jpg');
}

test('from the workstation to a follow-up on top of the timeline, however often the connection fails', async ({
  page,
  context,
  sandbox,
}) => {
  const { firm } = sandbox;
  const text = '周六上午十点在小区南门见面，带看湖东两套三房';
  note(firm, addCustomer(firm, name), managerOf(firm), { followUpMode: 8, followUpInfo: before });
  await enter(page);
  await openCustomer(page, name);
  await tap(page, '跟进');
  await expect(shown(page, before)).toBeVisible();
  await tap(page, '写跟进');
  await type(page, '请输入跟进内容', text);

  const field = labelled(page, '跟进内容');
  await context.setOffline(true);
  await tap(page, '保存');
  await expect(shown(page, noAnswer)).toBeVisible();
  await expect(field).toHaveValue(text);
  await context.setOffline(false);
  sandbox.order('addCustomerFollow', { code: 50001, message: '系统繁忙' });
  await tap(page, '保存');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await expect(field).toHaveValue(text);

  sandbox.order('addCustomerFollow', { delay: 500 });
  // force skips Playwright's checks, so the second click isn't held back when the button is
  // covered or disabled by then. The delay of 500 ms keeps the first request open meanwhile.
  await control(page, '保存').dblclick({ force: true });
  await expect(shown(page, text)).toBeVisible();
  await expect(field).toBeHidden();
  await expectAbove(page, text, before);
  // Two requests: the refused one and the one that was saved. The try without a connection never
  // got there, and the double click counts once.
  await expect.poll(() => callsOf(sandbox, 'addCustomerFollow')).toHaveLength(2);
});

test('the same follow-up, edited again while the answer to the first change is late', async ({ page, sandbox }) => {
  const { firm } = sandbox;
  const [first, second] = ['改到周日上午十点看房，地点不变', '改到周日下午三点看房，先看两房'];
  note(firm, addCustomer(firm, name), managerOf(firm), { followUpMode: 8, followUpInfo: before });
  await enter(page);
  await openCustomer(page, name);
  await tap(page, '跟进');

  const field = labelled(page, '跟进内容');
  sandbox.order('customerFollowDetail', { delay: 1000 });
  await tap(page, '编辑');
  // The old text is still a second away. A save at this point could replace it with an empty one,
  // so the click must send nothing, as the empty list of calls confirms below.
  await control(page, '保存').click({ force: true });
  await expect(field).toHaveValue(before);
  expect(callsOf(sandbox, 'editCustomerFollow')).toEqual([]);
  await field.fill(first);
  sandbox.order('editCustomerFollow', { delay: 2000 });
  await tap(page, '保存');
  await goBack(page);

  await tap(page, '编辑');
  await expect(field).toHaveValue(before);
  await field.fill(second);
  // This message belongs to the first change, whose answer took two seconds. Its arrival may
  // neither close the reopened form nor replace what has been typed there since.
  await expect(shown(page, '保存成功')).toBeVisible();
  await expect(field).toHaveValue(second);
  sandbox.order('editCustomerFollow', { missing: true });
  await tap(page, '保存');
  await expect(shown(page, noAnswer)).toBeVisible();
  await expect(field).toHaveValue(second);
  await tap(page, '保存');
  await expect(field).toBeHidden();
  await expect(shown(page, second)).toBeVisible();
});

test('what was being typed when the sign-in ended is saved after the next one, and the list of customers tells', async ({
  page,
  sandbox,
}) => {
  const { firm } = sandbox;
  const text = '周六上午十点在小区南门见面';
  addCustomer(firm, name);
  await enter(page);
  await openCustomer(page, name);
  await shown(page, '写跟进').click();
  await type(page, '请输入跟进内容', text);
  // The latest request carries the authorization of the current session, so this ends the one the
  // app is using. The app learns of it only from the save that follows.
  firm.sessions.end(sandbox.requests.at(-1)?.headers.authorization);
  await tap(page, '保存');
  await tap(page, '账号登录');
  await tap(page, managerOf(firm).name);
  await skipIntro(page);
  await tap(page, '客户');
  await shown(page, '跟进：—').click();
  await tap(page, '写跟进');
  await expect(labelled(page, '跟进内容')).toHaveValue(text);
  await tap(page, '保存');
  await expect(shown(page, text)).toBeVisible();
  await goBack(page);
  await expect(shown(page, '跟进：几秒前')).toBeVisible();
});

test('a picture that isn’t stored says so; one that is stored is sent once, however often its follow-up fails', async ({
  page,
  sandbox,
}) => {
  addCustomer(sandbox.firm, name);
  await enter(page);
  await openCustomer(page, name);
  await tap(page, '跟进');
  await loseUploads(page, 1);
  await upload(page);
  await expect(shown(page, '上传失败')).toBeVisible();
  sandbox.order('addCustomerFollow', { code: 50001, message: '系统繁忙' });
  await upload(page);
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await tap(page, '重新保存');
  await expect(shown(page, '操作成功')).toBeVisible();
  // One signature for the picture that was lost and one for the picture that was stored. 重新保存
  // repeats the follow-up alone, so addCustomerFollow reaches two calls while nothing is uploaded
  // a third time.
  await expect.poll(() => callsOf(sandbox, 'getUploadSign')).toHaveLength(2);
  for (const one of ['普通', '其他', '确定']) await tap(page, one);
  await expect(shown(page, '操作：上传了1个文件')).toBeVisible();
  await expect.poll(() => callsOf(sandbox, 'addCustomerFollow')).toHaveLength(2);
});

test('whoever has gone on hears that a file’s follow-up failed, and is asked about it only where it was uploaded', async ({
  page,
  sandbox,
}) => {
  const question = shown(page, /文件【room.jpg】/);
  const lost = shown(page, /^没有收到结果，.*room.jpg/);
  addCustomer(sandbox.firm, name);
  await enter(page);
  await openCustomer(page, name);
  await tap(page, '跟进');
  const sent = async (count: number) => expect.poll(() => callsOf(sandbox, 'addCustomerFollow')).toHaveLength(count);

  sandbox.order('addCustomerFollow', { delay: 1500, missing: true });
  await upload(page);
  // Going on has to wait until the request is in the sandbox; then the failure, 1.5 seconds later,
  // finds the user on another page.
  await sent(1);
  await tap(page, '写跟进');
  await expect(lost).toBeVisible();
  await expect(question).toBeHidden();
  await goBack(page);

  sandbox.order('addCustomerFollow', { delay: 1500, code: 50001, message: '系统繁忙' });
  await upload(page);
  await sent(2);
  await goBack(page);
  await expect(shown(page, /^50001:系统繁忙.*room.jpg/)).toBeVisible();
  await expect(question).toBeHidden();
  await tap(page, '跟进');

  // After a lost answer the file may be there, even if the second try is refused.
  sandbox.order('addCustomerFollow', { missing: true });
  await upload(page);
  await expect(question).toBeVisible();
  sandbox.order('addCustomerFollow', { code: 50001, message: '系统繁忙' });
  await tap(page, '再次提交');
  await expect(shown(page, /50001:系统繁忙。文件【room.jpg】提交后没有收到结果/)).toBeVisible();
  await tap(page, '再次提交');
  await expect(shown(page, '操作成功')).toBeVisible();
  // The first two uploads made one call each, the last made three: the one without an answer, the
  // refused one and the one that succeeded.
  await sent(5);
});

test('whoever pins a follow-up goes on reading there', async ({ page, sandbox }) => {
  const { firm } = sandbox;
  const { myCustomerNo } = addCustomer(firm, name);
  for (let i = 1; i <= 30; i++)
    note(firm, { myCustomerNo }, managerOf(firm), { followUpMode: 8, followUpInfo: `第${i}次` });
  await enter(page);
  await openCustomer(page, name);
  await tap(page, '跟进');
  const pinOf = (text: string) =>
    control(page, text).locator('xpath=ancestor::*[contains(., "置顶")][1]').getByText('置顶');
  const pin = async (pinned: string, read: string) => {
    await pinOf(pinned).click();
    // Measured after the first click and before the confirmation that moves the row. The precision
    // of -2 below allows less than 50 pixels: from 400, a row may end at 440 but not at 460. A
    // missing box becomes NaN, which is close to nothing, so the check fails instead of passing.
    const place = await control(page, read).boundingBox();
    await tap(page, '置顶');
    await expect(shown(page, '操作成功')).toBeVisible();
    await expect(control(page, pinned)).not.toBeInViewport();
    // Rows above may have another height by now, but none came between.
    await expect.poll(async () => (await control(page, read).boundingBox())?.y).toBeCloseTo(place?.y ?? Number.NaN, -2);
  };

  // This row is the uppermost in view, once the list is long enough to be scrolled.
  await expect(async () => {
    await pinOf('第28次').evaluate((row) => row.scrollIntoView());
    await expect(control(page, '第29次')).not.toBeInViewport({ timeout: 500 });
  }).toPass();
  await pin('第28次', '第27次');
  // A slow machine draws rows later than it scrolls, and would pass the one that is looked for.
  for (let i = 26; i >= 4; i -= 2) await control(page, `第${i}次`).scrollIntoViewIfNeeded();
  await pin('第3次', '第4次');
  // All thirty follow-ups come in a single first page after pinning. With fewer, the rows near the
  // end, where the reader was, would be missing from the list.
  expect(callsOf(sandbox, 'customerFollowList').at(-1)).toMatchObject({ current: 1, size: 30 });
});

test('one recording plays at a time', async ({ page, sandbox }) => {
  const { firm } = sandbox;
  const { myCustomerNo } = addCustomer(firm, name);
  for (const [i, recordingTime] of [23, 11].entries()) {
    const ossSoundRecordingUrl = `oss://media/call-${i + 1}.mp3`;
    note(firm, { myCustomerNo }, managerOf(firm), { followUpMode: 1, ossSoundRecordingUrl, recordingTime });
  }
  await enter(page);
  await openCustomer(page, name);
  await tap(page, '跟进');
  await tap(page, '00:00:23');
  // The length gives way while its recording plays, so a hidden 00:00:23 means playing. When it
  // returns after the second tap, the first recording has stopped, and the single pause button
  // agrees.
  await expect(control(page, '00:00:23')).toBeHidden();
  await tap(page, '00:00:11');
  await expect(control(page, '00:00:11')).toBeHidden();
  await expect(control(page, '00:00:23')).toBeVisible();
  await expect(page.getByLabel('暂停录音')).toHaveCount(1);
});
