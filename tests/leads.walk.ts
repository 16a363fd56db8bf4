/*
 * Follows leads as an agent buys, unlocks and links them, including the purchase of coins when the
 * balance is too low. `findLead` brings a single lead into the list, and the tests then compare
 * the page with the recorded calls and with the account in the sandbox. The rule throughout is
 * that a double click, a lost answer or a change of screen may neither cost twice nor leave the
 * agent with an outdated offer.
 */
import type { Page } from '@playwright/test';
import { suzhou } from '../sandbox/areas/organization/companies';
import { accountOf } from '../sandbox/areas/resource/coins';
import { leads } from '../sandbox/areas/resource/leads';
import type { Sandbox } from '../sandbox/server';
import { enter } from './steps';
import { callsOf, control, expect, goBack, labelled, noAnswer, shown, tap, test, type } from './walk';

/** Finds a lead by its phone number. */
async function findLead(page: Page, { firm }: Sandbox, name: string) {
  // Takes the phone number from the sandbox's own data, of the first lead whose name contains the
  // given part. The count of 1 expected below requires that no other lead matches this number.
  const { phone = '' } = leads(firm).find((one) => one.name.includes(name))?.item.detail ?? {};
  await type(page, '请输入搜索内容', phone);
  await page.keyboard.press('Enter');
  await expect(shown(page, '已为您找到1条客户')).toBeVisible();
  await expect(shown(page, phone)).toBeVisible();
}

test('a lead is paid for once, with coins that its agent may buy first, and then offered to nobody', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await tap(page, '聚宝盆');
  await findLead(page, sandbox, '精密机械科技');
  await tap(page, '转房源');
  await expect(shown(page, '您当前余额不足')).toBeVisible();
  await tap(page, '充值余额');
  await labelled(page, '充值金额').fill('5000');
  await tap(page, '充值5000，确认并支付');
  await tap(page, '支付');
  await tap(page, '恭喜您支付成功~');
  // The transfer has to be started again after the payment; the coins alone don't complete it.
  await tap(page, '转房源');
  await tap(page, '确认转客户');
  await expect(shown(page, '恭喜您转房源成功')).toBeVisible();
  await page.keyboard.press('Escape');

  await findLead(page, sandbox, '陆先生');
  await expect(shown(page, '资源')).toBeVisible();
  await tap(page, '转客户');
  await expect(shown(page, '您正在购买【资源】操作')).toBeVisible();
  // The late answer leaves time for the second click to do harm. If it sent another call, the list
  // of payments below would be longer.
  sandbox.order('transferCustomer', { delay: 300 });
  await control(page, '确认转客户').dblclick();
  await expect(shown(page, '恭喜您转客源成功')).toBeVisible();
  await expect
    .poll(() => callsOf(sandbox, 'transferCustomer').map(({ personalPay }) => personalPay))
    .toEqual([undefined, 1]);
  await page.keyboard.press('Escape');
  await expect(control(page, '转客户')).toBeHidden();
  // Opening the list and searching twice account for three loads, so the bought lead lost its
  // button without another one.
  expect(callsOf(sandbox, 'getCornucopiaList')).toHaveLength(3);

  // After a lost answer the list finds out what has become of the lead.
  await findLead(page, sandbox, '韩先生');
  await tap(page, '转客户');
  await expect(shown(page, '您正在购买【资源】操作')).toBeVisible();
  sandbox.order('transferCustomer', { lost: true });
  await tap(page, '确认转客户');
  await expect(shown(page, '转客源结果未知')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(control(page, '转客户')).toBeHidden();
});

test('a visitor is unlocked with new coins, and turns out to be a customer', async ({ page, sandbox }) => {
  const account = accountOf(suzhou, sandbox.firm);
  // Set before the page opens. 2500 is too little for the 3000 demanded, 1000 more makes 3500, and
  // the unlocking takes 5, hence the 3495 below.
  account.companyBalance = 2500;
  await enter(page);
  await tap(page, '聚宝盆');
  await tap(page, '实号');
  await tap(page, '虚号');
  await tap(page, '确定');
  await findLead(page, sandbox, '秦女士');
  // This visitor can't be unlocked yet: the remaining time is shown in place of the button.
  await expect(shown(page, '距离转客户还剩：')).toBeVisible();
  await expect(control(page, '疑似号码')).toBeHidden();

  await findLead(page, sandbox, '严先生');
  await tap(page, '疑似号码');
  await expect(shown(page, 'Tesmora币不足3000元')).toBeVisible();
  await tap(page, '去充值');
  await tap(page, '充值1000，确认并支付');
  // A cancelled payment leaves the purchase open, so that the same amount can be paid in a second
  // attempt.
  await tap(page, '取消');
  await expect(shown(page, '支付失败')).toBeVisible();
  await tap(page, '充值1000，确认并支付');
  await tap(page, '支付');
  await tap(page, '恭喜您支付成功~');
  await expect(shown(page, '充值Tesmora币')).toBeHidden();

  // Remembered after the search, to show at the end that neither unlocking nor linking loaded the
  // list again.
  const loaded = callsOf(sandbox, 'getCornucopiaList').length;
  // After a lost answer the agent asks again, and pays nothing for it.
  sandbox.order('unlockResource', { lost: true });
  await tap(page, '疑似号码');
  // The balance in the sandbox falls although the page receives no answer, so the purchase did
  // take place.
  await expect.poll(() => account.companyBalance).toBe(3495);
  await expect(shown(page, noAnswer)).toBeVisible();
  await tap(page, '疑似号码');
  await expect(shown(page, '四不准原则弹窗')).toBeVisible();
  // Refusing the principles closes the dialog, but the number stays paid for and isn't offered
  // again.
  await tap(page, '拒绝');
  await expect(shown(page, '四不准原则弹窗')).toBeHidden();
  await expect(control(page, '疑似号码')).toBeHidden();
  // The refused one, and the paid one.
  expect(callsOf(sandbox, 'unlockResource')).toHaveLength(2);

  await tap(page, '资源');
  await tap(page, '确定');
  await shown(page, /疑似客户\(/).click();
  await labelled(page, '选择第1个客户').click();
  await tap(page, '关联客户');
  await expect(shown(page, '客户信息')).toBeVisible();
  await goBack(page);
  await expect(shown(page, '资源详情')).toBeVisible();
  await goBack(page);
  await expect(shown(page, '已为您找到1条客户')).toBeVisible();
  await expect(control(page, '关联客户')).toBeHidden();
  expect(callsOf(sandbox, 'getCornucopiaList')).toHaveLength(loaded);
  // Still the same balance: asking again after the lost answer was free.
  expect(account.companyBalance).toBe(3495);
});

test('an agent who has gone on to another list learns that a number was paid for', async ({ page, sandbox }) => {
  await enter(page);
  await tap(page, '聚宝盆');
  for (const one of ['实号', '虚号', '确定']) await tap(page, one);
  await findLead(page, sandbox, '严先生');
  // The answer takes a second, long enough to leave for 客户 before it arrives.
  sandbox.order('unlockResource', { delay: 1000 });
  await tap(page, '疑似号码');
  await tap(page, '客户');
  // The message appears on the screen the agent has moved to, since the list he paid from is no
  // longer in view.
  await expect(shown(page, /^疑似号码已购买/)).toBeVisible();
  await tap(page, '聚宝盆');
  await expect(control(page, '关联客户')).toBeVisible();
  // The dialog that normally follows the unlocking must not pop up belatedly on his return.
  await expect(shown(page, '四不准原则弹窗')).toBeHidden();
});
