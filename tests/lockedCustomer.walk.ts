/*
 * Lets two agents work at the same time on one customer: a colleague locks and unlocks, while the
 * other tries to look. `toggle` serves both directions, and the sandbox's customer object shows
 * whether a lock was really stored.
 */
import { addCustomer, openCustomer } from './customers';
import { enter, prepareSignIn, skipIntro } from './steps';
import { callsOf, control, expect, noAnswer, shown, tap, test } from './walk';

test('a customer whom a colleague keeps to himself', async ({ page, browser, sandbox }) => {
  const name = '沈清和';
  const customer = addCustomer(sandbox.firm, name);
  const colleague = await browser.newPage();
  // Both sign in at once, each in a separate session.
  await Promise.all([
    enter(page),
    prepareSignIn(colleague, { employee: '100202' }).then(async () => {
      await tap(colleague, '登录');
      await skipIntro(colleague);
    }),
  ]);
  await openCustomer(colleague, name);
  // The button and its confirmation bear the same word, so it is tapped twice, with the question
  // awaited in between.
  const toggle = async (action: string) => {
    await tap(colleague, action);
    await expect(shown(colleague, `确认将该客户进行${action}？`)).toBeVisible();
    await tap(colleague, action);
  };
  sandbox.order('lockCustomer', { missing: true });
  await toggle('锁定');
  await expect(shown(colleague, noAnswer)).toBeVisible();
  // Without an answer the lock wasn't stored, so it can simply be tried again.
  expect(customer.lockingId).toBeUndefined();
  await toggle('锁定');
  await expect(control(colleague, '解锁')).toBeVisible();

  // Forgets the earlier calls, so that the check for contacts covers this visit alone.
  sandbox.requests.length = 0;
  await openCustomer(page, name);
  await expect(shown(page, '此客户已被陈浩锁定，暂时无法查看')).toBeVisible();
  // The browser's own way back must not uncover the customer either.
  await page.goBack();
  await expect(shown(page, '暂时无法查看')).toBeVisible();
  expect(callsOf(sandbox, 'customerContactList')).toEqual([]);
  await tap(page, '返回');

  await toggle('解锁');
  await expect(control(colleague, '锁定')).toBeVisible();
  await tap(page, name);
  await expect(shown(page, '线索阶段')).toBeVisible();
  await expect(shown(page, '暂时无法查看')).toBeHidden();
  await colleague.close();
});
