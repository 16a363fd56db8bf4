/*
 * Takes over two appointments, one from its card in the list and one from its own page, and checks
 * that neither is offered again. The offers still visible are counted after each step, so the
 * order of the steps and of the returns matters. The calls that the sandbox has recorded show what
 * was really sent.
 */
import type { Page } from '@playwright/test';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, goBack, shown, tap, test, type } from './walk';

// High enough for all appointments of one person.
test.use({ viewport: { width: 390, height: 1900 } });

/**
 * The exact match keeps 确认转客户, the button that confirms, out of the count.
 */
const offers = (page: Page) => page.getByText('转客户', { exact: true }).filter({ visible: true });

async function payAndReturn(page: Page) {
  await tap(page, '确认转客户');
  // Going back before this page is open would leave the wrong screen.
  await expect(shown(page, '客户信息')).toBeVisible();
  await goBack(page);
}

test('an appointment is taken over once, from its card or from its own page', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'MainService', { screen: 'Cornucopia' });
  await type(page, '请输入搜索内容', '樊女士');
  await expect(offers(page)).toHaveCount(6);
  await tap(page, '网站用户');
  await tap(page, '共5条记录');
  await expect(offers(page)).toHaveCount(5);

  await offers(page).first().click();
  await payAndReturn(page);
  await expect(offers(page)).toHaveCount(4);

  await page.getByText('预约用户', { exact: true }).filter({ visible: true }).nth(1).click();
  await tap(page, '转客源');
  await expect(control(page, '确认转客户')).toBeVisible();
  // A lead that was paid for isn't offered again, even if its page can't be reloaded after the payment.
  sandbox.order('getCornucopiaDetail2', { delay: 1 });
  sandbox.order('getCornucopiaDetail2', { missing: true });
  await payAndReturn(page);
  await expect(shown(page, '客源信息')).toBeVisible();
  await expect(control(page, '转客源')).toBeHidden();

  await goBack(page);
  await expect(offers(page)).toHaveCount(3);
  await goBack(page);
  await expect(control(page, '转客源')).toBeVisible();
  await goBack(page);
  // Two leads are gone from both lists: the filtered one went from 5 to 3, and this one from 6 to
  // 4.
  await expect(offers(page)).toHaveCount(4);
  // The set drops repeated numbers, so this proves that two different appointments were taken
  // over, not how many calls were made.
  expect(new Set(callsOf(sandbox, 'transferCustomer').map(({ relatedNo }) => relatedNo)).size).toBe(2);

  // Without an account to ask for, the backend would answer everybody's appointments.
  const asked = callsOf(sandbox, 'getCornucopiaList').length;
  await openScreen(page, 'SubscribeLog', {});
  await expect(shown(page, '暂无数据~')).toBeVisible();
  // The empty list has to come without a request, so the number of calls stays what it was before
  // the screen opened.
  expect(callsOf(sandbox, 'getCornucopiaList')).toHaveLength(asked);
});
