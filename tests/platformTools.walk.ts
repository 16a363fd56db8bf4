/*
 * Covers three tools of the platform's staff: unlocking accounts, checking phone numbers, and
 * gathering and importing the houses of a city. Each test starts signed in as the platform's
 * administrator and first meets a refusal or a lost answer, then goes on from the same screen.
 * What the backend was sent or has done is compared with what the screen says.
 */
import type { Route } from '@playwright/test';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, labelled, shown, tap, test, type } from './walk';

test.beforeEach(({ page }) => enter(page, { company: 'SZ_000', employee: 'admin' }));

test('an account that was locked for what was said is unlocked', async ({ page, sandbox }) => {
  await tap(page, '话术检查');
  await tap(page, '已封禁');
  // The list is asked for anew when the filter changes; waiting for that call keeps the count
  // below from being taken off the old list.
  await expect.poll(() => callsOf(sandbox, 'lockRecordList').at(-1)).toMatchObject({ isBanned: true });
  await expect(control(page, '解封')).toBeVisible();
  const locked = await page.getByText('解封', { exact: true }).count();
  sandbox.order('unlockRecord', { code: 50001, message: '系统繁忙' });
  // The first round meets the ordered refusal, the second goes through, so one entry less can be
  // unlocked afterwards.
  for (const told of ['50001:系统繁忙', '操作成功']) {
    await page.getByText('解封', { exact: true }).first().click();
    await expect(shown(page, '确认解封该账号吗？')).toBeVisible();
    await tap(page, '解封');
    await expect(shown(page, told)).toBeVisible();
  }
  await expect(page.getByText('解封', { exact: true })).toHaveCount(locked - 1);
  // The unlocked call stays in the list of locked ones.
  await expect(page.getByRole('button', { name: '封禁', exact: true })).toBeDisabled();
  await shown(page, '翻译录音').click();
  await expect(control(page, '翻译录音')).toBeHidden();
});

test('numbers are checked in one go, and a failed check is started anew', async ({ page, sandbox }) => {
  await openScreen(page, 'PhoneTruth');
  await tap(page, '重新启动');
  await tap(page, '重启');
  await expect(control(page, '重新启动')).toBeHidden();
  await labelled(page, '新增任务').click();
  // A space, a line break, a full-width space and a space at the end: each separates numbers, and
  // none may yield an empty one.
  const typed = '13800000001 13800000002\n\u300013800000003 ';
  await type(page, '请输入手机号', typed);
  sandbox.order('addPhoneTruth', { code: 50001, message: '系统繁忙' });
  await tap(page, '创建并运行');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  // What was typed stays after a refusal, so the same numbers can be sent again.
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue(typed);
  await tap(page, '创建并运行');
  await expect(shown(page, '上传了3个')).toBeVisible();
  await expect
    .poll(() => callsOf(sandbox, 'addPhoneTruth').at(-1))
    .toEqual({ phoneNoList: ['13800000001', '13800000002', '13800000003'] });
});

test('the houses of a city are gathered and imported, again only when that is confirmed', async ({ page }) => {
  const choose = async (work: string, city: string) => {
    // The label differs with the kind of work, so one helper serves both gathering and importing.
    await tap(page, `选择${work}城市`);
    await type(page, '请输入', city);
    await tap(page, city);
    await tap(page, '确定');
    await expect(page.getByPlaceholder('请输入')).toBeHidden();
  };
  await openScreen(page, 'CityCrawler');
  await expect(shown(page, '当前正在爬取【苏州】，已完成0条，总共1280条')).toBeVisible();
  await choose('爬取', '舟山');
  await shown(page, '开始执行').click();
  await tap(page, '不重爬');
  await expect(shown(page, '操作失败：该城市没有可用的数据源')).toBeVisible();
  await choose('爬取', '常州');
  // The answer gets lost: the screen looks what has become of it.
  const lose = async (route: Route) => {
    // The request is carried out, and only its answer is withheld, so the work has started
    // although the page sees a failure.
    await route.fetch();
    await route.abort();
  };
  // Just the first such request is caught; later ones pass as usual.
  await page.route('**/add_sub_city_crw', lose, { times: 1 });
  await shown(page, '开始执行').click();
  await tap(page, '重爬');
  await expect(shown(page, '当前正在爬取【常州】，已完成0条')).toBeVisible();

  await choose('导入', '无锡');
  await tap(page, '开始执行');
  await tap(page, '确认');
  await expect(shown(page, '该城市已经跑完了！是否要强制重跑？')).toBeVisible();
  await tap(page, '重跑');
  await expect(shown(page, '当前正在导入【无锡】，已完成0条')).toBeVisible();
});
