/*
 * Puts the app through lost, broken and senseless answers and through a cut connection, and checks
 * what the user is told each time. The answers are ordered from the sandbox under the name of a
 * call just before the tap that makes that call, so the order has to come first. How often a call
 * was really sent is read back from the sandbox, because the page alone can't show a second one.
 */
import { enter, openScreen, prepareSignIn, skipIntro, start } from './steps';
import { callsOf, control, expect, labelled, noAnswer, shown, tap, test, type } from './walk';

test('a sign-in that gets no sound answer says so and can be sent again', async ({ page, sandbox }) => {
  await prepareSignIn(page);
  const outages = [
    { answer: { missing: true }, told: noAnswer },
    { answer: { data: {} }, told: '登录失败，请重试' },
    { answer: { broken: true }, told: noAnswer },
    { answer: { data: null }, told: '登录失败，请重试' },
    { answer: { status: 502 }, told: noAnswer },
    { answer: { data: 'rubbish' }, told: '登录失败，请重试' },
  ] as const;
  // One page goes through the whole list, so each failure also has to leave the form ready for the
  // next tap.
  for (const { answer, told } of outages) {
    sandbox.order('login', answer);
    await tap(page, '登录');
    await expect(shown(page, told)).toBeVisible();
  }
  sandbox.order('login', { delay: 1500 });
  await tap(page, '登录');
  // While the first sign-in waits out its delay, a second click is forced, past Playwright's check
  // that the button can be clicked.
  await control(page, '登录').click({ force: true });
  await skipIntro(page);
  // Six outages and the delayed sign-in make seven calls; an eighth would mean that the second
  // click was sent too.
  await expect.poll(() => callsOf(sandbox, 'login')).toHaveLength(outages.length + 1);
});

test('what was saved without an answer shows, so that nobody saves it twice', async ({ page, sandbox }) => {
  const phrase = '已电话沟通，周末到店';
  await enter(page);
  await openScreen(page, 'QuickFollow');
  await labelled(page, '新增快捷跟进').click();
  await type(page, '请输入快捷跟进内容', phrase);
  sandbox.order('addQuickFollow', { lost: true });
  await tap(page, '确定');
  await expect(shown(page, /^没有收到结果，/)).toBeVisible();
  await tap(page, '取消');
  await expect(shown(page, phrase)).toBeVisible();
  expect(callsOf(sandbox, 'addQuickFollow')).toHaveLength(1);
});

test('a screen that can’t be loaded says so and is tried again', async ({ page, context }) => {
  const failure = shown(page, '页面加载失败，请检查网络后重试');
  await start(page);
  await context.setOffline(true);
  await tap(page, '账号登录');
  await expect(failure).toBeVisible();
  await page.getByLabel('返回').click();
  await tap(page, '账号登录');
  await expect(failure).toBeVisible();
  await context.setOffline(false);
  await tap(page, '刷新');
  await expect(shown(page, '忘记密码')).toBeVisible();
});

test('the home screen stands whatever its calls are answered', async ({ page, context, sandbox }) => {
  await enter(page);
  const tabs = ['消息', '我的', '工作台'];
  for (const tab of tabs) await tap(page, tab);
  // The names come from what was really asked so far, so a new call of these tabs is covered
  // without a list to maintain.
  const asked = new Set(sandbox.requests.map(({ name }) => name));
  const answers = [{ data: 'rubbish' }, { data: null }, { broken: true }, { missing: true }, { status: 500 }] as const;
  for (const answer of answers) {
    for (const name of asked) sandbox.order(name, answer);
    await page.reload();
    for (const tab of tabs) await tap(page, tab);
    // Text that hasn't appeared yet counts as hidden, so the answers must be in before the second
    // round looks for failures.
    await page.waitForLoadState('networkidle');
    for (const tab of tabs) {
      await tap(page, tab);
      await expect(shown(page, /页面加载失败|NaN/)).toBeHidden();
    }
  }

  // Signing out has to work without a connection as well.
  await context.setOffline(true);
  await tap(page, '我的');
  await tap(page, '退出登录');
  await tap(page, '退出');
  await expect(shown(page, '微信登录/注册')).toBeVisible();
});
