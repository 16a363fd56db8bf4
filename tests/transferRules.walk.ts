/*
 * Checks how rules for automatic transfers survive refused saves, lost answers, a colleague's
 * changes and a user who leaves too early. Both walks count the switches in the list of rules,
 * which shows whether a save made one rule, two or none. The first also changes the stored
 * configuration behind the page's back to see what an edit does with it.
 */
import { suzhou } from '../sandbox/areas/organization/companies';
import { companyConfigs } from '../sandbox/areas/organization/companyOperations';
import { enter, openScreen } from './steps';
import { control, expect, goBack, labelled, noAnswer, shown, tap, test } from './walk';

test('a rule outlasts a refused save and is made once, and an edit switches nothing on that a colleague has switched off', async ({
  page,
  sandbox,
}) => {
  const days = () => labelled(page, '超出天数');
  const running = page.getByRole('switch', { name: '启用规则', checked: true });
  await enter(page, { employee: 'admin' });
  await tap(page, '我的');
  await tap(page, '房客源转换');
  await tap(page, '自动转房客源');
  await expect(running).toHaveCount(2);

  await tap(page, '新增');
  await tap(page, '部门');
  await shown(page, /^总部/).click();
  await tap(page, '确定');
  await days().fill('45');
  // This save is refused and stores nothing, so the form must keep its 45 days. The next one is
  // stored but its answer is lost.
  sandbox.order('editCompanyConfig', { code: 50001, message: '系统繁忙' });
  await tap(page, '保存');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await expect(days()).toHaveValue('45');
  sandbox.order('editCompanyConfig', { lost: true });
  await tap(page, '保存');
  await expect(shown(page, noAnswer)).toBeVisible();
  // The rule was stored all the same, and is now changed into one of the other kind.
  await tap(page, '转移类型');
  await tap(page, '客源转状态');
  await tap(page, '确定');
  await tap(page, '状态转移至');
  await tap(page, '确定');
  await tap(page, '保存');
  await expect(shown(page, '[最近更新日期]超过45天')).toBeVisible();
  // Two rules ran at first. Three now, not four, shows that the last save changed the rule stored
  // without an answer instead of adding another.
  await expect(running).toHaveCount(3);

  const config = companyConfigs(sandbox.firm).get(suzhou);
  // The stored JSON text is changed directly, so the open page still takes the rules for running.
  // The replacement depends on the exact spelling of the text, without a space after the colon.
  if (config) config.changeConfig = config.changeConfig?.replaceAll('"close":false', '"close":true');
  await page.getByLabel('编辑规则').first().click();
  await expect(days()).toHaveValue('45');
  await days().fill('46');
  await tap(page, '保存');
  await expect(shown(page, '[最近更新日期]超过46天')).toBeVisible();
  await expect(running).toHaveCount(0);

  await page.getByRole('switch', { name: '启用规则' }).first().click();
  await tap(page, '开启');
  await expect(running).toHaveCount(1);
});

test('whoever leaves while a rule is being saved, and enters it again, is asked before there are two', async ({
  page,
  sandbox,
}) => {
  const rules = page.getByRole('switch', { name: '启用规则' });
  const enterRule = async () => {
    await tap(page, '新增');
    await tap(page, '部门');
    await shown(page, /^总部/).click();
    await tap(page, '确定');
    await labelled(page, '超出天数').fill('45');
    await tap(page, '保存');
  };
  await enter(page, { employee: 'admin' });
  await openScreen(page, 'DataTransferAuto');
  await expect(rules).toHaveCount(3);
  // The delay keeps the save under way while the user goes back, and the lost answer leaves the
  // app unsure whether the rule exists.
  sandbox.order('editCompanyConfig', { lost: true, delay: 1000 });
  await enterRule();
  await goBack(page);
  await enterRule();
  await expect(control(page, '确认再次提交')).toBeVisible();
  await tap(page, '取消');
  await goBack(page);
  // The three rules from the start plus the one from the first save; the cancelled second entry
  // adds nothing.
  await expect(rules).toHaveCount(4);
});
