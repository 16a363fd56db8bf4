/*
 * Checks when the position is sent along and when the user is asked for the right to it. The clock
 * is installed before the app is opened, so that minutes and days can be skipped and its timers
 * follow.
 */
import { enter, fillAccount, prepareSignIn, skipIntro } from './steps';
import { callsOf, expect, shown, tap, test } from './walk';

test('a signed-in employee’s position is reported every five minutes', async ({ page, sandbox }) => {
  const positions = () =>
    sandbox.requests
      .filter(({ name }) => name === 'postLocation')
      .map(({ headers }) => JSON.parse(decodeURIComponent(headers.position ?? 'null')));
  await page.clock.install();
  await enter(page);
  await expect.poll(positions).toEqual([expect.objectContaining({ latitude: 31.2989, city: '苏州市' })]);
  await page.clock.fastForward('05:00');
  await expect.poll(positions).toHaveLength(2);
});

test.describe('without the right to the position', () => {
  test.use({ permissions: [] });

  test('a sign-in asks for it once in two days and goes on without', async ({ page, context, sandbox }) => {
    await page.clock.install();
    await prepareSignIn(page, { password: 'wrong' });
    await tap(page, '登录');
    const question = shown(page, '开启定位');
    await expect(question).toBeVisible();
    // The question comes before the sign-in is sent, so nothing has been asked of the backend yet.
    expect(callsOf(sandbox, 'login')).toEqual([]);
    await tap(page, '取消');
    await expect(question).toBeHidden();
    await tap(page, '登录');
    await expect(shown(page, '员工账号或密码错误')).toBeVisible();

    // One second past the two days, so the question is due again.
    await page.clock.fastForward('48:00:01');
    await fillAccount(page);
    await tap(page, '登录');
    await expect(question).toBeVisible();
    await context.grantPermissions(['geolocation']);
    await tap(page, '去开启');
    await expect(shown(page, '授权成功，请重试')).toBeVisible();
    await expect(shown(page, '苏州市')).toBeVisible();
    await tap(page, '登录');
    await skipIntro(page);
    // The first sign-in was sent after the refusal and carries empty strings, the second after the
    // grant and carries the real position.
    const [blind, placed] = callsOf(sandbox, 'login');
    expect(blind).toMatchObject({ loginDevice: { longitude: '', address: '' } });
    expect(placed).toMatchObject({ loginDevice: { longitude: 120.5853 } });
  });
});
