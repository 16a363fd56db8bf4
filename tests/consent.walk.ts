/*
 * Walks a newcomer through the question of consent: both agreements can be read and left again, a
 * refusal sends nothing, and after the start a reload doesn't bring the question back. The second
 * walk uses the iOS settings with no permission granted, where a refusal leads on into the app,
 * and the position is asked for only after the tick.
 */
import { agree, start } from './steps';
import { control, expect, labelled, shown, tap, test } from './walk';

test('nothing is sent before the user consents, who may read first and refuse', async ({ page, sandbox }) => {
  await page.goto('/');
  const question = shown(page, '欢迎来到Tesmora');
  await expect(question).toBeVisible();

  await tap(page, '《服务协议》');
  await expect(shown(page, '一、定义')).toBeVisible();
  await expect(question).toBeHidden();
  await page.getByLabel('返回').click();
  await expect(question).toBeVisible();

  await tap(page, '《隐私政策》');
  await expect(shown(page, '隐私政策全文')).toBeVisible();
  await page.goBack();
  await expect(question).toBeVisible();

  await tap(page, '不同意');
  await tap(page, '知道了');
  // This has to come before start(), which goes on into the app, where requests are to be
  // expected.
  expect(sandbox.requests).toEqual([]);

  await start(page);
  await tap(page, '微信登录/注册');
  await expect(shown(page, '请同意协议')).toBeVisible();
  await page.reload();
  await expect(shown(page, '微信登录/注册')).toBeVisible();
  await expect(question).toBeHidden();
});

test.describe('on an iPhone, which goes on after a refusal', () => {
  test.use({ settings: { APP_SYSTEM: 'ios' }, permissions: [] });

  test('the position is asked for only with the tick', async ({ page }) => {
    await page.goto('/');
    await tap(page, '不同意');
    await tap(page, '账号登录');
    const question = shown(page, '开启定位');
    for (const place of [labelled(page, '所在城市 未知'), control(page, '立即注册')]) {
      await place.click();
      await expect(shown(page, '请同意协议')).toBeVisible();
      // The next round looks for the same message, so this one must be gone first, or it would be
      // taken for the new one.
      await expect(shown(page, '请同意协议')).toBeHidden();
      await expect(question).toBeHidden();
    }
    await agree(page);
    await labelled(page, '所在城市 未知').click();
    await expect(question).toBeVisible();
  });
});
