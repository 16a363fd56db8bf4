/*
 * Changes what the sandbox publishes and demands, and watches across several reloads when the app
 * offers, installs or ignores new code. The published package is altered in place, so each reload
 * meets the state set just before it.
 */
import { demands } from '../sandbox/areas/app/device';
import { newestPackage } from '../sandbox/partners/update';
import { start } from './steps';
import { expect, shown, tap, test } from './walk';

test('new code is offered when the backend needs it, and only as it was published', async ({ page, sandbox }) => {
  const published = newestPackage(sandbox.firm);
  const offer = shown(page, '当前版本过低');
  demands(sandbox.firm).miniVersion = '1.7.3';
  published.tampered = '// something else';
  // The clock is replaced before the app starts, so that its countdown moves only when the walk
  // advances it.
  await page.clock.install();
  const downloaded = page.waitForResponse('**/partners/update/package');
  await start(page);
  // Without waiting for the package, the missing offer below would prove nothing, as the download
  // might still be running.
  await downloaded;
  await tap(page, '账号登录');
  await expect(shown(page, '忘记密码')).toBeVisible();
  await expect(offer).toBeHidden();

  published.tampered = '';
  await page.reload();
  // Each round sees one label and then advances one second, so the six labels from 5s down to 0s
  // must all appear.
  for (let left = 5; left >= 0; left--) {
    await expect(shown(page, `下次启动更新(${left}s)`)).toBeVisible();
    await page.clock.fastForward(1000);
  }
  await expect(offer).toBeHidden();
  const checked = page.waitForResponse('**/partners/update/check');
  await page.reload();
  expect(await (await checked).json()).toEqual({ upToDate: true });

  // A new id makes the published package differ from the one now installed, so it is offered
  // again.
  published.id = 'package-1.7.4';
  await page.reload();
  await expect(offer).toBeVisible();
  const next = page.waitForResponse('**/partners/update/check');
  await tap(page, '立即更新');
  expect(await (await next).json()).toEqual({ upToDate: true });
});
