/*
 * Checks that a change or deletion made deep inside the app shows on the screens it was reached
 * from. The first test goes from a customer to a wanted project, on to its community, unticks a
 * facility there and looks for it on the way back. The second signs in as the platform's
 * administrator, has a deletion refused once and then carried out, and counts the requests for the
 * deleted project's page.
 */
import { addIntentions } from '../sandbox/areas/customer/intentions';
import { exampleProject } from '../sandbox/areas/house/estates';
import { addCustomer, openCustomer } from './customers';
import { enter } from './steps';
import { callsOf, control, expect, goBack, shown, tap, test } from './walk';

test('a project that a customer wants shows what is changed on the page of its community', async ({
  page,
  sandbox,
}) => {
  // The customer and the wish are put in before the app is entered, so its first load already
  // contains them.
  addIntentions(addCustomer(sandbox.firm, '汤臣'), [exampleProject], sandbox.firm);
  await enter(page);
  await openCustomer(page, '汤臣');
  await shown(page, /^唯亭新著/).click();
  await tap(page, '小区配套设置');
  await expect(control(page, '泳池')).toBeVisible();

  const tab = page.getByRole('tab', { name: '小区信息' });
  // The tab is tapped while the page is still scrolling.
  await tab.evaluate((element: HTMLElement) => {
    // `setTimeout` lets the handlers of the scroll event finish before the click comes.
    const tapSoon = () => setTimeout(() => element.click());
    // Scroll events of inner elements don't bubble up to the window, so the listener needs
    // `capture`. With `once`, later scrolling doesn't tap the tab again.
    window.addEventListener('scroll', tapSoon, { capture: true, once: true });
  });
  // The wheel acts on whatever is under the mouse, so the pointer is first placed inside the part
  // that scrolls. Three pixels are enough to cause the event.
  await control(page, '泳池').hover();
  await page.mouse.wheel(0, 3);
  await expect(tab).toHaveAttribute('aria-selected', 'true');
  // `..` steps up to the parent element, which keeps the search for the button within this
  // section.
  await page.getByText('当前小区信息').locator('..').getByText('查看更多').click();
  await page.getByText('小区设施').locator('..').getByText('编辑').click();
  await page.getByRole('checkbox', { name: '泳池' }).click();
  await tap(page, '确定');
  await goBack(page);
  await expect(shown(page, '当前小区信息')).toBeInViewport();
  await expect(control(page, '泳池')).toBeHidden();
});

test('the platform deletes a project: its list is without it, and its page isn’t asked for again', async ({
  page,
  sandbox,
}) => {
  await enter(page, { company: 'SZ_000', employee: 'admin' });
  await tap(page, '房源');
  await tap(page, '新房');
  await shown(page, /^唯亭新著/).click();
  for (const one of ['更多', '删除楼盘']) await tap(page, one);
  sandbox.order('deleteNewHouse', { code: 50001, message: '系统繁忙' });
  await control(page, '删除').click();
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();

  // The refusal has closed the menu and the question, so the whole way is taken again.
  for (const one of ['更多', '删除楼盘', '删除']) await tap(page, one);
  await expect(shown(page, '操作成功')).toBeVisible();
  await expect(shown(page, /^唯亭新著/)).toBeHidden();
  // The one request is from opening the page. Asking again after the deletion would be for a
  // project that is gone.
  await expect.poll(() => callsOf(sandbox, 'newHouseDetail')).toHaveLength(1);
});
