import { agree, fillAccount, openScreen, skipIntro, start } from './steps';
import { control, expect, tap, test } from './walk';

const viewport = { width: 390, height: 844 };
const bar = 48;
test.use({ viewport });

test('nothing that is pressed lies under the bar that phones draw at the foot', async ({ page }) => {
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: bar, bottomMax: bar } });
  const endOf = async (label: string) => {
    const place = await control(page, label).boundingBox();
    return place ? place.y + place.height : Number.NaN;
  };
  const free = viewport.height - bar;

  await start(page);
  await expect.poll(() => endOf('账号登录')).toBeLessThanOrEqual(free);
  await tap(page, '账号登录');
  await agree(page);
  await fillAccount(page);
  await tap(page, '登录');
  await skipIntro(page);
  await expect.poll(() => endOf('工作台')).toBeLessThanOrEqual(free);
  // The screen above the tabs adds no free space of its own.
  await expect.poll(() => endOf('工作台')).toBeGreaterThan(free - 20);
  await openScreen(page, 'Recharge');
  await expect.poll(() => endOf('充值1000，确认并支付')).toBeLessThanOrEqual(free);
});
