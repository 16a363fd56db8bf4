/*
 * Takes the right to the position away and checks that a gate covers the app until it is granted,
 * that going back doesn't get round it, and that signing out does lift it.
 */
import { prepareSignIn, skipIntro } from './steps';
import { callsOf, expect, shown, tap, test } from './walk';

test.use({ permissions: [] });

test('nobody works without the position until it is granted', async ({ page, context, sandbox }) => {
  await prepareSignIn(page);
  await tap(page, '登录');
  await tap(page, '取消');
  await tap(page, '登录');
  await skipIntro(page);

  const gate = shown(page, '为了确保系统正常使用，');
  await expect(gate).toBeVisible();
  // Going back must leave the gate standing.
  await page.goBack();
  await expect(gate).toBeVisible();
  await shown(page, '去授权').click();
  await tap(page, '知道了');
  await tap(page, '退出登录');
  await expect(shown(page, '微信登录/注册')).toBeVisible();
  await expect(gate).toBeHidden();

  await tap(page, '账号登录');
  await tap(page, '林晓雯');
  await skipIntro(page);
  await expect(gate).toBeVisible();
  // Nothing is reported before the grant, and exactly one position after it.
  expect(callsOf(sandbox, 'postLocation')).toEqual([]);
  await context.grantPermissions(['geolocation']);
  await shown(page, '去授权').click();
  await expect(gate).toBeHidden();
  await expect.poll(() => callsOf(sandbox, 'postLocation')).toHaveLength(1);
  await tap(page, '我的');
  await expect(shown(page, '退出登录')).toBeVisible();
});
