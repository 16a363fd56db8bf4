/*
 * Uploads three videos of which one fails, and checks that the backend is told about each stored
 * video once. The number of tiles follows the stored videos: 3 at first, 5 after two uploads, 6
 * after the retry and 5 after a deletion.
 */
import { exampleCommunity } from '../sandbox/areas/house/estates';
import { enter, openScreen } from './steps';
import { callsOf, expect, labelled, loseUploads, shown, tap, test } from './walk';

test('of three explain videos one isn’t stored: it is sent again alone, and none is told to the backend twice', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await openScreen(page, 'CommunityDetail', { id: exampleCommunity });
  await shown(page, '小区解读').scrollIntoViewIfNeeded();
  const tiles = page.getByLabel('播放');
  await expect(tiles).toHaveCount(3);

  await loseUploads(page, 1);
  // Waiting has to begin before the click, or the event could be missed.
  const asked = page.waitForEvent('filechooser');
  await shown(page, '小区解读').locator('..').getByText('新增').click();
  await (await asked).setFiles(['tour.mp4', 'tour-smooth.mp4', 'portrait.mp4'].map((name) => `sandbox/media/${name}`));
  await expect(shown(page, '已成功上传2条，有1条上传失败！')).toBeVisible();
  // Gives the number of videos in each call: [2, 1] means that the retry named only the missing
  // one.
  const added = () => callsOf(sandbox, 'communityExpalinInfo').map((params) => Object(params).videos?.length);
  expect(added()).toEqual([2]);
  await expect(tiles).toHaveCount(5);

  await tap(page, '重新上传');
  await expect(shown(page, '全部视频已上传成功')).toBeVisible();
  expect(added()).toEqual([2, 1]);
  await labelled(page, '关闭').click();
  await expect(tiles).toHaveCount(6);

  const own = page.getByLabel('删除解读视频');
  const before = await own.count();
  // Fewer buttons than tiles: this user can't delete every video.
  expect(before).toBeLessThan(6);
  await own.last().click();
  await tap(page, '删除');
  await expect(own).toHaveCount(before - 1);
  await expect(tiles).toHaveCount(5);
});
