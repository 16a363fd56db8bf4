import type { Page } from '@playwright/test';
import { leads } from '../sandbox/areas/resource/leads';
import type { Sandbox } from '../sandbox/server';
import { enter } from './steps';
import { callsOf, control, expect, shown, tap, test, type } from './walk';

/** Finds a lead by its phone number. */
async function findLead(page: Page, { firm }: Sandbox, name: string) {
  const { phone = '' } = leads(firm).find((one) => one.name.includes(name))?.item.detail ?? {};
  await type(page, '请输入搜索内容', phone);
  await page.keyboard.press('Enter');
  await expect(shown(page, '已为您找到1条客户')).toBeVisible();
  await expect(control(page, phone)).toBeVisible();
}

test('a lead is paid for once, by who has the coins, and then offered to nobody', async ({ page, sandbox }) => {
  await enter(page);
  await tap(page, '聚宝盆');
  await findLead(page, sandbox, '精密机械科技');
  await tap(page, '转客户');
  await expect(shown(page, '您当前余额不足')).toBeVisible();
  await tap(page, '我再看看');
  await expect(shown(page, '您当前余额不足')).toBeHidden();

  await findLead(page, sandbox, '陆先生');
  await expect(shown(page, '资源')).toBeVisible();
  await tap(page, '转客户');
  await expect(shown(page, '您正在购买【资源】操作')).toBeVisible();
  sandbox.order('transferCustomer', { delay: 300 });
  await control(page, '确认转客户').dblclick();
  await expect(shown(page, '恭喜您转客源成功')).toBeVisible();
  await expect
    .poll(() => callsOf(sandbox, 'transferCustomer').map(({ personalPay }) => personalPay))
    .toEqual([undefined, undefined, 1]);
  await page.keyboard.press('Escape');
  await expect(control(page, '转客户')).toBeHidden();
  expect(callsOf(sandbox, 'getCornucopiaList')).toHaveLength(3);
});
