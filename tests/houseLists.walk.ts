/*
 * Checks that the lists of listings load under strain and that their search conditions reach the
 * backend. The second test builds up conditions step by step and compares the latest
 * `secondHouseList` request after each step.
 */
import { enter } from './steps';
import { callsOf, expect, labelled, shown, tap, test, type } from './walk';

test('a list comes up on a slow machine, though another was opened before the first had loaded', async ({ page }) => {
  await enter(page);
  const machine = await page.context().newCDPSession(page);
  // Rate 6 makes the processor six times slower, so the second list is opened while the first is
  // still busy.
  await machine.send('Emulation.setCPUThrottlingRate', { rate: 6 });
  await tap(page, '房源');
  await tap(page, '二手房');
  await expect(shown(page, '新增二手房')).toBeVisible();
  await tap(page, '新房');
  await expect(shown(page, '新增新房')).toBeVisible();
});

test('listings are found by community, building and room', async ({ page, sandbox }) => {
  await enter(page);
  await tap(page, '房源');
  await tap(page, '二手房');
  await type(page, '关键词/房源名称', '湖滨');
  await tap(page, '湖滨华庭');
  await expect(shown(page, /^湖滨华庭 /)).toBeVisible();

  await type(page, '输入楼栋', '3');
  await type(page, '输入房号', '1203');
  const asked = () => callsOf(sandbox, 'secondHouseList').at(-1);
  // The typed 1203 is split into floor 12 and room 3.
  await expect.poll(asked).toMatchObject({ buildingName: '3', floorNum: 12, roomNumber: 3 });
  expect(asked()).toHaveProperty('residentialQuarterNo');

  await page.getByLabel('清空搜索').click();
  // Clearing the search drops the community alone; the building typed beside it stays.
  await expect.poll(asked).not.toHaveProperty('residentialQuarterNo');
  expect(asked()).toMatchObject({ buildingName: '3' });

  const calls = () => callsOf(sandbox, 'secondHouseList');
  const [before, conditions] = [calls().length, asked()];
  await page.getByRole('tab', { name: '有图片' }).click();
  await expect(shown(page, '开发中..')).toBeVisible();
  await expect.poll(calls).toHaveLength(before + 1);
  await labelled(page, '只看自己').click();
  await expect(shown(page, '林晓雯')).toBeVisible();
  await expect.poll(calls).toHaveLength(before + 2);
  // Two more loads have taken place, yet the last one asks with exactly the conditions remembered
  // before them.
  expect(asked()).toEqual(conditions);
});
