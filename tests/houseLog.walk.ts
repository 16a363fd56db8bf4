/*
 * Opens the log of a community and then that of a single flat, and checks whose names appear and
 * which call is made.
 */
import { exampleCommunity, exampleFlat } from '../sandbox/areas/house/estates';
import { enter, openScreen } from './steps';
import { callsOf, expect, shown, test } from './walk';

test('the log of a house names colleagues, but nobody of another company', async ({ page, sandbox }) => {
  await enter(page);
  await openScreen(page, 'OperateLog', { residentialQuarterNo: exampleCommunity });
  await expect(shown(page, /^栖岸房产\/园区/)).toBeVisible();
  // The Wuxi branch has given the community its name.
  await page.getByText(/小区名称/).scrollIntoViewIfNeeded();
  await expect(shown(page, /^—$/)).toBeVisible();
  // A count of 0 also rules out hidden elements, so the other branch's name may not be in the page
  // at all.
  await expect(page.getByText(/无锡/)).toHaveCount(0);

  // `fetchName` selects the call to make, and the other two parameters are passed on with it.
  await openScreen(page, 'OperateLog', {
    fetchName: 'SHEditLog',
    secondHouseNo: exampleFlat,
    fieldName: 'salePriceSum',
  });
  await expect(shown(page, /^售价由\d+改为\d+$/)).toBeVisible();
  await expect
    .poll(() => callsOf(sandbox, 'SHEditLog'))
    .toMatchObject([{ secondHouseNo: exampleFlat, fieldName: 'salePriceSum' }]);
});
