/*
 * Walks through the photo album of a listing in a browser, against a sandbox backend that can be
 * told to fail. The first test loses uploads, refuses others, then moves, downloads and deletes a
 * photo; the second takes pictures from a layout and looks at the album of a community. Results
 * are read mainly from the number in a category's tab. Within a test each step builds on the one
 * before, so a later count holds only if the earlier uploads ended as expected.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { exampleCommunity, exampleFlat } from '../sandbox/areas/house/estates';
import { enter, openScreen } from './steps';
import { callsOf, expect, labelled, loseUploads, shown, tap, test } from './walk';

async function upload(page: Page, category: string, count: number) {
  await tap(page, '上传');
  await tap(page, category);
  // The wait starts before the tap that opens the chooser. Awaiting it here would block, and
  // starting it after the tap could miss the event.
  const asked = page.waitForEvent('filechooser');
  await tap(page, '确认');
  const buffer = await readFile('sandbox/media/room.jpg');
  const photos = Array.from({ length: count }, (_, i) => ({ name: `${i}.jpg`, mimeType: 'image/jpeg', buffer }));
  await (await asked).setFiles(photos);
}

/** How many photos a category has, by its tab. */
const tab = (page: Page, category: string, count: number) => shown(page, `${category}(${count})`);

test('photos reach the album of a listing though some aren’t stored and the backend refuses others', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await openScreen(page, 'HouseAlbumList', { secondHouseNo: exampleFlat });
  // Two of the five photos are lost on their way, so the tab first says 3. The retry has to send
  // just the missing two: the tab then says 5, not 8.
  await loseUploads(page, 2);
  await upload(page, '厨房', 5);
  await expect(shown(page, '已成功上传3张，有2张上传失败！')).toBeVisible();
  await expect(tab(page, '厨房', 3)).toBeAttached();
  await tap(page, '重新上传');
  await expect(shown(page, '全部图片已上传成功')).toBeVisible();
  await labelled(page, '关闭').click();
  await expect(tab(page, '厨房', 5)).toBeAttached();

  // Counting starts after the first upload, so only the photos for 卫生间 are included.
  let stored = 0;
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/oss')) stored += 1;
  });
  sandbox.order('uploadSecondHousePhoto', { code: 50000, message: '系统繁忙' });
  await upload(page, '卫生间', 2);
  await expect(shown(page, '已成功上传0张，有2张上传失败！')).toBeVisible();
  await tap(page, '重新上传');
  await expect(shown(page, '全部图片已上传成功')).toBeVisible();
  // The refusal came after both files had been stored. The retry has to reuse them: storing them
  // again would make this 4.
  expect(stored).toBe(2);
  await labelled(page, '关闭').click();
  await expect(tab(page, '卫生间', 2)).toBeAttached();

  await tab(page, '厨房', 5).click();
  await page.getByLabel('查看图片').filter({ hasText: '林晓雯', visible: true }).first().click();
  await expect(shown(page, '二手房图片(厨房)')).toBeVisible();
  await tap(page, '设为封面');
  await tap(page, '设置');
  await expect(shown(page, '已是封面')).toBeVisible();
  await tap(page, '切换标签');
  await tap(page, '卫生间');
  await expect(shown(page, '二手房图片(卫生间)')).toBeVisible();

  // With these requests aborted the download can't succeed, and the app has to say so.
  await page.route('**/*no-tesmora-com', (route) => route.abort());
  await tap(page, '下载');
  await expect(shown(page, '下载失败')).toBeVisible();

  await tap(page, '删除');
  await tap(page, '删除');
  // The photo had moved from 厨房 to 卫生间 before it was deleted: 5 − 1 leaves 4 here, and 2 + 1 − 1
  // leaves 2 there. A deletion under the old category would give other numbers.
  await expect(tab(page, '厨房', 4)).toBeAttached();
  await expect(tab(page, '卫生间', 2)).toBeAttached();
});

test('a listing takes over the pictures of a layout; the album of a new house leads to its community’s', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await openScreen(page, 'HouseAlbumList', { secondHouseNo: exampleFlat });
  await tap(page, '上传');
  await tap(page, '户型(小区)');
  await tap(page, '确认');
  await page.getByRole('radio').first().click();
  await tap(page, '确定');
  await expect(shown(page, '操作成功')).toBeVisible();
  // A single call has to bring both pictures of the layout, which the tab then counts.
  await expect.poll(() => callsOf(sandbox, 'uploadSecondHousePhoto')).toHaveLength(1);
  await expect(tab(page, '户型图', 2)).toBeAttached();

  await openScreen(page, 'HouseAlbumList', { residentialQuarterNo: exampleCommunity, disabled: true });
  await expect(shown(page, '效果图(5)')).toBeVisible();
  // With `disabled` the album can only be looked at. Uploading appears again once the user has
  // gone on to the community itself, at the end of this test.
  await expect(shown(page, '上传')).toBeHidden();
  await page.getByLabel('查看图片').filter({ hasText: '—', visible: true }).first().click();
  await expect(shown(page, '小区图片(效果图)')).toBeVisible();
  await expect(shown(page, '切换标签')).toBeHidden();
  await labelled(page, '返回').click();
  await tap(page, '进入小区修改');
  await expect(shown(page, '上传')).toBeVisible();
});
