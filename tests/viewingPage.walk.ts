/*
 * Takes viewings through sign-in on site, attachments and approval, and checks that the app
 * refuses changes once the approval status has moved on. The first walk uses two browser pages,
 * one for each employee, so that one page can act on a status the other has already changed. Both
 * walks hold the sandbox's own viewing objects: they read results from them and write to them to
 * stage changes the page hasn't heard of.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { approvalStatuses } from '@/api/record/viewing/takeLook';
import { viewings } from '../sandbox/areas/viewing/viewings';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test, type } from './walk';

async function choosePhotos(page: Page, count: number, ask: () => Promise<void>) {
  // The chooser is awaited before the tap that opens it, since the event could otherwise pass
  // unnoticed. One image is handed over count times under the names 0.jpg, 1.jpg and so on.
  const asked = page.waitForEvent('filechooser');
  await ask();
  const buffer = await readFile('sandbox/media/room.jpg');
  await (await asked).setFiles(
    Array.from({ length: count }, (_, i) => ({ name: `${i}.jpg`, mimeType: 'image/jpeg', buffer })),
  );
}

test('a viewing is completed, submitted, rejected, submitted again and approved, and then stays as it is', async ({
  page,
  browser,
  sandbox,
}) => {
  // The companions are kept as ids joined by '|', so two parts mean two companions. The walk needs
  // exactly two, because it removes one after the other.
  const viewing = viewings(sandbox.firm).find(
    (one) => one.approvalStatus === approvalStatuses.open && one.keepEmployeeId?.split('|').length === 2,
  );
  const lookId = viewing?.lookId ?? '';
  const colleague = await browser.newPage();
  await Promise.all([enter(page), enter(colleague, { employee: '100202' })]);
  // Counts the reads of the detail. The third is neither continued nor aborted, so it stays
  // pending and the page keeps its old list.
  let read = 0;
  await page.route('**/customerLookRecord/detail', async (route) => {
    read += 1;
    // The reload after the first removal gets no answer, so that the page still shows both companions.
    if (read !== 3) await route.continue();
  });
  await openScreen(page, 'TakeDetail', { id: lookId });
  for (const place of [0, 1]) {
    await page.getByLabel('移除陪看人').nth(place).click();
    await tap(page, '移除');
    // One companion is left after the first round and none after the second. Splitting an empty
    // text still gives one empty part, which the filter drops so that the count can reach 0.
    await expect.poll(() => viewing?.keepEmployeeId?.split('|').filter(Boolean).length).toBe(1 - place);
  }
  await expect(page.getByLabel('移除陪看人')).toHaveCount(0);

  await tap(page, '签到');
  await choosePhotos(page, 1, () => labelled(page, '添加图片').click());
  await expect(shown(page, '上传成功')).toBeVisible();
  await labelled(page, '签到备注').fill('客户准时到达');
  await tap(page, '确认签到');
  await expect(shown(page, '签到成功')).toBeVisible();
  const src = [expect.stringContaining('/oss/')];
  // The array must match in length too, so signing in has to reach the backend exactly once.
  await expect
    .poll(() => callsOf(sandbox, 'takeLookSign'))
    .toMatchObject([{ label: '手动', remark: '客户准时到达', src }]);

  // The attachments are emptied first, so that the counts below come from this walk's two photos
  // alone.
  Object.assign(viewing ?? {}, { attachment: '[]' });
  await page.getByText('附件资料').last().locator('..').getByText('更多').click();
  await labelled(page, '上传').click();
  await tap(page, '合同');
  sandbox.order('takeLookAttachemnt', { code: 50000, message: '系统繁忙' });
  await choosePhotos(page, 2, () => tap(page, '确认'));
  // A single refused call makes both photos count as failed, and uploading again has to bring in
  // both.
  await expect(shown(page, '已成功上传0张，有2张上传失败！')).toBeVisible();
  await tap(page, '重新上传');
  await expect(shown(page, '全部图片已上传成功')).toBeVisible();
  await labelled(page, '关闭').click();
  await expect(shown(page, '合同(2)')).toBeVisible();
  await labelled(page, '查看合同').click();
  await tap(page, '切换标签');
  await tap(page, '身份证');
  await tap(page, '确认');
  await expect(shown(page, '切换成功')).toBeVisible();
  await tap(page, '删除');
  await tap(page, '删除');
  // Of two contracts one was relabelled, which leaves one. The count is still 1 after the
  // deletion, so the picture that went was the relabelled one.
  await expect(shown(page, '合同(1)')).toBeVisible();
  await goBack(page);

  await tap(page, '提交审批');
  await tap(page, '提交');
  await expect(control(page, '撤回')).toBeVisible();
  await openScreen(colleague, 'TakeDetail', { id: lookId });
  await tap(colleague, '拒绝');
  await type(colleague, '请输入理由', '缺少带看单');
  // The first rejection is refused. The dialog must keep the reason, as the second tap doesn't
  // type it again.
  sandbox.order('takeLookEdit', { code: 50000, message: '系统繁忙' });
  await tap(colleague, '确认驳回');
  await expect(shown(colleague, '系统繁忙')).toBeVisible();
  await tap(colleague, '确认驳回');
  await expect(shown(colleague, '驳回原因：缺少带看单')).toBeVisible();

  // This page hasn't heard of the rejection yet.
  await tap(page, '撤回');
  // The first tap opens the question and this one confirms it, because control picks the uppermost
  // element with the text. The refusal must also bring the page up to date, so that the reason
  // appears.
  await tap(page, '撤回');
  await expect(shown(page, '审批状态已变更，请确认后再操作')).toBeVisible();
  await expect(shown(page, '驳回原因：缺少带看单')).toBeVisible();
  await tap(page, '重新申请');
  await tap(page, '重新提交');
  await tap(page, '同意');
  await tap(page, '同意');
  await expect(shown(page, '完成')).toBeVisible();

  // A missing element counts as hidden as well, so these checks mean something only after the
  // finished state was seen above.
  for (const change of ['更换客户', '换楼盘', '签到', '撤回', '重新申请'])
    await expect(control(page, change)).toBeHidden();
  await page.getByText('附件资料').last().locator('..').getByText('更多').click();
  await expect(shown(page, '合同(1)')).toBeVisible();
  await expect(page.getByLabel('上传', { exact: true })).toBeHidden();
  await labelled(page, '查看合同').click();
  await expect(control(page, '下载')).toBeVisible();
  await expect(control(page, '删除')).toBeHidden();
  await colleague.close();
});

test('a viewing that was submitted meanwhile is neither deleted nor added to', async ({ page, sandbox }) => {
  // The list is filtered once, here, so its entries keep their places even when their status
  // changes below.
  const open = viewings(sandbox.firm).filter((one) => one.approvalStatus === approvalStatuses.open);
  const refusal = shown(page, '审批状态已变更，请确认后再操作');
  await enter(page, { employee: 'admin' });
  // Each round begins an action, puts the viewing under review behind the page's back and only
  // then confirms.
  for (const [i, begin, confirm] of [
    [0, '删除带看单', '删除'],
    [1, '签到', '确认签到'],
  ] as const) {
    await openScreen(page, 'TakeDetail', { id: open[i]?.lookId ?? '' });
    await tap(page, begin);
    Object.assign(open[i] ?? {}, { approvalStatus: approvalStatuses.underReview });
    await tap(page, confirm);
    await expect(refusal).toBeVisible();
    // The message has to go before the next round, which could otherwise mistake it for its own.
    await expect(refusal).toBeHidden();
  }

  const lookId = open[2]?.lookId ?? '';
  await openScreen(page, 'TakeAttachment', { lookId, edit: true });
  await labelled(page, '上传').click();
  await tap(page, '合同');
  // The status changes after the label is chosen and before the photos are, so the upload starts
  // from a page that is out of date.
  Object.assign(open[2] ?? {}, { approvalStatus: approvalStatuses.underReview });
  await choosePhotos(page, 2, () => tap(page, '确认'));
  await expect(refusal).toBeVisible();
  await expect(shown(page, '已成功上传0张，有2张上传失败！')).toBeVisible();
  await expect(labelled(page, '上传')).toBeHidden();

  const writes = ['deleteTakeLook', 'takeLookSign', 'takeLookAttachemnt'] as const;
  // A message alone would not show that nothing was sent. The lists of all three calls are joined,
  // so a single write would appear here with its parameters.
  expect(writes.flatMap((name) => callsOf(sandbox, name))).toEqual([]);
});
