/*
 * Enters a new project and follows its price through every place that shows it: the detail page,
 * the search result and the list filtered by area. The first test goes from refused saves to a
 * single stored project, then raises the average price and expects the total to be worked out from
 * it. The second removes one promotion state and checks that the rest is sent unchanged.
 */
import { exampleProject } from '../sandbox/areas/house/estates';
import { enter, openScreen } from './steps';
import { callsOf, expect, goBack, labelled, shown, tap, test, type } from './walk';

test('a project is entered once, and its prices follow from one another everywhere', async ({ page, sandbox }) => {
  await enter(page);
  await tap(page, '房源');
  await tap(page, '新增新房');
  await tap(page, '保存');
  await expect(shown(page, '交房时间不得为空')).toBeVisible();
  await tap(page, '交房时间');
  // Confirming without choosing takes the date the picker opens with. The missing community is
  // complained of only once the date is there.
  await tap(page, '确定');
  await tap(page, '保存');
  await expect(shown(page, '请选择小区')).toBeVisible();
  await tap(page, '所属小区');
  await tap(page, '永乐华庭');
  await tap(page, '确定');
  await labelled(page, '参考均价(元/㎡)').fill('30000');
  sandbox.order('addNewHouse', { delay: 300 });
  await shown(page, '保存').dblclick();

  await labelled(page, '查看基础信息').click();
  await tap(page, '编辑');
  await labelled(page, '参考均价(元/㎡)').fill('32000');
  // The total follows from the average price: 144万 is 1,440,000, which is 32,000 times 45 ㎡.
  await expect(labelled(page, '参考售价(万/套起)')).toHaveValue('144');
  // The first two 确定 close the pickers, the last one saves the form.
  for (const one of ['状态', '在售', '确定', '促销状态', '签约', '确定', '确定']) await tap(page, one);
  await expect(shown(page, '约144万/套起')).toBeVisible();
  await goBack(page);
  for (const price of ['32000', '约144万/套起']) await expect(shown(page, price)).toBeVisible();
  await goBack(page);
  await type(page, '请输入搜索内容', '永乐华庭');
  await expect(shown(page, /^32000/)).toBeVisible();
  for (const place of ['周边', '工业园区', '湖东', '永乐华庭']) await tap(page, place);
  await shown(page, /^32000/).click();
  await expect(labelled(page, '查看基础信息')).toBeVisible();
  // Checked at the end, so a late second request from the double click would be counted too.
  await expect.poll(() => callsOf(sandbox, 'addNewHouse')).toHaveLength(1);
});

test('one of several promotion states is taken back', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'NewHouseBasicInfo', { id: exampleProject });
  await tap(page, '编辑');
  // Tapping a state that is already set takes it out. What is left is sent, together with the
  // untouched average price.
  for (const one of ['促销状态', '洽谈中', '确定', '确定']) await tap(page, one);
  await expect(shown(page, '操作成功')).toBeVisible();
  await expect
    .poll(() => callsOf(sandbox, 'editNewHouseHeader'))
    .toMatchObject([{ promotionStatus: 'KV603955092076363776490', averagePrice: '55000' }]);
});
