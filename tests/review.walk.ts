/*
 * Signs in with the demo account under the settings for store review, and checks which ways of
 * signing in, tabs and entries are left.
 */
import { attendance } from '../sandbox/areas/attendance/punches';
import { agree, fillAccount, skipIntro, start } from './steps';
import { control, expect, shown, tap, test } from './walk';

// No permission is granted to the browser, so a request for one would show up as 请授权, which the
// end of the walk rules out.
test.use({ settings: { IS_APPROVAL: 'on' }, permissions: [] });

test('store review: the demo account signs in at once and finds the reviewed part', async ({ page, sandbox }) => {
  // Nobody has clocked in then.
  attendance(sandbox.firm).today = () => '2000-01-01';
  await start(page);
  await expect(shown(page, '忘记密码')).toBeVisible();
  // Signing in with a company account must be the one way offered here.
  for (const absent of ['个人账号', '立即注册', '其他方式登录']) await expect(control(page, absent)).toBeHidden();
  await expect(page.getByLabel('返回')).toBeHidden();

  await agree(page);
  await fillAccount(page, { company: 'SZ_000', employee: '100001' });
  await tap(page, '登录');
  await skipIntro(page);
  await expect(page.getByRole('tab')).toHaveText(['工作台', '推广', '我的']);
  await tap(page, '我的');
  await expect(shown(page, '审核演示')).toBeVisible();
  await expect(shown(page, '打卡')).toBeHidden();
  await expect(shown(page, '请授权')).toBeHidden();
});
