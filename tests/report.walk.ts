/*
 * Checks the report's call figures against the chosen time span, employee and rights, and then the
 * sharing and saving of the report as a picture. Figures are compared with one another and not
 * with fixed numbers, so one has to be read after it has loaded and before the scope changes.
 * Delayed or invented answers from the sandbox bring about the slow and the very large report.
 */
import { stat } from 'node:fs/promises';
import { enter, openScreen, startAtNoon } from './steps';
import { control, expect, goBack, labelled, shown, tap, test } from './walk';

test('the figures follow the chosen time and employee, and lead to the customers behind them', async ({
  page,
  sandbox,
}) => {
  await startAtNoon(page, sandbox.firm);
  await enter(page, { employee: 'admin' });
  await openScreen(page, 'Report', undefined);
  // Two levels up from the label lies the element whose text begins with the figure itself.
  const calls = page.getByText('通话总数').first().locator('../..');
  /** The figure is 0 until those of a new scope have loaded. */
  const loaded = async () => {
    // A first digit from 1 to 9 rules out the interim 0, so the text read next belongs to the
    // chosen scope.
    await expect(calls).toHaveText(/^[1-9]/);
    return (await calls.textContent()) ?? '';
  };
  // `before` must be the time chosen at present, since its label is what opens the choice. A wrong
  // one leaves nothing to tap.
  const choose = async (before: string, time: string) => {
    for (const one of [before, time, '确定']) await tap(page, one);
    await expect(control(page, '确定')).toBeHidden();
    await expect(control(page, time)).toBeVisible();
  };
  // Just after midnight nobody may have phoned today yet.
  await choose('今日', '近3日');
  const threeDays = await loaded();
  await choose('近3日', '近7日');
  // The interim 0 differs from the old figure too, so this alone does not prove that the new one
  // is there; `loaded` waits for that.
  await expect(calls).not.toHaveText(threeDays);
  const week = await loaded();

  await page.getByLabel('只看自己').click();
  await expect(shown(page, '周明远')).toBeVisible();
  await expect(calls).not.toHaveText(week);
  await loaded();
  await page.getByLabel('只看自己').click();
  await expect(calls).toHaveText(week);

  await page.getByText('已查号经纪人数').click();
  await page.getByText('查号次数').first().click();
  await page.getByText('所属客户：').first().click();
  await expect(shown(page, '线索阶段')).toBeVisible();
  // A count of 0 also rules out hidden elements, so the lists passed on the way must be gone from
  // the page and not just covered.
  await expect(page.getByText('查号次数')).toHaveCount(0);

  await goBack(page);
  // With this delay the new figure is still on its way when sharing is tapped, so the picture has
  // to wait for it.
  sandbox.order('callSituation', { delay: 1500 });
  await choose('近7日', '近3日');
  await labelled(page, '分享').click();
  await expect(control(page, '微信')).toBeVisible();
  // The picture is taken now.
  expect(await calls.textContent()).toMatch(/^[1-9]/);
  await tap(page, '微信');
  await expect(page.getByText('微信：发送图片给朋友')).toBeVisible();
});

test('a user who may not see leads is shown their number, and led only to customers', async ({ page }) => {
  await enter(page, { employee: '100212' });
  await tap(page, '报表');
  await expect(page.getByRole('button', { name: '已转客户' })).toBeVisible();
  await expect(shown(page, '未转客户')).toBeVisible();
  // The text is visible but no button bears it: the number can be read and not followed.
  await expect(page.getByRole('button', { name: '未转客户' })).toHaveCount(0);
});

test.describe('on a screen of three pixels a point', () => {
  test.use({ deviceScaleFactor: 3 });

  test('the ranking of a large firm is drawn as far as it is read, and as a picture has room', async ({
    page,
    sandbox,
  }) => {
    await enter(page, { employee: 'admin' });
    // Call times fall from 9000 to 7801 without a tie, so the ranking is unambiguous.
    const callers = Array.from({ length: 1200 }, (_, i) => ({ employeeId: `EP-${i}`, callTime: 9000 - i }));
    sandbox.order('allCallStatistics', { data: callers });
    await openScreen(page, 'Report', undefined);
    const rows = page.getByText('— | —');
    // Twenty rows stand there at first, and reaching the last one must bring more than twenty
    // others.
    await expect(rows).toHaveCount(20);
    await rows.last().scrollIntoViewIfNeeded();
    await expect.poll(() => rows.count()).toBeGreaterThan(40);

    // The wait begins before the click, or a quick download could be missed.
    const saved = page.waitForEvent('download');
    await labelled(page, '保存到相册').click();
    const { size } = await stat(await (await saved).path());
    expect(size).toBeGreaterThan(0);
  });
});
