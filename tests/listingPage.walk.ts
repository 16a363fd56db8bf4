/*
 * Walks the page of a single listing: who sees its room number, how its equipment for rent is
 * edited, and how it opens from outside. Room numbers are covered by *** until they are asked for,
 * and each look leaves a trace, so the tests watch the number of `getSHRoom` calls as closely as
 * the text.
 */
import { exampleFlat as id } from '../sandbox/areas/house/estates';
import { suzhou as companyId } from '../sandbox/areas/organization/companies';
import { enter, openScreen, prepareSignIn } from './steps';
import { callsOf, control, expect, goBack, labelled, noAnswer, shown, tap, test } from './walk';

/**
 * A listing of another company, used to check what stays hidden from outsiders.
 */
const sharedByPlatform = 'SH170000000000000102';

test('a room number shows only after a look, which is noted, and hides when the listing gets another room', async ({
  page,
  sandbox,
}) => {
  const room = () => shown(page, /^A-1座-.*室$/);
  await enter(page);
  await tap(page, '房源');
  await tap(page, '二手房');
  await shown(page, /^业主置换急售/).click();
  sandbox.order('getSHRoom', { delay: 300 });
  // The answer is held back for 300 ms, so the second click falls into the wait. It must not be
  // noted as another look.
  await labelled(page, '查看房号').dblclick();
  await expect(room()).toBeVisible();
  await expect.poll(() => callsOf(sandbox, 'getSHRoom')).toHaveLength(1);
  await labelled(page, '房号查看记录').click();
  await expect(shown(page, '林晓雯')).toBeVisible();
  await goBack(page);
  // Going to the log and back doesn't cover the number again.
  await expect(room()).toBeVisible();

  // The page reads the listing again after the update and now gets another building and room. The
  // number seen before belongs to the old room and has to be covered.
  sandbox.order('secondHouseDetail', { data: { secondHouseNo: id, companyId, buildingNo: 'FL1', roomNumber: 1 } });
  await labelled(page, '更新委托时间').click();
  await tap(page, '更新');
  await expect(shown(page, '操作成功')).toBeVisible();
  await expect(control(page, '***')).toBeVisible();
  await expect(room()).toBeHidden();
});

test('what a home is let with is saved beside the other terms of its rent, and not lost when that fails', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await openScreen(page, 'SecondHouseDetail', { id });
  await tap(page, '出租');
  // Goes to the parent of the heading, so that the 编辑 of this part is tapped and not that of
  // another.
  await control(page, '配套服务').locator('..').getByText('编辑').click();
  const bed = page.getByRole('checkbox', { name: '床' });
  await expect(bed).toBeChecked();
  await bed.click();
  // Off and on again leaves the box checked but moves `bed` to the end of the list, which is how
  // the saved terms show that the choice was applied.
  await bed.click();
  sandbox.order('secondHouseDetail', { missing: true });
  await tap(page, '确定');
  await expect(shown(page, noAnswer)).toBeVisible();
  // If the current terms can't be read, nothing is written, as a save could then wipe out the rest
  // of them.
  expect(callsOf(sandbox, 'updateSecondHouse')).toEqual([]);
  await tap(page, '确定');
  await expect(shown(page, '操作成功')).toBeVisible();
  await expect(bed).toBeHidden();
  const [saved] = callsOf(sandbox, 'updateSecondHouse');
  const terms = JSON.parse(String(Object(saved).rentJson));
  // The remark was never touched in this dialog and must still be there.
  expect(terms).toMatchObject({ remark: '不接受短租' });
  expect(terms.services.at(-1)).toBe('bed');
  // The tab that was open stays open.
  await expect(shown(page, '租房信息')).toBeVisible();
});

test('the owner of another company’s home is reached through its agents, and its room stays unknown', async ({
  page,
}) => {
  await enter(page);
  await openScreen(page, 'SecondHouseDetail', { id: sharedByPlatform });
  await expect(control(page, '***')).toBeVisible();
  // The button is absent altogether, not just hidden or disabled.
  await expect(page.getByLabel('查看房号')).toHaveCount(0);
  await tap(page, '联系业主');
  await expect(control(page, '归属人信息')).toBeVisible();
});

test('a page opened from outside waits for WeChat; who may not look at room numbers can still see who did', async ({
  page,
}) => {
  await prepareSignIn(page, { employee: '100203' });
  await tap(page, '登录');
  await expect(shown(page, '微信授权')).toBeVisible();
  // The address is opened while the authorisation is still due; the listing appears only once that
  // is done.
  await openScreen(page, 'SecondHouseDetail', { id });
  await tap(page, '微信授权');
  await page.getByRole('button', { name: '新微信用户' }).click();
  await expect(labelled(page, '房号查看记录')).toBeVisible();
  await expect(page.getByLabel('查看房号', { exact: true })).toHaveCount(0);
});
