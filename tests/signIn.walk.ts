/*
 * Tries the ways into the app: company account, SMS code, WeChat, device history, the carrier's
 * number and registration. Each test starts without a sign-in or signs out first, takes the wrong
 * turns before the right one, and ends past the intro or on the form it was heading for. The
 * carrier and WeChat are played by the sandbox, whose switches are set before the tap that meets
 * them. The recorded calls show which attempts got as far as the server.
 */
import { carrierLine } from '../sandbox/partners/carrier';
import { wechatApp } from '../sandbox/partners/wechat';
import { agree, enter, fillAccount, home, openScreen, skipIntro, start } from './steps';
import { callsOf, control, expect, shown, tap, test, type } from './walk';

test('company account: corrected, in the company chosen, sent once', async ({ page, sandbox }) => {
  await start(page);
  await tap(page, '账号登录');
  await type(page, '请输入员工账号', '100204');
  await tap(page, '登录');
  await expect(shown(page, '公司账号、密码不得为空')).toBeVisible();
  await fillAccount(page, { employee: '100204', password: 'wrong' });
  await tap(page, '登录');
  await expect(shown(page, '请同意协议')).toBeVisible();
  // Neither the incomplete form nor the missing consent may lead to a request.
  expect(callsOf(sandbox, 'login')).toEqual([]);
  await agree(page);
  await tap(page, '登录');
  await expect(shown(page, '员工账号或密码错误')).toBeVisible();

  await type(page, '请输入密码', '123456');
  await tap(page, '登录');
  await expect(shown(page, '选择登录公司')).toBeVisible();
  // The browser's way back doesn't close the choice of company. It takes the button to leave it.
  await page.goBack();
  await expect(shown(page, '选择登录公司')).toBeVisible();
  await tap(page, '取消');
  sandbox.order('login', { delay: 300 });
  // The slow answer leaves time for the second click, which must not start another sign-in.
  await control(page, '登录').dblclick();
  await tap(page, '无锡栖岸房产经纪有限公司');
  await tap(page, '确认登录');
  await skipIntro(page);
  await expect(shown(page, '无锡')).toBeVisible();

  const calls = callsOf(sandbox, 'login');
  // Four calls: the wrong password, the right one before 取消, the double click counted once, and
  // the one with the company chosen.
  expect(calls).toHaveLength(4);
  // The choice of company repeats the previous call unchanged and just adds the company to it.
  expect(calls.at(-1)).toEqual({ ...calls.at(-2), companyId: 'AC732685944074797056102' });
  // The password must not appear in readable form in what was sent.
  expect(JSON.stringify(calls)).not.toContain('123456');
});

test('phone: a code by SMS, asked for once a minute', async ({ page, sandbox }) => {
  const phone = '13862100002';
  await start(page);
  await tap(page, '手机号登录');
  await agree(page);
  // Eleven digits, as a mobile number has, so a check of the length alone wouldn't catch it.
  await type(page, '请输入手机号', '14438621000');
  await tap(page, '获取验证码');
  await expect(shown(page, '请输入正确的手机号')).toBeVisible();
  await type(page, '请输入手机号', phone);
  sandbox.order('loginCode', { delay: 300 });
  await control(page, '获取验证码').dblclick();
  await expect(shown(page, '验证码发送成功')).toBeVisible();
  // Shows that the countdown runs, and doesn't merely stand at its first value.
  await expect(shown(page, '58秒后重新发送')).toBeVisible();
  await expect.poll(() => callsOf(sandbox, 'loginCode')).toEqual([{ phone }]);

  const code = sandbox.smsCode(phone) ?? '';
  // One more than the real code, so it is certainly wrong, and still four digits long: 0041 gives
  // 0042, and 9999 wraps round to 0000.
  await type(page, '请输入验证码', String((Number(code) + 1) % 10_000).padStart(4, '0'));
  await tap(page, '登录');
  await expect(shown(page, '验证码错误或已失效')).toBeVisible();
  await type(page, '请输入验证码', code);
  await tap(page, '登录');
  await skipIntro(page);
});

test('WeChat: missing, declined, forged, unknown, and at last known', async ({ page, sandbox }) => {
  const app = wechatApp(sandbox.firm);
  await start(page);
  await agree(page);
  app.installed = false;
  await tap(page, '微信登录/注册');
  await expect(shown(page, '请安装微信')).toBeVisible();
  app.installed = true;
  await tap(page, '微信登录/注册');
  await tap(page, '拒绝');
  await expect(shown(page, '操作失败')).toBeVisible();
  app.forged = true;
  // The next failure has the same text. Unless this one has gone first, the check below would pass
  // on the old message.
  await expect(shown(page, '操作失败')).toBeHidden();
  await tap(page, '微信登录/注册');
  await tap(page, '林晓雯');
  await expect(shown(page, '操作失败')).toBeVisible();
  app.forged = false;
  // None of the three failed attempts may reach the sign-in call.
  expect(callsOf(sandbox, 'login')).toEqual([]);

  await tap(page, '微信登录/注册');
  // A genuine WeChat user without an account here is sent to the form for accounts instead of
  // being refused.
  await tap(page, '新微信用户');
  await expect(shown(page, '该微信尚未绑定账号')).toBeVisible();
  await expect(control(page, '忘记密码')).toBeVisible();
  await tap(page, '微信登录');
  await tap(page, '徐嘉宁');
  await expect(shown(page, '选择登录公司')).toBeVisible();
  // No company is tapped, so one must be selected already when the choice opens.
  await tap(page, '确认登录');
  await skipIntro(page);
});

test('device history: back in with one tap, unless the sign-in has run out', async ({ page, sandbox }) => {
  await enter(page);
  await tap(page, '我的');
  await tap(page, '退出登录');
  await tap(page, '退出');
  await tap(page, '账号登录');
  await expect(shown(page, '已失效')).toBeVisible();
  // The expired entry may not accept clicks, and force skips the wait until it does. The list of
  // calls at the end shows that this click sent nothing.
  await shown(page, '钱立').click({ force: true });
  sandbox.order('login', { code: 50001, message: '系统繁忙' });
  await tap(page, '林晓雯');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await tap(page, '林晓雯');
  await skipIntro(page);
  // Type 0 is the sign-in with a password, type 2 the one from the history: once refused, once
  // accepted.
  await expect.poll(() => callsOf(sandbox, 'login').map(({ type }) => type)).toEqual([0, 2, 2]);
});

test('carrier: a known number signs in with one tap', async ({ page, sandbox }) => {
  const line = carrierLine(sandbox.firm);
  await start(page);
  await tap(page, '手机号登录');
  // Waits until the app knows the city, before the registration that follows.
  await expect(shown(page, '苏州市')).toBeVisible();
  line.failure = '网络异常';
  await tap(page, '点击注册');
  await tap(page, '13862100030');
  await expect(shown(page, '操作失败:网络异常')).toBeVisible();
  line.failure = '';
  await tap(page, '点击注册');
  // Leaving the carrier's page must not block the next attempt.
  await tap(page, '返回');
  await tap(page, '点击注册');
  await tap(page, '13862100030');
  await skipIntro(page);
  await expect(shown(page, '顾安然')).toBeVisible();
  // The failed and the abandoned attempt got no number from the carrier, so there is one
  // registration in the end.
  await expect.poll(() => callsOf(sandbox, 'registerAccount')).toHaveLength(1);
});

test('registration goes on where the phone has no position', async ({ page, context, sandbox }) => {
  carrierLine(sandbox.firm).available = false;
  // The device gives no position, and the aborted request below closes the way over the network.
  // The form has to open without a city.
  await context.setGeolocation(null);
  await page.route('**/map/position', (route) => route.abort());
  await start(page);
  await tap(page, '手机号登录');
  await tap(page, '点击注册');
  await expect(shown(page, '立即注册/登录')).toBeVisible();
});

test('registration: a new number, its owner’s details, and a WeChat bound to it', async ({ page, sandbox }) => {
  const phone = '13912345678';
  carrierLine(sandbox.firm).available = false;
  await start(page);
  await tap(page, '账号登录');
  await expect(shown(page, '苏州市')).toBeVisible();
  await tap(page, '个人账号');
  await type(page, '请输入手机号', phone);
  await tap(page, '获取验证码');
  await expect(shown(page, '验证码发送成功')).toBeVisible();
  // The code can be read from the sandbox once the message above has confirmed that it was sent.
  await type(page, '请输入验证码', sandbox.smsCode(phone) ?? '');
  await tap(page, '立即注册/登录');

  await expect(shown(page, '苏州/')).toBeVisible();
  await type(page, '请输入姓名', '沈清和');
  await type(page, '请输入身份证号码', '320501199203042468');
  await type(page, '请输入推荐人账号', '999999');
  await tap(page, '确认注册');
  await expect(shown(page, '推荐人账号不存在')).toBeVisible();
  // Just the rejected field is typed again. The name and the identity number must have stayed in
  // the form.
  await type(page, '请输入推荐人账号', '100201');
  await tap(page, '确认注册');
  await expect(shown(page, '注册成功')).toBeVisible();
  await tap(page, 'OK');

  // The refusal leaves the user on the same page, where another WeChat account can be tried.
  sandbox.order('thirdBind', { code: 40019, message: '该微信已绑定其他账号' });
  await tap(page, '微信授权');
  await tap(page, '林晓雯');
  await expect(shown(page, '该微信已绑定其他账号')).toBeVisible();
  await tap(page, '微信授权');
  await tap(page, '新微信用户');
  await expect(shown(page, '绑定成功')).toBeVisible();
  await expect(home(page)).toBeVisible();
  await expect(shown(page, '沈清和')).toBeVisible();

  // There are no colleagues to choose from, and one's own spending is no secret.
  await openScreen(page, 'AddRemind');
  await expect(shown(page, '开始提醒时间')).toBeVisible();
  await expect(shown(page, '提醒人员')).toBeHidden();
  await openScreen(page, 'Report');
  await expect(shown(page, '总消费(元)')).toBeVisible();
  await expect(shown(page, '*****')).toBeHidden();
  await expect(shown(page, '部门人员')).toBeHidden();
});
