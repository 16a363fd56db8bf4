import { addCustomer } from './customers';
import { enter } from './steps';
import { expect, goBack, shown, tap, test } from './walk';

test('a long list stays where it was while one of its customers is looked at', async ({ page, sandbox }) => {
  addCustomer(sandbox.firm, '沈清和');
  for (let i = 1; i <= 40; i++) addCustomer(sandbox.firm, `后来的${i}`);
  await enter(page);
  await tap(page, '客户');
  await expect(shown(page, '后来的40')).toBeVisible();

  const row = shown(page, '沈清和');
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(row).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [50] });
  await row.click();
  await expect(shown(page, '客户信息')).toBeVisible();
  await goBack(page);
  await expect(row).toBeInViewport();
});
