/*
 * Drives the app in a browser through payments and balance changes, and compares what the screen
 * says with the calls that the sandbox backend recorded. Answers are prepared with sandbox.order
 * before the tap that triggers the request, while prices and balances are changed straight in the
 * sandbox's records behind an open screen. The amounts build on one another, so the next balance
 * shown tells whether a payment that failed or lost its answer has moved money. Counting the calls
 * then shows that nothing was sent again without consent.
 */
import { suzhou } from '../sandbox/areas/organization/companies';
import { accountOf } from '../sandbox/areas/resource/coins';
import { packageOffers } from '../sandbox/areas/resource/packages';
import { enter, openScreen } from './steps';
import { callsOf, expect, goBack, labelled, shown, tap, test } from './walk';

const admin = { employee: 'admin' };

test('coins are bought once they are paid, and the bills tell it', async ({ page, sandbox }) => {
  await enter(page, admin);
  await page.getByRole('tab', { name: '我的' }).click();
  await tap(page, '充值余额');
  await expect(shown(page, '12,680.50')).toBeVisible();
  await labelled(page, '充值金额').fill('999.99');
  await tap(page, '充值999.99，确认并支付');
  await expect(shown(page, '充值金额不得少于1000')).toBeVisible();
  // 999.99 is just under the minimum of 1000, so the refusal has to come before any payment is
  // requested.
  expect(callsOf(sandbox, 'wechatRecharge')).toEqual([]);

  await tap(page, '￥2000');
  await tap(page, '充值2000，确认并支付');
  await tap(page, '取消');
  await expect(shown(page, '支付失败')).toBeVisible();
  await tap(page, '充值2000，确认并支付');
  await tap(page, '支付');
  await expect(shown(page, '恭喜您支付成功~')).toBeVisible();
  // 12,680.50 + 2,000 = 14,680.50: the cancelled attempt before it has added nothing.
  await expect(shown(page, '14,680.50')).toBeVisible();
  await tap(page, '恭喜您支付成功~');

  await expect(shown(page, '充值Tesmora币')).toBeHidden();
  await expect(shown(page, '14,680.50')).toBeVisible();
  await tap(page, '消费记录');
  await expect(shown(page, '+2,000.00元')).toBeVisible();
  await expect(shown(page, '消费后余额：14680.5元')).toBeVisible();
  await tap(page, '充值记录');
  await expect(shown(page, '充值总金额：12,500.00元')).toBeVisible();
});

/**
 * Expected where a request may have been carried out although its answer was lost; sending the
 * same thing again then needs a confirmation.
 */
const noResult = '没有收到结果，可能已经成功，请核对后再重试';

test('a purchase is made again, after a lost answer or at another price, only if its buyer wants it', async ({
  page,
  sandbox,
}) => {
  await enter(page, admin);
  await openScreen(page, 'BuyResource');
  await tap(page, '立即购买');
  await expect(shown(page, '暂不支持微信支付')).toBeVisible();
  await tap(page, 'Tesmora币支付');
  await tap(page, '50条');
  const offer = packageOffers(sandbox.firm).find(({ price }) => price === 2400);
  // The screen has loaded 2400 by now, so the confirmation can name 2300 only if the price is read
  // again. Without an offer at 2400 the change would land on a throwaway object, and the next
  // expectations would fail.
  Object.assign(offer ?? {}, { price: 2300 });
  await tap(page, '立即购买');
  await expect(shown(page, '确认以【2300】元，购买【50】条资源？')).toBeVisible();
  await expect(shown(page, '￥2300')).toBeVisible();
  sandbox.order('resourcePackageBuy', { lost: true });
  // The price is read once more before it is paid, the balance afterwards.
  sandbox.order('resourcePackageInfo', { delay: 1 });
  // Orders for one operation are used up in turn: the tiny delay takes the first read, which
  // leaves this failure for the second.
  sandbox.order('resourcePackageInfo', { code: 50000, message: '系统繁忙' });
  await tap(page, '购买');
  await expect(shown(page, noResult)).toBeVisible();
  await expect(shown(page, '继续支付')).toBeHidden();
  await expect(shown(page, '50000:系统繁忙')).toBeVisible();
  await tap(page, '立即购买');
  await tap(page, '购买');
  await expect(shown(page, '确认再次提交')).toBeVisible();
  // 12,680.50 − 2,300 = 10,380.50, so the purchase was carried out although its answer never came.
  await expect(shown(page, '余额：10,380.50')).toBeVisible();
  await expect(shown(page, '370')).toBeVisible();
  await tap(page, '取消');
  expect(callsOf(sandbox, 'resourcePackageBuy')).toHaveLength(1);

  await openScreen(page, 'Bill');
  await tap(page, '资源');
  await expect(shown(page, '共7条数据')).toBeVisible();
  await expect(shown(page, '50条')).toBeVisible();

  await goBack(page);
  // A balance of 1 can't cover the price, so this attempt gets a clear refusal instead of no
  // answer.
  accountOf(suzhou, sandbox.firm).companyBalance = 1;
  await tap(page, '立即购买');
  await tap(page, '购买');
  await tap(page, '再次提交');
  await expect(shown(page, '抱歉，支付失败，请重新支付')).toBeVisible();
  accountOf(suzhou, sandbox.firm).companyBalance = 5000;
  // The price rises while the button to go on is already shown. Going on must therefore ask again
  // with 2500 and send nothing yet: the two calls so far are the unanswered one and the refused
  // one.
  Object.assign(offer ?? {}, { price: 2500 });
  await tap(page, '继续支付');
  await expect(shown(page, '确认以【2500】元，购买【50】条资源？')).toBeVisible();
  expect(callsOf(sandbox, 'resourcePackageBuy')).toHaveLength(2);
  await tap(page, '购买');
  // The refused payment doesn't tell whether the one before it, without an answer, was carried out.
  await tap(page, '再次提交');
  await expect(shown(page, /支付成功，快去获客吧！/)).toBeVisible();
});

test('staff of the platform change an account once, whatever the network does', async ({ page, sandbox }) => {
  await enter(page, { company: 'SZ_000', employee: 'admin' });
  const open = () => openScreen(page, 'ChangeBalance', { companyId: suzhou, name: '栖岸房产' });
  await open();
  await expect(shown(page, '12,680.50')).toBeVisible();
  await tap(page, '扣费');
  // Three decimals are refused; 80.5 below is accepted.
  await labelled(page, '扣费金额').fill('12.555');
  await tap(page, '确定');
  await expect(shown(page, '请输入合法的金额')).toBeVisible();
  await labelled(page, '扣费金额').fill('80.5');
  sandbox.order('manualChangeBalance', { lost: true });
  await tap(page, '确定');
  await expect(shown(page, noResult)).toBeVisible();
  // 12,680.50 − 80.50 = 12,600.00: the deduction took effect although its answer was lost.
  await expect(shown(page, '12,600.00')).toBeVisible();

  // The question comes back with the screen.
  await goBack(page);
  await open();
  await tap(page, '扣费');
  await labelled(page, '扣费金额').fill('80.5');
  await tap(page, '确定');
  await expect(shown(page, '确认再次提交')).toBeVisible();
  await tap(page, '取消');
  // Still the first call alone; a second one would have taken 80.50 twice.
  expect(callsOf(sandbox, 'manualChangeBalance')).toHaveLength(1);
});
