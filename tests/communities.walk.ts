/*
 * Walks through the page of one community: marking it as a favourite, editing its facilities and
 * aliases, moving between its sections and deleting it. Requests are delayed, refused or left
 * unanswered through sandbox.order, and the page has to end up showing what was last chosen or
 * what is really stored. The recorded calls prove what the screen can't show, such as the order of
 * two quick taps or that a deleted community isn't loaded again.
 */
import { exampleCommunity } from '../sandbox/areas/house/estates';
import { enter, fillAccount, openScreen, skipIntro, start } from './steps';
import { callsOf, control, expect, labelled, noAnswer, shown, tap, test } from './walk';

test('what is tapped on the page of a community counts, whatever the connection does', async ({ page, sandbox }) => {
  await enter(page);
  await tap(page, '房源');
  await tap(page, '小区');
  await shown(page, /^独墅湖高教区/).click();

  // The last tap is the one that stays, after the late answer to the first.
  sandbox.order('toggleCommunityCollection', { delay: 300 });
  await tap(page, '收藏');
  await tap(page, '已收藏');
  // Both taps have to reach the backend, in this order; dropping the second while the first is
  // pending would leave the community marked.
  const stored = () => callsOf(sandbox, 'toggleCommunityCollection').map(({ isCollect }) => isCollect);
  await expect.poll(stored).toEqual([true, false]);
  sandbox.order('toggleCommunityCollection', { code: 50001, message: '系统繁忙' });
  await tap(page, '收藏');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  // The refused tap is taken back, so the button offers the same action again.
  await expect(control(page, '收藏')).toBeVisible();

  const pool = page.getByRole('checkbox', { name: '泳池' });
  // Going up from the heading to its parent picks the edit button of this section among the others
  // on the page.
  await page.getByRole('heading', { name: '小区设施' }).locator('..').getByText('编辑').click();
  await expect(pool).toBeChecked();
  await pool.click();
  sandbox.order('editCommunityFacilities', { missing: true });
  await tap(page, '确定');
  await expect(shown(page, noAnswer)).toBeVisible();
  // The unticked box has to survive the missing answer, since the next tap on the button sends it
  // without another change.
  await expect(pool).not.toBeChecked();
  await tap(page, '确定');
  await expect(shown(page, '操作成功')).toBeVisible();
  await expect(shown(page, '泳池')).toBeHidden();
});

test('the page of a community is read by its tabs, and shows what was changed', async ({ page }) => {
  await enter(page);
  await openScreen(page, 'CommunityDetail', { id: exampleCommunity });
  // Names are otherwise matched as substrings, so a longer tab name could match as well.
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  await page.getByRole('heading', { name: '小区设施' }).scrollIntoViewIfNeeded();
  await tab('户型信息').click();
  await expect(page.getByRole('heading', { name: /^户型信息/ })).toBeInViewport();
  await expect(tab('户型信息')).toHaveAttribute('aria-selected', 'true');
  // The last section can't be scrolled up to the tabs, but its tab stays selected.
  await tab('SEO配置').click();
  await expect(page.getByRole('heading', { name: '为您推荐' })).toBeInViewport();
  await expect(tab('SEO配置')).toHaveAttribute('aria-selected', 'true');

  await labelled(page, '回到顶部').click();
  await page.getByText('编辑', { exact: true }).first().click();
  const remove = page.getByLabel(/^删除/).filter({ visible: true });
  await expect(remove).toHaveCount(3);
  // The first button is clicked each time because the list moves up; waiting for 2, 1 and then 0
  // keeps a click from landing on a row that is about to go.
  for (const left of [2, 1, 0]) {
    await remove.first().click();
    await expect(remove).toHaveCount(left);
  }
  await tap(page, '保存');
  await expect(shown(page, /^别名.*暂无别名/)).toBeVisible();
});

test('the platform deletes a community, whose page is not asked for again', async ({ page, sandbox }) => {
  await start(page);
  await tap(page, '账号登录');
  await tap(page, '我已阅读并同意');
  await fillAccount(page, { company: 'SZ_000', employee: 'admin' });
  await tap(page, '登录');
  await skipIntro(page);
  await openScreen(page, 'CommunityDetail', { id: exampleCommunity });
  for (const one of ['更多', '删除小区', '确认删除']) await tap(page, one);
  await expect(shown(page, '操作成功')).toBeVisible();
  await expect(shown(page, /^独墅湖高教区/)).toBeHidden();
  // The one call is the load when the page was opened. Another would mean that the page asked for
  // a record that no longer exists.
  await expect.poll(() => callsOf(sandbox, 'communityDetail')).toHaveLength(1);
});
