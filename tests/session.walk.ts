/*
 * Checks what the app keeps between two runs and what it does when that is gone: a sign-in that
 * has ended, a saved record that is damaged, a browser that refuses storage. The tests sign in
 * through the shared steps, then reload the page or change its storage, and judge by the screen
 * that appears next. Scripts that must act before the app does are added first and take effect
 * with the next load.
 */
import { employeeId } from '../sandbox/areas/organization/employees';
import { enter, home, type Offered } from './steps';
import { expect, shown, tap, test } from './walk';

test('a reload keeps the user signed in; an expired sign-in leads back to the start', async ({ page, sandbox }) => {
  await enter(page);
  await page.reload();
  await expect(home(page)).toBeVisible();

  // The last request carries the token of the current sign-in, which is what the sandbox needs to
  // end exactly this session.
  const { authorization } = sandbox.requests.at(-1)?.headers ?? {};
  await tap(page, '我的');
  await tap(page, '退出登录');
  await expect(shown(page, '确认退出登录？')).toBeVisible();
  sandbox.firm.sessions.end(authorization);
  // The walk itself taps nothing after the session has ended. The message pushed to the signed-in
  // employee gives the app its occasion to notice.
  sandbox.push(employeeId(2), { type: 12, title: '系统通知' });
  await expect(shown(page, '您的登录已失效，请重新登录')).toBeVisible();
  await expect(shown(page, '微信登录/注册')).toBeVisible();
  // The question was open when the sign-in ended and must not stay above the start screen.
  await expect(shown(page, '确认退出登录？')).toBeHidden();
  // A second reload shows that the ended sign-in has also left the saved state.
  await page.reload();
  await expect(shown(page, '微信登录/注册')).toBeVisible();
  await tap(page, '账号登录');
  await tap(page, '林晓雯');
  await expect(shown(page, '跳过')).toBeVisible();
});

test('a tap at the moment the app appears leads there', async ({ page }) => {
  await enter(page);
  await page.addInitScript(() => {
    const watch = new MutationObserver(() => {
      if (!document.querySelector('[role=tablist]')) return;
      // Stops watching before the screen opens, because opening it changes the document and would
      // call this function again.
      watch.disconnect();
      (globalThis as unknown as Offered).openScreen('SystemSetting');
    });
    // The script runs before the page has a body, so it watches the document itself.
    watch.observe(document, { childList: true, subtree: true });
  });
  await page.reload();
  await expect(shown(page, '账号与安全')).toBeVisible();
});

test('a damaged record of the last run costs what it held and no more', async ({ page }) => {
  await enter(page);
  // Starts the app anew with a changed record. The callback gets the parsed state and returns the
  // text to store, which needn't be valid JSON.
  const restartWith = async (spoil: (saved: Record<string, object>) => unknown) => {
    // Leaves the app first, which would save its own state over the spoilt one.
    await page.goto('/settings.js');
    const saved = await page.evaluate(() => localStorage.getItem('tesmora') ?? '');
    await page.evaluate((text) => localStorage.setItem('tesmora', text), String(spoil(JSON.parse(saved))));
    await page.goto('/');
  };

  // Four entries have the wrong type or are unknown, but the sign-in is intact, so the user still
  // lands on the start of work.
  await restartWith((saved) => JSON.stringify({ ...saved, authInfo: null, currentCity: 5, filterInfo: 'x', old: {} }));
  await expect(home(page)).toBeVisible();
  // Without the user's data the sign-in is lost. The welcome stays away, so the consent given
  // earlier has survived.
  await restartWith((saved) => JSON.stringify({ ...saved, loginInfo: { ...saved.loginInfo, userInfo: null } }));
  await expect(shown(page, '微信登录/注册')).toBeVisible();
  await expect(shown(page, '欢迎来到Tesmora')).toBeHidden();
  // JSON cut off in the middle can't be parsed at all. Nothing is left to keep, and the app asks
  // for consent as on a first run.
  await restartWith((saved) => JSON.stringify(saved).slice(0, 500));
  await tap(page, '同意');
  await expect(shown(page, '微信登录/注册')).toBeVisible();
});

test('a user who blocks site data can work as long as the page is open', async ({ page }) => {
  await page.addInitScript(() => {
    // Reading the property itself throws, as in a browser that blocks site data. Even a check
    // whether localStorage exists fails unless it is caught.
    const get = () => {
      throw new DOMException('blocked', 'SecurityError');
    };
    for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(globalThis, name, { get });
  });
  await enter(page);
});
