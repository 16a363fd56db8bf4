/*
 * Calls customers from the keypad and from their pages while answers come late. The first walk
 * types a number, corrects it during the lookup, and follows the call until it is counted; the
 * second leaves a page while its reminders, its call or its contacts are still on the way, and
 * checks that they don't appear over another page. Delays are ordered before the tap that sends
 * the request, and where nothing on the screen marks an arrival, the walk waits for the response
 * itself.
 */
import type { Page } from '@playwright/test';
import { addContact } from '../sandbox/areas/customer/contacts';
import { addCustomer, openCustomer } from './customers';
import { enter } from './steps';
import { control, expect, goBack, labelled, shown, tap, test } from './walk';

async function press(page: Page, keys: string) {
  for (const name of keys) await page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();
}

test('a typed number is called from the page of whoever holds it, unless it was corrected meanwhile', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await page.getByRole('tab', { name: '拨号' }).click();
  await labelled(page, '拨打').click();
  await expect(shown(page, '请输入号码')).toBeVisible();
  // The digits begin with 2, which no Chinese mobile number does, so the length is right on the
  // display but the call is refused.
  await press(page, '238051200019');
  await expect(shown(page, '238 0512 0001')).toBeVisible();
  await labelled(page, '拨打').click();
  await expect(shown(page, '请输入合法的号码')).toBeVisible();

  await labelled(page, '清空').click();
  await press(page, '13805120001');
  sandbox.order('dialingCall', { delay: 800 });
  const late = page.waitForResponse('**/getOrAddMyCustomerByPhone');
  await labelled(page, '拨打').click();
  // The lookup of 13805120001 is held for 800 ms, and its last digit goes meanwhile. If the answer
  // still led to a customer's page, the 2 couldn't be pressed; as it is, the display becomes 138
  // 0512 0002.
  await labelled(page, '删除').click();
  await late;
  await press(page, '2');
  await expect(shown(page, '138 0512 0002')).toBeVisible();

  await labelled(page, '拨打').click();
  await expect(shown(page, '联系人信息')).toBeVisible();
  await tap(page, '无小号拨打');
  await expect(shown(page, '拨号：')).toBeVisible();
  // The dialler covers the app, until the call is over.
  await page.evaluate(() => {
    // The browser's own visibilityState can't be assigned, so a property on the document itself
    // hides it. It is configurable because the second round defines it again.
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await expect(shown(page, '今日通话(次)').locator('../..')).toContainText('1/1');
  const inTime = shown(page, '3min').locator('..').getByText('1');
  await expect(inTime).toHaveCSS('background-color', 'rgb(0, 144, 255)');
});

test('what an answer leads to comes over no other customer, nor on the way back', async ({ page, sandbox }) => {
  const [first, second] = ['沈清和', '陆明远'];
  const standbyTelephone = '13805120002';
  for (const [name, other] of [[first, { standbyTelephone }], [second]] as const)
    addContact(addCustomer(sandbox.firm, name), { name, phone: '13805120001', ...other }, sandbox.firm);
  await enter(page);
  await openCustomer(page, first);
  sandbox.order('remindList', { delay: 1500 });
  const reminders = page.waitForResponse('**/userRemind/pageList');
  await tap(page, '协同提醒');
  await goBack(page);
  await tap(page, second);
  await reminders;

  await tap(page, '一键拨号');
  sandbox.order('callBind', { delay: 1500 });
  await tap(page, '无小号拨打');
  await goBack(page);
  await tap(page, first);
  await expect(shown(page, '您已离开该页面，电话未拨出')).toBeVisible();
  await expect(shown(page, /^拨号：/)).toBeHidden();

  sandbox.order('customerContactList', { delay: 1500 });
  const contacts = page.waitForResponse('**/listByMyCustomerNo');
  await tap(page, '一键拨号');
  await tap(page, '跟进');
  await contacts;
  await goBack(page);
  await expect(control(page, '协同提醒')).toBeVisible();
  // The contacts have arrived by now, so a choice of numbers that opened late would show here. The
  // next tap proves that the button still opens it when asked.
  await expect(shown(page, '选择号码')).toBeHidden();
  await tap(page, '一键拨号');
  await expect(shown(page, '选择号码')).toBeVisible();
  await tap(page, '一键拨号');
  await tap(page, '无小号拨打');
  await expect(shown(page, /^拨号：/)).toBeVisible();
});
