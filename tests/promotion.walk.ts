/*
 * Changes advertising plans and budgets and checks that the screens and the sandbox agree on them.
 * The first test goes from a change of two plans at once to a single plan and its houses, and then
 * back through the lists, which must show the new state. The second sets a budget for the platform
 * and then looks at a firm, whose expected figures are computed with the sandbox's own functions
 * for the same days.
 */
import { daysOf, figuresOfCompany } from '../sandbox/areas/marketing/figures';
import { suzhou } from '../sandbox/areas/organization/companies';
import { enter, openScreen, startAtNoon } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test, type } from './walk';

test('plans are changed together and one by one, and every list tells the same of them', async ({ page, sandbox }) => {
  // Screens left open underneath may hold a switch of the same name, so only visible ones count,
  // and the first of them is taken.
  const switchOf = (house: string) =>
    page
      .getByRole('switch', { name: `推广${house}` })
      .filter({ visible: true })
      .first();
  await enter(page);
  await openScreen(page, 'Marketing', { screen: 'Unit' });
  await expect(switchOf('东湖家园')).toBeChecked();

  await tap(page, '计划');
  for (const plan of ['S-园区新房-M-01', 'S-姑苏小区-PC-01']) await labelled(page, `选择${plan}`).click();
  await expect(shown(page, '已选2个')).toBeVisible();
  await tap(page, '批量操作');
  await tap(page, '修改推广时间');
  await expect(control(page, '设置投放时间段')).toBeVisible();
  await tap(page, '星期一');
  // Taking the hour from 8 to 9 out of Monday splits the day in two: 00:00 to 08:00 and 09:00 to
  // 24:00.
  await labelled(page, '8点').click();
  await tap(page, '确定');
  await expect(control(page, '2个时间段')).toBeVisible();
  sandbox.order('editPlan', { code: 50001, message: '系统繁忙' });
  await tap(page, '保存');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  // What the backend refused stays in the editor.
  await expect(control(page, '2个时间段')).toBeVisible();
  // Counted before the second save, so the poll below can tell the two loads that follow it from
  // earlier ones.
  const listed = callsOf(sandbox, 'planList').length;
  await tap(page, '保存');
  await expect(shown(page, '操作成功')).toBeVisible();
  await expect(page.getByText(/^周一\(00:00--08:00；09:00--24:00\)/).filter({ visible: true })).toHaveCount(2);
  const [refused, taken] = callsOf(sandbox, 'editPlan');
  // The second save must send the same as the refused one, so nothing was lost or added in
  // between.
  expect(taken).toEqual(refused);
  expect(taken?.planIds).toHaveLength(2);
  // The list loads again later, once the search engines know of the change; a tick set before that stays.
  await labelled(page, '选择S-园区新房-M-01').click();
  await expect.poll(() => callsOf(sandbox, 'planList').length).toBe(listed + 2);
  await expect(shown(page, '已选1个')).toBeVisible();

  await tap(page, 'S-园区新房-M-01');
  await expect(control(page, '自定义时间段')).toBeVisible();
  await labelled(page, '修改预算').click();
  // 49 lies just below the limit and 50 on it, so the limit itself is allowed.
  await type(page, '不限定', '49');
  await tap(page, '确定');
  await expect(shown(page, '预算不得低于50')).toBeVisible();
  await type(page, '不限定', '50');
  await tap(page, '确定');
  await expect(control(page, '50元')).toBeVisible();

  await tap(page, '计划内楼盘');
  await expect(switchOf('东湖家园')).toBeChecked();
  await switchOf('东湖家园').click();
  await expect(shown(page, '确认暂停当前单元？')).toBeVisible();
  await tap(page, '暂停');
  await expect(switchOf('东湖家园')).not.toBeChecked();
  await goBack(page);
  await expect(control(page, '计划详情')).toBeVisible();
  await goBack(page);
  await tap(page, '单元');
  // The switch was turned in the plan's own list; this other list has to show it too.
  await expect(switchOf('东湖家园')).not.toBeChecked();
});

test('the platform limits its own promotion, not that of the firm whose figures it looks at', async ({
  page,
  sandbox,
}) => {
  await startAtNoon(page, sandbox.firm);
  await enter(page, { company: 'SZ_000', employee: 'admin' });
  await openScreen(page, 'Marketing', { screen: 'Report' });
  const open = async () => {
    await labelled(page, '修改日预算').click();
    await expect(control(page, '每日最高预算设置')).toBeVisible();
  };
  const budget = labelled(page, '每日最高预算');
  await open();
  // A budget with a fraction is refused before it is sent; 300 is taken and shown as 300.00.
  await budget.fill('300.5');
  await tap(page, '确定');
  await expect(shown(page, '请输入合法的预算')).toBeVisible();
  await budget.fill('300');
  await tap(page, '确定');
  await expect(control(page, '300.00')).toBeVisible();
  // A choice that wasn't confirmed doesn't count.
  await open();
  await tap(page, '不限定');
  await expect(budget).toBeHidden();
  await tap(page, '取消');
  await expect(control(page, '每日最高预算设置')).toBeHidden();
  // Opening the editor again must bring back the 300 that was stored, not the choice that was
  // cancelled.
  await open();
  await expect(budget).toHaveValue('300');
  await tap(page, '取消');
  await expect(control(page, '每日最高预算设置')).toBeHidden();

  await tap(page, '平台');
  await tap(page, '苏州栖岸房产经纪有限公司');
  await tap(page, '确定');
  await expect(control(page, '苏州栖岸房产经纪有限公司')).toBeVisible();
  // The daily budget is the platform's own, so it disappears while a firm is looked at.
  await expect(control(page, '日预算(元)')).toBeHidden();
  await expect.poll(() => callsOf(sandbox, 'getMarketingData').length).toBe(2);
  const [own, firm] = callsOf(sandbox, 'getMarketingData');
  // Switching to the firm must keep the period, or the two sets of figures would be for different
  // days.
  expect(firm?.hourDate).toBe(own?.hourDate);
  expect([own?.companyId, firm?.companyId]).toEqual(['SZ_000', suzhou]);
  // The period is sent as one string with its parts joined by |, and they are handed on as
  // separate arguments.
  const days = daysOf(...String(firm?.hourDate).split('|'));
  const { impression, click } = figuresOfCompany(suzhou, days, sandbox.firm);
  for (const figure of [impression, click]) await expect(control(page, String(figure))).toBeVisible();
  // One budget was stored in all: the refused and the cancelled entries were never sent, and
  // neither was one for the firm.
  expect(callsOf(sandbox, 'setMarketingBudget')).toEqual([{ baiduBudget: '300' }]);
});
