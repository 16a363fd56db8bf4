/*
 * Walks the settings of a user, of a firm and of the platform, from linking a WeChat account to
 * giving up one's own. Most steps change something on a screen and then look for it there or in
 * the calls that the sandbox received. Refused calls are ordered just before the tap that causes
 * them. The double-tap test stops the page's clock, and the last group runs with another build
 * setting.
 */
import { enter, fillAccount, openScreen } from './steps';
import { callsOf, expect, labelled, shown, tap, test, type } from './walk';

test('a user unlinks their WeChat account and links it again', async ({ page, sandbox }) => {
  // Ordered before the sign-in, so that the first request for the user's details fails and the
  // settings open without them.
  sandbox.order('selfDetail', { code: 50001, message: '系统繁忙' });
  await enter(page);
  await tap(page, '我的');
  await labelled(page, '设置').click();
  await tap(page, '账号与安全');
  // The app doesn't know yet what the account is linked with.
  await expect(shown(page, /^微信\(/)).toBeHidden();
  await tap(page, '刷新');
  await tap(page, '解绑');
  await expect(shown(page, '微信(未绑定)')).toBeVisible();
  await tap(page, '微信(未绑定)');
  await page.getByRole('button', { name: '林晓雯' }).click();
  await expect(shown(page, '微信(已绑定)')).toBeVisible();
  // Unlinking sends bindType 2 and linking 1, in the order of the taps.
  await expect.poll(() => callsOf(sandbox, 'thirdBind')).toMatchObject([{ bindType: 2 }, { bindType: 1, type: 1 }]);

  await tap(page, '账号注销');
  await tap(page, '确认注销');
  await expect(shown(page, '开发中..')).toBeVisible();
});

test('the second tap of a double tap is not for the screen that the first one opened', async ({ page }) => {
  // The clock has to be replaced before the app loads, so that its timers run on the one the test
  // controls.
  await page.clock.install();
  await enter(page);
  await openScreen(page, 'SystemSetting');
  // The place is measured beforehand, since the row is gone once the next screen covers it.
  const { x, y } = (await shown(page, '账号与安全').boundingBox()) ?? { x: 0, y: 0 };
  // Clicks a bare point of the window. A locator would look for its element and wait for it, while
  // a finger hits whatever lies there now.
  const tapThere = () => page.mouse.click(x + 2, y + 2);
  // What a button in the same place on the opened screen answers.
  const answer = shown(page, '开发中..');
  // Time stands still from here on and moves just by what runFor adds. The minute ahead makes sure
  // that the target isn't already past for the page's clock.
  await page.clock.pauseAt(Date.now() + 60_000);
  await tapThere();
  // Moves on in steps of 20 ms until the new screen shows, so that hardly any time has passed for
  // the app when the second tap follows.
  await expect(async () => {
    await page.clock.runFor(20);
    await expect(shown(page, '修改密码')).toBeVisible({ timeout: 500 });
  }).toPass();
  await tapThere();
  await expect(answer).toBeHidden();
  // The same tap counts after another second. This proves that the place does answer and that the
  // earlier tap was dropped for its timing.
  await page.clock.runFor(1000);
  await tapThere();
  await expect(answer).toBeVisible();
});

test('many quick taps on the last row of the settings show the panel of developers', async ({ page }) => {
  await enter(page, { company: 'SZ_000', employee: 'admin' });
  await openScreen(page, 'SystemSetting');
  const last = shown(page, '版本更新公告配置');
  // Thirty clicks are still too few, and the thirty-first opens the panel.
  await last.click({ clickCount: 30 });
  await expect(shown(page, '复制TOKEN')).toBeHidden();
  await last.click();
  await expect(shown(page, '复制TOKEN')).toBeVisible();
});

test('a firm changes one of its rules for customers, and keeps the others', async ({ page, sandbox }) => {
  const days = () => labelled(page, '首次执行相差天数(天)');
  await enter(page, { employee: 'admin' });
  await tap(page, '我的');
  await tap(page, '客源管理');
  // A value with a leading zero is refused as a whole: 012 leaves the field empty instead of
  // turning into 12.
  await days().fill('012');
  await expect(days()).toHaveValue('');
  await days().fill('12');
  await labelled(page, '带看回访提醒').click();
  sandbox.order('saveCustomerConfig', { code: 50001, message: '系统繁忙' });
  // The refused save leaves the form open with its values, so the second tap sends them again. The
  // form closes after the accepted one.
  await tap(page, '保存');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await tap(page, '保存');
  await expect(days()).toBeHidden();
  // All rules travel in one call. The changed one has the new value and the switched flag, and the
  // others must come along with their old values.
  await expect
    .poll(() => callsOf(sandbox, 'saveCustomerConfig').at(-1))
    .toMatchObject({
      takeReturnVisit: { flag: true, value1: '12' },
      publicToPrivate: { flag: true, value1: '30', value2: '60' },
      maxPrivateGuest: { value1: '200' },
    });
  await tap(page, '客源管理');
  await expect(days()).toHaveValue('12');
});

test('categories grow at every level', async ({ page }) => {
  const name = (text: string) => type(page, '请输入分类名称', text);
  await enter(page, { company: 'SZ_000', employee: 'admin' });
  await openScreen(page, 'OtherKvConfig');
  await tap(page, '招聘');
  await tap(page, '新增分类');
  await name('管培岗位');
  await tap(page, '确定');
  // Nothing stands below it yet.
  await expect(labelled(page, '展开管培岗位')).toBeHidden();
  // The new entry becomes the parent of the next, and 展开 has to be tapped before the buttons of
  // its children can be reached.
  await labelled(page, '在管培岗位下新增').click();
  await name('储备店长');
  await tap(page, '确定');
  await labelled(page, '展开管培岗位').click();
  await labelled(page, '在储备店长下新增').click();
  await name('苏州');
  await tap(page, '确定');
  await labelled(page, '展开储备店长').click();
  await labelled(page, '编辑苏州').click();
  await name('无锡');
  await tap(page, '确定');
  await expect(shown(page, '无锡')).toBeVisible();
  // The depth ends here: 管培岗位, 储备店长 and this one make three levels below the tab, and the third
  // offers no way to add a fourth.
  await expect(labelled(page, '在无锡下新增')).toBeHidden();
});

test.describe('in the build for the App Store', () => {
  // Holds for this group alone. The way to give up an account differs here from the one in the
  // first test, which ends in a notice.
  test.use({ settings: { PUSH_TO_IOS: 'on' } });

  test('a user gives up their account, which signs in no more', async ({ page }) => {
    await enter(page);
    await tap(page, '我的');
    await tap(page, '注销账号');
    await tap(page, '注销');
    await expect(shown(page, '账号注销成功')).toBeVisible();
    await tap(page, '账号登录');
    // The same account and password as before. Nobody agrees to the terms again, so the earlier
    // consent must still count for the request to go out.
    await fillAccount(page);
    await tap(page, '登录');
    await expect(shown(page, /账号已停用/)).toBeVisible();
  });
});
