/*
 * Covers the settings a platform account makes: prices per city, offers of coins or numbers for
 * sale, and numbers handed to a company. The first two tests provoke late, refused and lost
 * answers and check that what is saved belongs to the right city and isn't stored twice. The third
 * follows the numbers on to an agent of the receiving company, who must find them in his own list.
 */
import { enter, openScreen, prepareSignIn, skipIntro } from './steps';
import { callsOf, control, expect, labelled, noAnswer, shown, tap, test, type } from './walk';

const platform = { company: 'SZ_000', employee: 'admin' };

test('the prices of one city are never saved as another’s', async ({ page, sandbox }) => {
  await enter(page, platform);
  await page.getByRole('tab', { name: '我的' }).click();
  await tap(page, '个人版设置');
  await expect(shown(page, /资源：15币\/条；预约：20币\/条；400：12币\/条；/)).toBeVisible();
  await tap(page, '个人版资源价格设置');
  await expect(shown(page, '15.5%')).toBeVisible();

  // Four seconds leave enough time to see the page between two cities, when the new name is chosen
  // but its prices aren't known.
  sandbox.order('getResourceConfig', { delay: 4000 });
  await labelled(page, '选择城市').click();
  await tap(page, '常州');
  await tap(page, '确定');
  await expect(shown(page, '恢复默认')).toBeVisible();
  // The percentage of the former city must not stand under the new one while its own is on the
  // way.
  await expect(shown(page, '—%')).toBeVisible();
  // Editing is closed until the prices have arrived, as the form would otherwise start from those
  // of another city. The next line waits for the late answer.
  await expect(labelled(page, '编辑其他')).toBeDisabled();
  await expect(labelled(page, '编辑其他')).toBeEnabled();
  await labelled(page, '编辑其他').click();
  await expect(shown(page, '常州其他设置')).toBeVisible();
  await labelled(page, '抽成比例(%)').fill('101');
  await tap(page, '保存');
  // A share above 100 percent and an empty amount are reported together, and nothing is sent.
  await expect(shown(page, '抽成比例填写错误、查号金额不得为空')).toBeVisible();
  await labelled(page, '抽成比例(%)').fill('12.5');
  // Zero is a valid amount and not the same as an empty field.
  await labelled(page, '不满足条件查号金额(币/条)').fill('0');
  await tap(page, '保存');
  await expect(shown(page, '12.5%')).toBeVisible();
  // The exact comparison proves that the faulty attempt made no call. The typed 12.5 percent goes
  // out as the fraction 0.125, the amount as text.
  expect(callsOf(sandbox, 'setResourceConfig')).toEqual([
    { cityCode: '320400', proportional: 0.125, searchConditions: '0' },
  ]);
  await tap(page, '恢复默认');
  await expect(shown(page, '15.5%')).toBeVisible();
});

test('offers are edited for one city, and given to several at once', async ({ page, sandbox }) => {
  await enter(page, platform);
  await openScreen(page, 'SetResourcePrice');
  await labelled(page, '编辑无锡').click();
  await labelled(page, '现价').fill('1440');
  // The discount follows the typed price before anything is saved.
  await expect(shown(page, '享8折优惠')).toBeVisible();
  sandbox.order('resourceConfigSet', { code: 50000, message: '系统繁忙' });
  await tap(page, '保存');
  await expect(shown(page, /系统繁忙/)).toBeVisible();
  await tap(page, '保存');
  await expect(shown(page, '1440元')).toBeVisible();

  // The price is stored though the answer is lost; then the old one is put back.
  await labelled(page, '编辑无锡').click();
  await labelled(page, '现价').fill('1300');
  sandbox.order('resourceConfigSet', { lost: true });
  await tap(page, '保存');
  await expect(shown(page, '没有收到结果，可能已经成功，请核对后再重试')).toBeVisible();
  // The form still stems from a page that showed 1440, so this equals the price it was opened
  // with. It has to be sent all the same, because 1300 may be stored by now.
  await labelled(page, '现价').fill('1440');
  await tap(page, '保存');
  await expect(shown(page, '1440元')).toBeVisible();
  // The refused 1440, the accepted one, the lost 1300 and the 1440 that replaces it make four.
  expect(callsOf(sandbox, 'resourceConfigSet')).toHaveLength(4);

  // A new offer is stored without an answer, and corrected then.
  await labelled(page, '编辑无锡').click();
  await tap(page, '追加');
  for (const [field, amount] of Object.entries({ 资源数量: '500', 现价: '3000', 原价: '9000' }))
    await labelled(page, field).fill(amount);
  sandbox.order('resourceConfigSet', { lost: true });
  await tap(page, '保存');
  await expect(shown(page, noAnswer)).toBeVisible();
  await labelled(page, '现价').fill('8000');
  await tap(page, '保存');
  await expect(shown(page, '8000元')).toBeVisible();
  // The correction replaces the offer whose answer was lost, instead of adding a second one beside
  // it.
  await expect(control(page, '3000元')).toBeHidden();

  await labelled(page, '新增配置').click();
  for (const city of ['常州', '长春']) {
    await labelled(page, '适用城市').click();
    await tap(page, city);
    // It counts at once, however late its name comes.
    sandbox.order('translateCode', { delay: 10_000 });
    await tap(page, '确定');
    // The dialog has to be gone before the next city is picked, or the tap could land in the one
    // that is closing.
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
  await labelled(page, '资源数量').fill('15');
  await labelled(page, '现价').fill('900');
  await labelled(page, '原价').fill('1000');
  await tap(page, '保存');
  // A single save creates the offer for both cities, even though their names were still on the way
  // when they were chosen.
  await expect(labelled(page, '编辑常州')).toBeVisible();
  await expect(labelled(page, '编辑长春')).toBeVisible();
});

test('numbers are pasted, covered and handed to a company for a house', async ({ page, browser, context }) => {
  // The page may only read and write the clipboard with these permissions, which the pasting below
  // needs.
  await context.grantPermissions(['clipboard-read', 'clipboard-write', 'geolocation']);
  await enter(page, platform);
  await openScreen(page, 'AddResource');
  await labelled(page, '选择房源').click();
  await shown(page, '元/㎡').click();
  await tap(page, '确定');
  await expect(shown(page, '更换房源')).toBeVisible();
  await tap(page, '下发公司');
  await tap(page, '无锡栖岸房产经纪有限公司');
  await tap(page, '确定');

  await labelled(page, '新增下发号码').click();
  // The first three digits and the last four are typed without a gap: 139 and 5678.
  await labelled(page, '号码前三位和后四位').fill('1395678');
  await expect(shown(page, '前三后四新增1个号码')).toBeVisible();
  await tap(page, '批量新增');
  // Three entries, parted by a blank and a line break. The middle one has only three digits and
  // doesn't count, which leaves two.
  await page.evaluate(() => navigator.clipboard.writeText('13912345678 138********\n13900001111'));
  await tap(page, '点击我快速粘贴哦');
  await expect(shown(page, '前三后四新增1个号码；批量新增2个号码')).toBeVisible();
  await tap(page, '添加');
  // One typed and two pasted numbers become two, since 13912345678 has the same first three and
  // last four digits as the typed one.
  await expect(shown(page, '已添加2个号码')).toBeVisible();
  await tap(page, '确认下发');
  await expect(shown(page, '操作成功')).toBeVisible();

  // A page made by the browser itself has a context of its own, so the agent signs in without
  // disturbing the platform's session.
  const agent = await browser.newPage();
  await prepareSignIn(agent, { employee: '100204' });
  await tap(agent, '登录');
  await tap(agent, '无锡栖岸房产经纪有限公司');
  await tap(agent, '确认登录');
  await skipIntro(agent);
  await tap(agent, '聚宝盆');
  for (const one of ['实号', '虚号', '确定']) await tap(agent, one);
  await expect(control(agent, '确定')).toBeHidden();
  // Each number must be found exactly once, with its middle covered.
  for (const phone of ['139****5678', '139****1111']) {
    await type(agent, '请输入搜索内容', phone);
    await agent.keyboard.press('Enter');
    await expect(shown(agent, '已为您找到1条客户')).toBeVisible();
    await expect(shown(agent, phone)).toBeVisible();
  }
});
