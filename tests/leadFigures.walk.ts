/*
 * Follows the figures about leads from the city down to an area, and then by source. `chooseWeek`
 * widens the period first in both views, and the newest `getCornucopiaList` request shows which
 * place and kind of number were asked for.
 */
import type { Page } from '@playwright/test';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, goBack, shown, tap, test } from './walk';

/** Just after midnight there may be no leads of today yet. */
async function chooseWeek(page: Page) {
  for (const one of ['今日', '近7日', '确定']) await tap(page, one);
  // The choice has to be closed before the figures are tapped, and the button then bears the new
  // period.
  await expect(control(page, '确定')).toBeHidden();
  await expect(control(page, '近7日')).toBeVisible();
}

test('leads are counted by place, and customers by the way they came', async ({ page, sandbox }) => {
  await enter(page, { company: 'SZ_000', employee: 'admin' });
  await openScreen(page, 'MainService', { screen: 'Cornucopia' });
  await tap(page, '数量');
  await chooseWeek(page);
  await expect(shown(page, /^不限\(\d+\)$/)).toBeVisible();
  await expect(shown(page, /^无锡\(\d+\)$/)).toBeVisible();
  await shown(page, /^姑苏区\(\d+\)$/).click();
  await expect(control(page, '商圈')).toBeVisible();
  const newest = () => callsOf(sandbox, 'getCornucopiaList').at(-1);
  // Tapping the area narrows the request to its code, 320508, and has the leads grouped by house.
  await expect
    .poll(newest)
    .toMatchObject({ aggsField: 'houseNo', areaCode: '320508', aggsKeyType: '1-2|2-0|4-0', trueFlag: '1' });
  // This account belongs to the platform, and its request isn't narrowed to a company.
  expect(newest()).not.toHaveProperty('companyId');

  // Another kind of number starts again with the city, although the answer is late.
  sandbox.order('getCornucopiaList', { delay: 1000 });
  for (const one of ['实号', '虚号', '确定']) await tap(page, one);
  await expect(control(page, '商圈')).toBeHidden();
  await expect(shown(page, /^不限\(\d+\)$/)).toBeVisible();
  // The area is gone and the city is back. The flag is the text '1' for the first kind and the
  // number 0 for the other, and the comparison tells these types apart.
  await expect.poll(newest).toMatchObject({ cityCode: '320500', trueFlag: 0 });

  await goBack(page);
  await tap(page, '来源');
  await chooseWeek(page);
  await expect(page.getByLabel(/^M站[1-9]/)).toBeVisible();
});
