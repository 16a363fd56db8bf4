/*
 * Looks at a list on a narrow phone with doubled text size, and measures that its rows grow with
 * their content and no figure is cut off.
 */
import { enter } from './steps';
import { expect, shown, tap, test } from './walk';

test.use({ settings: { TEXT_SCALE: '2' }, viewport: { width: 360, height: 640 } });

test('the rows of a list make room for large texts, and cut no figure', async ({ page }) => {
  await enter(page);
  await tap(page, '房源');
  await tap(page, '二手房');
  await expect(shown(page, '新增二手房')).toBeVisible();
  const row = page.getByRole('button').filter({ hasText: '㎡' }).filter({ visible: true }).first();
  const [title, price] = [row.locator('[dir=auto]').first(), row.getByText('元/㎡').last()];
  // Gives the free space above the title and below the price. With a frame at 100 of height 80 and
  // a price at 150 of height 20, 10 remain below. A box that is missing gives no number, and the
  // poll tries again.
  const edges = async () => {
    const [frame, first, last] = await Promise.all([row, title, price].map((one) => one.boundingBox()));
    return frame && first && last && { above: first.y - frame.y, below: frame.y + frame.height - last.y - last.height };
  };
  await expect.poll(async () => (await edges())?.above).toBeGreaterThan(0);
  await expect.poll(async () => (await edges())?.below).toBeGreaterThan(0);

  const cut = page.locator('[dir=auto]').filter({ hasText: '㎡' }).filter({ visible: true });
  // A line wider inside than its box is cut. Returning its text rather than a count lets a failure
  // name it.
  const names = (lines: Element[]) =>
    lines.flatMap((one) => (one.scrollWidth > one.clientWidth ? one.textContent : []));
  // Without this, an empty selection would pass the next check.
  expect(await cut.count()).toBeGreaterThan(2);
  await expect.poll(() => cut.evaluateAll(names)).toEqual([]);
});
