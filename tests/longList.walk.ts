import { addCustomer } from './customers';
import { enter } from './steps';
import { control, expect, goBack, shown, tap, test } from './walk';

test('a long list stays where it was while one of its customers is looked at', async ({ page, sandbox }) => {
  addCustomer(sandbox.firm, '沈清和');
  for (let i = 1; i <= 40; i++) addCustomer(sandbox.firm, `后来的${i}`);
  await enter(page);
  await tap(page, '客户');
  // Row after row: a slow machine draws them later than it scrolls, and would pass the one that is looked for.
  for (let i = 40; i > 0; i--) await control(page, `后来的${i}`).scrollIntoViewIfNeeded();
  const row = shown(page, '沈清和');
  await row.click();
  await expect(shown(page, '客户信息')).toBeVisible();
  await goBack(page);
  await expect(row).toBeInViewport();
});
