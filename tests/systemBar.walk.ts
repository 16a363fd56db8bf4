/*
 * Measures whether buttons stay within reach when the window loses space at its foot, to a phone's
 * system bar or to a keyboard. Both tests compare the lower edge of a button with the end of the
 * free space. They poll, since the layout may still be moving when a screen opens.
 */
import type { Page } from '@playwright/test';
import { agree, enter, fillAccount, openScreen, skipIntro, start } from './steps';
import { control, expect, shown, tap, test } from './walk';

const viewport = { width: 390, height: 844 };
const bar = 48;
test.use({ viewport });

/**
 * Gives the lower edge in pixels from the top. A missing button gives NaN, which fails both
 * comparisons, so the poll goes on until it appears.
 */
const endOf = async (page: Page, label: string) => {
  const place = await control(page, label).boundingBox();
  return place ? place.y + place.height : Number.NaN;
};

test('nothing that is pressed lies under the bar that phones draw at the foot', async ({ page }) => {
  // The inset can't be set through Playwright's own page methods, so this talks to the browser
  // over its debugging protocol, which exists for Chromium alone.
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: bar, bottomMax: bar } });
  // 844 − 48 = 796: a button has to end at this height or above it.
  const free = viewport.height - bar;

  await start(page);
  await expect.poll(() => endOf(page, '账号登录')).toBeLessThanOrEqual(free);
  await tap(page, '账号登录');
  await agree(page);
  await fillAccount(page);
  await tap(page, '登录');
  await skipIntro(page);
  // Together with the next check, the tabs must end above 776 and at 796 at the latest: clear of
  // the bar, but with no second gap on top of it.
  await expect.poll(() => endOf(page, '工作台')).toBeLessThanOrEqual(free);
  // The screen above the tabs adds no free space of its own.
  await expect.poll(() => endOf(page, '工作台')).toBeGreaterThan(free - 20);
  await openScreen(page, 'Recharge');
  await expect.poll(() => endOf(page, '充值1000，确认并支付')).toBeLessThanOrEqual(free);
});

test('a picker gives up its list, not its buttons, for the keyboard of its search box', async ({ page }) => {
  await enter(page);
  await tap(page, '客户');
  await tap(page, '部门-人员');
  await shown(page, /^人员/).click();
  // No keyboard opens here: a window leaves as little above its end.
  const height = 460;
  // Shrinks the window with the picker already open, as a keyboard would. The list has to give way
  // so that the confirming button still ends within the 460 pixels.
  await page.setViewportSize({ ...viewport, height });
  await expect.poll(() => endOf(page, '确定')).toBeLessThanOrEqual(height);
});
