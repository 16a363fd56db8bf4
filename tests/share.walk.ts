/*
 * Shares a house from the list, as a WeChat card and as a copied link, and checks that both name
 * the signed-in employee as the sender. The first request for the details gets no answer, so
 * sharing has to refuse, load them again and then work. The house is identified from the call that
 * the sandbox received, not from the screen.
 */
import { newHouses } from '../sandbox/areas/newHouse/newHouses';
import { employeeId } from '../sandbox/areas/organization/employees';
import { decrypt } from '../sandbox/keys';
import { enter } from './steps';
import { callsOf, expect, noAnswer, shown, tap, test } from './walk';

/**
 * The sender travels encrypted in the eid parameter, which runs up to the next blank. Card and
 * link are both read this way.
 */
const senderOf = (text = '') => decrypt(text.match(/eid=(\S+)/)?.[1] ?? '');

test('a house is shared in the employee’s name, once its details are there', async ({ page, context, sandbox }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write', 'geolocation']);
  await enter(page);
  await tap(page, '房源');
  sandbox.order('newHouseDetail', { missing: true });
  await page.getByLabel('分享到微信').first().click();
  await expect(shown(page, noAnswer)).toBeVisible();
  // Starts listening before the tap, because the answer may be there before a later wait begins.
  const loaded = page.waitForResponse('**/hbNewHouse/detail');
  await tap(page, '微信');
  await expect(shown(page, '未获取到分享信息，请重试')).toBeVisible();
  // A response counts as arrived with its headers. The next tap needs the details themselves, so
  // this waits for the body too.
  await (await loaded).finished();

  const [asked] = callsOf(sandbox, 'newHouseDetail');
  const house = newHouses(sandbox.firm).find(({ newHouseNo }) => newHouseNo === asked?.newHouseNo);
  await tap(page, '微信');
  const card = page.getByRole('dialog', { name: '微信：发送小程序给朋友' });
  await expect(card).toContainText(`苏州-${house?.residentialQuartersName}`);
  expect(senderOf(await card.getByText('eid=').innerText())).toBe(employeeId(2));
  await tap(page, '发送');

  await tap(page, '复制链接');
  await expect(shown(page, '复制成功')).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());
  // The link leads to the page of this very house, whose path is built from its phonetic name.
  expect(link).toContain(`/p_${house?.phonetic}?eid=`);
  expect(senderOf(link)).toBe(employeeId(2));
});
