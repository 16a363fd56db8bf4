import { enter, openScreen } from './steps';
import { control, expect, shown, tap, test } from './walk';

test('the figures follow the chosen time and employee, and lead to the customers behind them', async ({ page }) => {
  await enter(page, { employee: 'admin' });
  await openScreen(page, 'Report', undefined);
  const calls = page.getByText('通话总数').first().locator('..');
  await expect(calls).toContainText(/[1-9]/);
  const today = await calls.innerText();

  await tap(page, '今日');
  await page.getByText('近7日').click();
  await tap(page, '确定');
  await expect(shown(page, '近7日')).toBeVisible();
  await expect(calls).not.toHaveText(today);

  const week = await calls.innerText();
  await page.getByLabel('只看自己').click();
  await expect(calls).not.toHaveText(week);
  await page.getByLabel('只看自己').click();
  await expect(calls).toHaveText(week);

  await page.getByText('已查号经纪人数').click();
  await page.getByText('查号次数').first().click();
  await page.getByText('所属客户：').first().click();
  await expect(shown(page, '客户详情')).toBeVisible();
  await expect(page.getByText('查号次数')).toHaveCount(0);
});
