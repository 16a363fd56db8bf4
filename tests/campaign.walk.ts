/*
 * Creates an advertising campaign from accounts to creatives, with a restart of the app halfway
 * and a lost answer at the end. What is entered in each step is checked only in the last
 * assertion, against the one request that was sent, so a changed value has to be changed there
 * too. Double clicks try out buttons whose place is taken by another one after the first tap.
 */
import type { Page } from '@playwright/test';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, goBack, labelled, noAnswer, shown, tap, test, type } from './walk';

/** Picks the first houses that aren't ticked yet from a list. */
async function pickHouses(page: Page, kind: string, count: number) {
  await tap(page, kind);
  await tap(page, '新增');
  // The checkboxes are looked for only when the picker is open, since the page beneath can have
  // some of its own.
  await expect(control(page, `选择${kind}`)).toBeVisible();
  for (let i = 0; i < count; i++) await page.getByRole('checkbox').filter({ visible: true }).nth(i).click();
  await expect(control(page, `已选${count}个`)).toBeVisible();
  await tap(page, '确定');
  await expect(control(page, '移除')).toBeVisible();
}

test('a campaign whose answer got lost is created once', async ({ page, sandbox }) => {
  // The first request for the accounts gets no answer, so the step can't be left until they have
  // been loaded again.
  sandbox.order('applicationList', { missing: true });
  await enter(page);
  await openScreen(page, 'Marketing', { screen: 'Plan' });
  await expect(control(page, 'S-园区新房-M-01')).toBeVisible();
  await openScreen(page, 'AddMarketing');
  await expect(shown(page, noAnswer)).toBeVisible();
  await tap(page, '下一步');
  await expect(shown(page, '请至少选择一个推广账号')).toBeVisible();
  // Opening the picker loads anew what has failed.
  await labelled(page, '选择百度账户').click();
  await tap(page, '栖岸房产-苏州01');
  await tap(page, '栖岸房产-苏州02');
  await tap(page, '确定（已选2个）');
  await expect(control(page, '账户：栖岸房产-苏州02')).toBeVisible();
  await tap(page, '下一步');

  await pickHouses(page, '新房', 1);
  await pickHouses(page, '小区', 1);
  await tap(page, '下一步');
  await expect(labelled(page, '移除苏州')).toBeVisible();
  const own = page.getByRole('radio', { name: '自定义计划' }).first();
  await own.click();
  await type(page, '请输入计划名称', '国庆看房');
  // Tapping the choice that is already made must not clear the name. It is found again in the
  // request as `campaignName`.
  await own.click();
  for (let times = 0; times < 2; times++) {
    await tap(page, '选择已有计划');
    await page.getByRole('checkbox', { name: 'S-园区新房-M-01' }).click();
    await tap(page, '确定');
    await expect(control(page, '选择计划')).toBeHidden();
  }
  // One below the limit is refused and the limit itself is taken.
  await labelled(page, 'PC计划预算(元)').fill('49');
  await tap(page, '下一步');
  await expect(shown(page, 'pc预算不得低于50')).toBeVisible();
  await labelled(page, 'PC计划预算(元)').fill('50');
  await tap(page, '推广时段');
  await tap(page, '星期一');
  // One hour is chosen, 8 o'clock on Monday. It is sent as `startHour` 8 and `endHour` 9.
  await labelled(page, '8点').click();
  await tap(page, '确定');
  await tap(page, '保存');
  await expect(control(page, '非全时段')).toBeVisible();

  // The system closes the app while the agent is elsewhere.
  await page.reload();
  await expect(page.getByRole('tab', { name: '工作台' })).toBeVisible();
  await openScreen(page, 'Marketing', { screen: 'Plan' });
  await expect(control(page, 'S-园区新房-M-01')).toBeVisible();
  await openScreen(page, 'AddMarketing');
  // The steps before the restart have to come back from what was saved on the way. The final
  // request still contains the name, budget and hours entered there.
  await expect(shown(page, '已恢复上次未保存的内容')).toBeVisible();
  await tap(page, '下一步');

  await labelled(page, '新增关键词').click();
  await tap(page, '自定义');
  // The text is split at spaces and at the full-width comma. It contains 湖景新房 twice, and the price
  // entered below applies to each keyword.
  await type(page, '请输入关键词', '写错了 湖景新房，地铁房 湖景新房');
  await labelled(page, '关键词出价(元)').fill('3.5');
  await tap(page, '确定');
  // The second tap must not remove the next keyword, which has moved up.
  await labelled(page, '移除写错了').dblclick();
  await expect(control(page, '写错了')).toBeHidden();
  await expect(control(page, '湖景新房')).toBeVisible();
  await expect(control(page, '地铁房')).toBeVisible();
  await tap(page, '拓词');
  // The locator is evaluated anew at each use, so it can later tell that the suggestions are gone.
  const found = page.getByRole('checkbox').filter({ hasText: '竞价公司数' });
  await found.first().click();
  await tap(page, '确定');
  await expect(found.first()).toBeHidden();
  // The second tap must not reach 下一步, which lies beneath.
  await control(page, '确定添加').dblclick();
  await expect(control(page, '出价(元)：3.5')).toBeVisible();
  // The second tap must not create the campaign.
  await control(page, '下一步').dblclick();

  await labelled(page, '新增创意').click();
  // The words in braces are placeholders and have to be sent as they were typed.
  await labelled(page, '创意标题').fill('{投放地域}新房{特价}');
  for (const line of ['创意描述第一行', '创意描述第二行']) await labelled(page, line).fill('地铁口现房，随时看房');
  await tap(page, '保存');
  await expect(control(page, '全选(1)')).toBeVisible();

  // The campaign is created, but the app never learns of it. It can't tell this from a request
  // that didn't arrive.
  sandbox.order('addMarketing', { lost: true });
  await tap(page, '完成');
  await expect(control(page, '查看计划')).toBeVisible();
  // With other creatives it is still the same campaign.
  await labelled(page, '删除创意').click();
  await tap(page, '完成');
  // The changed creatives don't make it a new campaign: the app asks before it sends anything
  // again, and cancelling sends nothing.
  await expect(control(page, '确认再次提交')).toBeVisible();
  await tap(page, '取消');
  await expect(control(page, '确认再次提交')).toBeHidden();
  await goBack(page);
  await tap(page, '退出');
  // The list shows that the backend did create it, and only once.
  await expect(page.getByText('S-国庆看房-M-01').filter({ visible: true })).toHaveCount(1);

  const sent = callsOf(sandbox, 'addMarketing');
  expect(sent).toHaveLength(1);
  // Objects may have further fields, but arrays must have the same length: three plans, one new
  // house, one community. Only `keywords` may hold more than is named, because the number of
  // suggestions isn't fixed here.
  expect(sent[0]).toMatchObject({
    promoDomain: {
      baiduPromo: [
        { account: '栖岸房产-苏州01', campaignInfo: { campaignName: '国庆看房', pcBudget: '50', budget: '' } },
        { account: '栖岸房产-苏州01', campaignInfo: { campaignName: 'S-园区新房-M-01', disabled: true } },
        { account: '栖岸房产-苏州02' },
      ],
    },
    promoListings: {
      newHouse: [
        {
          creatives: [{ title: '{投放地域}新房{特价}' }],
          keywords: expect.arrayContaining([
            { keyword: '湖景新房', price: '3.5', mode: 3 },
            { keyword: '地铁房', price: '3.5', mode: 3 },
            { keyword: expect.any(String), price: '2.62', mode: 3 },
          ]),
        },
      ],
      residentialQuarter: [{ houseNo: expect.stringMatching(/^RD/) }],
    },
    schedule: [{ weekDay: 1, startHour: 8, endHour: 9 }],
  });
});
