/*
 * Manages departments and employees as a user would, and then compares what was sent to the
 * sandbox with what the screens show. Several tests change the sandbox's own records while a form
 * is open, in place of a colleague who works at the same time: an edit must then be refused or
 * merged, not undo the other change. Others let a save fail or lose its answer, after which the
 * form or the list must still be right. New sign-in data is proved on a second page with a session
 * of its own.
 */
import type { Page } from '@playwright/test';
import { departmentId } from '../sandbox/areas/organization/departments';
import { personnelOf } from '../sandbox/areas/organization/employeeOperations';
import { employeeId } from '../sandbox/areas/organization/employees';
import { agree, enter, lookElsewhere, openScreen, start } from './steps';
import { callsOf, control, expect, goBack, labelled, shown, tap, test, type } from './walk';

async function manage(page: Page, department: string, action: string) {
  // Each department has its own 管理, so the search is narrowed to the element two levels above the
  // name.
  await shown(page, department).locator('../..').getByText('管理', { exact: true }).click();
  await expect(control(page, '编辑本部')).toBeVisible();
  await tap(page, action);
}

async function choose(page: Page, field: string, option: string) {
  for (const one of [field, option, '确定']) await tap(page, one);
  // Later steps tap a 确定 as well, so this picker has to be closed first.
  await expect(control(page, '确定')).toBeHidden();
}

test('a branch is founded and its first agent hired, who signs in with the corrected number', async ({
  page,
  browser,
  sandbox,
}) => {
  await enter(page, { employee: 'admin' });
  await page.getByRole('tab', { name: '我的' }).click();
  await tap(page, '部门');
  await tap(page, '总部(4)');
  await manage(page, '狮山店(0)', '新增下级');
  // Confirming the empty form brings up the required fields in one message.
  await tap(page, '确定');
  await expect(shown(page, '部门名称不得为空、请选择办公地点、请选择办公详细地址')).toBeVisible();
  await labelled(page, '部门名称').fill('狮山二店');
  for (const one of ['办公地点', '苏州', '工业园区', '湖东', '确定']) await tap(page, one);
  await expect(control(page, '苏州/工业园区/湖东')).toBeVisible();
  await tap(page, '办公详细地址');
  await type(page, '请搜索', '博物馆');
  await tap(page, '苏州博物馆');
  await lookElsewhere(page);
  await tap(page, '确定');
  await expect(labelled(page, '办公详细地址地址')).toHaveValue(/东北街204号/);
  await tap(page, '确定');
  // A closed department counts its new one, and shows it once it is opened.
  await tap(page, '狮山店(1)');
  await manage(page, '狮山二店(0)', '新增人员');

  await expect(shown(page, '狮山二店')).toBeVisible();
  const picked = page.waitForEvent('filechooser');
  await labelled(page, '上传头像').click();
  await (await picked).setFiles('sandbox/media/room.jpg');
  await expect(shown(page, '%')).toBeHidden();
  await labelled(page, '姓名').fill('许知夏');
  await choose(page, '所属角色', '业务员');
  await choose(page, '员工状态', '正式');
  await labelled(page, '员工工号').fill('100299');
  await tap(page, '保存');
  await expect(shown(page, '请填写工作号码')).toBeVisible();
  // The labels count from 1, the index from 0.
  for (const [i, number] of ['13862109001', '13862109902'].entries()) {
    await labelled(page, '新增电话号码').click();
    await labelled(page, `电话号码${i + 1}`).fill(number);
  }
  // The second number is chosen for signing in while it is still mistyped. Correcting it below
  // isn't followed by a new choice, yet the sign-in number has to follow.
  await choose(page, '登录手机号', '13862109902');
  sandbox.order('addEmployee', { code: 50001, message: '系统繁忙' });
  await tap(page, '保存');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  // Ten digits, one too few for a mobile number.
  await labelled(page, '电话号码2').fill('1386210900');
  await tap(page, '保存');
  await expect(shown(page, '请输入合法的电话号码')).toBeVisible();
  // The country code and the spaces are dropped before sending: 13862109002 is what arrives.
  await labelled(page, '电话号码2').fill('+86 138 6210 9002');
  await tap(page, '保存');
  await expect(control(page, '狮山店(1)')).toBeVisible();
  // The refused save was recorded too, so the last call is the one that counts.
  await expect
    .poll(() => callsOf(sandbox, 'addEmployee').at(-1))
    .toMatchObject({ workMobile: '13862109001|13862109002', loginPhone: '13862109002', randomSeat: true });

  // A page made by the browser gets its own context, so it shares no session with the
  // administrator.
  const phone = await browser.newPage({ baseURL: sandbox.url });
  await start(phone);
  await tap(phone, '手机号登录');
  await agree(phone);
  await type(phone, '请输入手机号', '13862109002');
  await tap(phone, '获取验证码');
  await expect(shown(phone, '验证码发送成功')).toBeVisible();
  // The code is taken from the sandbox. Without one the field would be left empty and the sign-in
  // couldn't go on.
  await type(phone, '请输入验证码', sandbox.smsCode('13862109002') ?? '');
  await tap(phone, '登录');
  // New employees first bind their account to WeChat.
  await expect(shown(phone, '微信授权')).toBeVisible();
  await phone.close();
});

test('a department is written back whole, as its list shows it', async ({ page, sandbox }) => {
  await enter(page, { employee: 'admin' });
  await openScreen(page, 'Organization');
  await tap(page, '总部(4)');
  await tap(page, '园区大区(3)');
  await manage(page, '园区一店(0)', '编辑本部');
  await labelled(page, '部门名称').fill('园区旗舰店');
  await tap(page, '确定');
  await expect(control(page, '园区旗舰店(0)')).toBeVisible();
  // Each request for the list must have set this flag, or the counts in brackets could differ from
  // one load to the next.
  const listed = callsOf(sandbox, 'getDepartmentsById').map(({ isResign }) => isResign);
  expect(new Set(listed)).toEqual(new Set([true]));
  const managerId = employeeId(2);
  // Only the name was typed, but the parent and the manager must be sent along unchanged.
  const written = [{ parentId: departmentId(3), managerId }];
  expect(callsOf(sandbox, 'editDepartment')).toMatchObject(written);

  // Meanwhile a colleague moves the department, and it must not be moved back.
  await manage(page, '园区旗舰店(0)', '编辑本部');
  await labelled(page, '部门名称').fill('园区一店');
  const moved = sandbox.firm.departments.find(({ name }) => name === '园区旗舰店');
  // This changes the sandbox's record directly, so the open form knows nothing of it.
  Object.assign(moved ?? {}, { parentId: departmentId(1) });
  await tap(page, '确定');
  await expect(shown(page, '未查到数据，请刷新后重试')).toBeVisible();
  // Still the one earlier edit: the page notices the move before it writes.
  expect(callsOf(sandbox, 'editDepartment')).toMatchObject(written);
});

test('a colleague is edited: nothing that was left alone changes, and a failed save loses nothing', async ({
  page,
  sandbox,
}) => {
  await enter(page);
  await openScreen(page, 'Employee');
  await type(page, '请输入搜索内容', '陈浩');
  await tap(page, '陈浩');
  await expect(control(page, '登录号')).toBeVisible();
  await tap(page, '编辑');
  await labelled(page, '电话号码1').fill('13862100093');
  const employee = sandbox.firm.employees.find(({ name }) => name === '陈浩');
  // Stops here with a clear message if the sandbox has no such employee, and lets the type checker
  // rule out undefined.
  if (!employee) throw new Error('no employee');
  // Somebody else gives the colleague a number meanwhile.
  personnelOf(employee, sandbox.firm).workMobile += '|13862100077';
  // The date of birth is taken from the number: after 320501 comes 19920304, hence 1992-03-04.
  await labelled(page, '身份证号').fill('320501199203042462');
  await expect(control(page, '1992年03月04日')).toBeVisible();
  sandbox.order('editEmployee', { code: 50001, message: '系统繁忙' });
  await tap(page, '保存');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await tap(page, '保存');
  // The page shows the new number.
  await expect(control(page, '登录号')).toBeVisible();
  await expect(control(page, '13862100093')).toBeVisible();
  // Three sources meet in the numbers: the first was edited here, the second was left alone, and
  // the third was added by somebody else while the form was open. The sign-in number follows the
  // edited one.
  await expect
    .poll(() => callsOf(sandbox, 'editEmployee').at(-1))
    .toMatchObject({
      loginPhone: '13862100093',
      workMobile: '13862100093|18662010003|13862100077',
      privatePhone: '13962118830|15051400303',
      dateOfBirth: '1992-03-04',
      loginName: '100202',
    });
  // Whoever gets no answer still finds the page and the list as they are by then.
  sandbox.order('setDeptManager', { lost: true });
  await tap(page, '委任');
  await expect(control(page, '卸任')).toBeVisible();
  await expect(shown(page, /\(负责人\)/)).toBeVisible();

  await goBack(page);
  await expect(control(page, '卸任')).toBeVisible();
  // Counted before the dismissal, so that the last line can show that the list changed without
  // being asked for again.
  const asked = callsOf(sandbox, 'employeeList').length;
  await tap(page, '卸任');
  await expect(control(page, '委任')).toBeVisible();
  await expect(shown(page, /\(负责人\)/)).toBeHidden();
  expect(callsOf(sandbox, 'employeeList')).toHaveLength(asked);
});

test('one views the own password, changes it and signs in with the new one', async ({ page, browser, sandbox }) => {
  const employee = '100202';
  await enter(page, { employee });
  await page.getByRole('tab', { name: '我的' }).click();
  await tap(page, '个人中心');
  await labelled(page, '查看密码').click();
  await tap(page, '查看');
  await expect(control(page, '123456')).toBeVisible();

  await labelled(page, '修改密码').click();
  // Two mistakes are made at once, and they come up one after the other: first the new passwords
  // that differ, then the wrong old one.
  await type(page, '请输入您的旧密码', '654321');
  await type(page, '请输入您的新密码', 'spring-2027');
  await type(page, '请再次输入您的新密码', 'spring-2028');
  await tap(page, '确定更改');
  await expect(shown(page, '两次输入的密码不一致，请检查')).toBeVisible();
  await type(page, '请再次输入您的新密码', 'spring-2027');
  await tap(page, '确定更改');
  await expect(shown(page, /旧密码错误/)).toBeVisible();
  await type(page, '请输入您的旧密码', '123456');
  sandbox.order('editPassword', { delay: 2000 });
  // The wait starts before the tap, and the answer takes two seconds, so the user is looking
  // elsewhere when it comes.
  const answer = page.waitForResponse('**/editPasswd');
  await tap(page, '确定更改');
  await lookElsewhere(page, () => answer);
  await expect(control(page, '确定更改')).toBeHidden();
  await expect(control(page, '******')).toBeVisible();
  // Neither new password, the mistyped one included, may stand readable in a recorded request.
  expect(JSON.stringify(sandbox.requests)).not.toContain('spring');

  // In their own record users can change only the photo, the name and the numbers.
  await tap(page, '编辑');
  await expect(control(page, '登录手机号')).toBeVisible();
  await expect(control(page, '所属部门')).toBeHidden();
  await labelled(page, '姓名').fill('陈浩然');
  await tap(page, '保存');
  await expect(control(page, '陈浩然')).toBeVisible();
  await goBack(page);
  await expect(control(page, '个人中心')).toBeVisible();
  await expect(control(page, '陈浩然')).toBeVisible();

  const phone = await browser.newPage({ baseURL: sandbox.url });
  // Signing in with the new password shows that it was really stored.
  await enter(phone, { employee, password: 'spring-2027' });
  await phone.close();
});
