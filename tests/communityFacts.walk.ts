/*
 * Enters a new community and corrects the facts of an existing one, checking the values that are
 * sent as well as those shown. The first test follows a community from an empty form through
 * validation, place and map to the list. The other two change the sandbox's record directly,
 * before the page loads or while a form is open, to tell apart what the user typed, what a
 * colleague stored and what the map proposes. Address lookups are let through or cut off by a
 * route handler, so both outcomes can be tried in one test.
 */
import { communityOf } from '../sandbox/areas/community/communityOperations';
import { exampleCommunity } from '../sandbox/areas/house/estates';
import { positionAt } from '../sandbox/map/positionAt';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, goBack, labelled, noAnswer, shown, tap, test } from './walk';

test('a community that nobody knew, from its name to the list of all', async ({ page, sandbox }) => {
  const choose = async (field: string, option: string) => {
    await tap(page, field);
    await tap(page, option);
    await tap(page, '确定');
    // Without this wait the next choice could hit the button of a sheet that is still closing.
    await expect(control(page, '确定')).toBeHidden();
  };
  await enter(page);
  await tap(page, '房源');
  await tap(page, '小区');
  await tap(page, '新增小区');
  await labelled(page, '小区名称').fill('听枫园');
  await labelled(page, '参考均价(元/㎡)').fill('三万');
  await tap(page, '保存');
  // One message names every problem at once: a price that isn't a number and two choices not made
  // yet.
  await expect(shown(page, '请输入合法的参考均价(元/㎡)、请选择物业类型、请选择小区权属')).toBeVisible();
  await labelled(page, '参考均价(元/㎡)').fill('31800');
  await tap(page, '新增');
  const alias = page.getByPlaceholder('请输入小区别名');
  await alias.fill(' ');
  await tap(page, '确定');
  await expect(shown(page, '小区别名不得为空')).toBeVisible();
  // Behind the bar stands only a blank. The call checked below must carry 老听枫 alone, without bar
  // or blank.
  await alias.fill('老听枫| ');
  await tap(page, '确定');
  await choose('物业类型', '住宅');
  await choose('小区权属', '商品房');
  await choose('建筑高度', '高层');

  await tap(page, '所在地址');
  // The forced click skips Playwright's checks that the letter can receive it.
  await page.getByLabel('字母索引').getByText('S').click({ force: true });
  for (const place of ['苏州', '工业园区', '独墅湖', '确定']) await tap(page, place);
  await expect(shown(page, '苏州/工业园区/独墅湖')).toBeVisible();
  await tap(page, '详细地址');
  // The search on the map starts from the name typed in the form; the last matching field belongs
  // to the screen on top.
  await expect(page.getByPlaceholder('请搜索').last()).toHaveValue('听枫园');
  await tap(page, '确定');
  await expect(control(page, '确定')).toBeHidden();

  // Half a second keeps the first request pending while the second click of the double click
  // arrives. Exactly one call may result, or the community would be stored twice.
  sandbox.order('addCommunity', { delay: 500 });
  await control(page, '保存').dblclick();
  await expect(shown(page, '新增成功')).toBeVisible();
  await expect
    .poll(() => callsOf(sandbox, 'addCommunity'))
    .toEqual([
      expect.objectContaining({ cityCode: '320500', areaCode: '320571', businessCode: '32057104', alias: '老听枫' }),
    ]);

  await shown(page, '编辑').click();
  await labelled(page, '删除老听枫').click();
  await tap(page, '保存');
  await expect(shown(page, '别名/备案名：暂无别名')).toBeVisible();
  await goBack(page);
  await expect(shown(page, '听枫园')).toBeVisible();
});

test('typed coordinates are saved with their address, or without it if nobody knows it; what others entered stays', async ({
  page,
  sandbox,
}) => {
  // Cards are counted from 0, so edit(4) opens the fifth.
  const edit = (card: number) => page.getByText('编辑', { exact: true }).nth(card).click();
  let isKnown = false;
  // The flag is read at each request, so setting it later lets lookups through without a new
  // route.
  await page.route('**/v3/geocode/regeo*', (route) => (isKnown ? route.continue() : route.abort()));
  const community = communityOf(sandbox.firm, exampleCommunity);
  // Both are emptied before the page loads, so the 420 and 300 expected later can come only from
  // the edits in between.
  Object.assign(community, { parkingNum: undefined, parkingFeeUpper: undefined });
  await enter(page);
  await openScreen(page, 'CommunityBasicInfo', { residentialQuarterNo: exampleCommunity });
  await edit(0);
  await expect(page.getByRole('button', { name: '小区等级' })).toBeDisabled();
  await tap(page, '取消');
  await expect(control(page, '取消')).toBeHidden();

  await edit(4);
  await labelled(page, '地上停车费用').fill('300');
  // A colleague enters the number of spaces while the form still holds none. Saving the fee must
  // not write that emptiness back.
  community.parkingNum = 420;
  await tap(page, '确定');
  await expect(control(page, '确定')).toBeHidden();
  await expect(shown(page, '420')).toBeVisible();
  await expect(shown(page, '300')).toBeVisible();

  await edit(1);
  const typed = labelled(page, '高德坐标');
  // A longitude without a latitude is refused.
  await typed.fill('120.62:');
  await tap(page, '确定');
  await expect(shown(page, '请输入合法的高德坐标')).toBeVisible();
  await typed.fill('120.62:31.32');
  sandbox.order('editCommunityAddress', { missing: true });
  await tap(page, '确定');
  await expect(shown(page, noAnswer)).toBeVisible();
  await expect(typed).toHaveValue('120.62:31.32');
  await tap(page, '确定');
  await expect(shown(page, '操作成功')).toBeVisible();
  await expect(shown(page, '120.62:31.32')).toBeVisible();
  // The lookup was cut off, so the new coordinates go out with the address 华元路33号 instead of
  // failing. The last call is taken because the save was tried twice.
  await expect
    .poll(() => callsOf(sandbox, 'editCommunityAddress').at(-1))
    .toMatchObject({
      longitude: 120.62,
      latitude: 31.32,
      address: '华元路33号',
    });

  isKnown = true;
  await edit(1);
  await typed.fill('120.7:31.3');
  await tap(page, '确定');
  // Now that the lookup answers, the address has to be the one that the sandbox's map gives for
  // the same point.
  await expect
    .poll(() => callsOf(sandbox, 'editCommunityAddress').at(-1))
    .toMatchObject({ longitude: 120.7, latitude: 31.3, address: positionAt(120.7, 31.3).address });
});

test('a first position leaves a community the address that it has, which its own firm can correct', async ({
  page,
  sandbox,
}) => {
  const address = '华元路33号';
  // The community has an address but no coordinates, so the map has to supply a position without
  // replacing the text.
  Object.assign(communityOf(sandbox.firm, exampleCommunity), { longitude: undefined, latitude: undefined, address });
  sandbox.order('getResidentialRecord', { data: { address: [address] } });
  await enter(page);
  await openScreen(page, 'CommunityBasicInfo', { residentialQuarterNo: exampleCommunity });
  await page.getByText('编辑', { exact: true }).nth(1).click();
  await tap(page, '详细地址');
  await expect(page.getByPlaceholder('请搜索').last()).toBeVisible();
  await control(page, '确定').last().click();
  // The exact point is left to the map; any position at 120 and 31 degrees will do.
  await expect(labelled(page, '高德坐标')).toHaveValue(/^120\.\d+:31\.\d+$/);
  await expect(labelled(page, '详细地址地址')).toHaveValue(address);
  await labelled(page, '详细地址地址').fill('华元路35号');
  await tap(page, '确定');
  await expect(shown(page, '操作成功')).toBeVisible();
  // Comparing with a list of one also proves that a single request was sent.
  expect(callsOf(sandbox, 'editCommunityAddress')).toMatchObject([
    { address: '华元路35号', longitude: expect.any(Number), latitude: expect.any(Number) },
  ]);
});
