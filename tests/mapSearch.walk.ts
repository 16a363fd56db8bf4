/*
 * Narrows a search on the map from city to area to community, and follows it in the latest
 * `mapSearchRD` request. `levelType` tells how deep it is: 0 for the city, 1 for an area, 2 for a
 * district within it.
 */
import { enter } from './steps';
import { callsOf, expect, goBack, labelled, shown, tap, test } from './walk';

test('a community is found on the map, from its area down to its own page', async ({ page, sandbox }) => {
  await enter(page);
  await tap(page, '房源');
  await tap(page, '小区');
  await tap(page, '周边');
  const asked = () => callsOf(sandbox, 'mapSearchRD').at(-1);
  await tap(page, '工业园区');
  await expect.poll(asked).toMatchObject({ levelType: 1, type: 1, cityCode: '320500' });
  await tap(page, '唯亭');
  await expect(shown(page, /^当前视野共找到：\d+个房源$/)).toBeVisible();

  // What is on the map outlives a search that fails.
  await expect(shown(page, '东湖花园')).toBeVisible();
  sandbox.order('mapSearchRD', { code: 500, message: '系统繁忙' });
  await tap(page, '售价');
  await tap(page, '200-250万');
  await tap(page, '确定');
  await expect(shown(page, /系统繁忙/)).toBeVisible();
  // The range 200-250万 is sent with a bar between its bounds, and the failed search has kept the
  // level.
  expect(asked()).toMatchObject({ levelType: 2, referencePrice: '200|250' });

  await tap(page, '东湖花园');
  await expect(shown(page, '暂无标签')).toBeVisible();
  await shown(page, '暂无标签').click();
  await expect(shown(page, '基础信息')).toBeVisible();
  await goBack(page);

  await labelled(page, '选择城市').click();
  await tap(page, '无锡');
  await tap(page, '确定');
  // Another city begins at the top again, whatever level was reached before.
  await expect.poll(asked).toMatchObject({ levelType: 0, cityCode: '320200' });
});
