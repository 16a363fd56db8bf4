import { enter } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test, type } from './walk';

test('the platform hands out a seat, and the firm makes it work, empties it and gives it back', async ({
  page,
  browser,
  sandbox,
}) => {
  const platform = await browser.newPage({ baseURL: sandbox.url });
  await enter(platform, { company: 'SZ_000', employee: 'admin' });
  await platform.getByRole('tab', { name: '我的' }).click();
  for (const one of ['坐席管理', '分配坐席', '选择分配公司', '苏州栖岸房产经纪有限公司', '确定'])
    await tap(platform, one);
  sandbox.order('distributeSeat', { delay: 300 });
  await control(platform, '确认并分配').dblclick();
  await expect(shown(platform, 'ZX80024')).toBeVisible();
  expect(callsOf(sandbox, 'distributeSeat')).toMatchObject([{ count: 1 }]);
  await platform.close();

  await enter(page);
  await page.getByRole('tab', { name: '我的' }).click();
  for (const one of ['坐席管理', 'ZX80024']) await tap(page, one);
  const add = (nth: number) => page.getByText('关联', { exact: true }).filter({ visible: true }).nth(nth).click();
  const choose = async (...names: string[]) => {
    for (const name of names) await tap(page, name);
    await tap(page, '确定');
    await expect(shown(page, '操作成功')).toBeVisible();
    await expect(control(page, '确定')).toBeHidden();
  };
  await add(0);
  await expect(shown(page, '当前坐席未绑定人员，无法关联AI小号')).toBeVisible();
  await tap(page, '去关联');
  await type(page, '请输入搜索内容', '何静');
  await choose('何静');
  await expect(control(page, '更换人员')).toBeVisible();
  await add(0);
  await choose('051266180105');
  await add(1);
  await choose('17051280037', '17051280031');
  await expect(shown(page, '17051280031')).toBeVisible();
  await labelled(page, '新房操作').click();
  await tap(page, '关联');
  await page.getByRole('checkbox').filter({ visible: true }).first().click();
  await page.getByRole('checkbox').filter({ visible: true }).nth(1).click();
  await choose();
  await expect(control(page, '新房（2）')).toBeVisible();

  // Whoever backs out of the warning clears nothing.
  await tap(page, '更多');
  const clear = async () => {
    await tap(page, '清空');
    await expect(control(page, '清空分机号')).toBeVisible();
    await tap(page, '清空');
    await expect(shown(page, '清空操作无法撤回，请慎重！')).toBeVisible();
  };
  await clear();
  await labelled(page, '关闭').click();
  await expect(shown(page, '清空操作无法撤回，请慎重！')).toBeHidden();
  expect(callsOf(sandbox, 'unBindExt')).toHaveLength(0);
  await clear();
  await tap(page, '全部清除');
  await expect(shown(page, '暂无数据~')).toBeVisible();
  expect(callsOf(sandbox, 'unBindExt')).toMatchObject([{ forceType: true, type: 2 }]);
  await goBack(page);
  await expect(shown(page, '暂无新房分机号~')).toBeVisible();

  await tap(page, '回退坐席');
  await tap(page, '回退');
  await expect(shown(page, '购买坐席')).toBeVisible();
  await expect(shown(page, 'ZX80024')).toBeHidden();
  // The seat is no longer the firm's, and nobody asks for it.
  await expect(shown(page, /坐席不存在/)).toBeHidden();
});
