/*
 * Sets rights, limits, alarms and device authorisations as an administrator, and checks them in
 * the screens, in the stored role and as another employee. Several walks change the stored role
 * behind an open screen or make a request fail, to prove that saving touches nothing but what the
 * user changed. The objects found through `roles` are the sandbox's own, so writing to them acts
 * like a change made elsewhere, and reading them shows what was really saved.
 */
import { menuConfig } from '@/api/appConfig';
import type { RoleAuthConfig } from '@/api/record/organization/role';
import { departmentId } from '../sandbox/areas/organization/departments';
import { roleId, roles } from '../sandbox/areas/organization/role/roles';
import { viewings } from '../sandbox/areas/viewing/viewings';
import { enter, openScreen } from './steps';
import { callsOf, control, expect, goBack, labelled, noAnswer, shown, tap, test, type } from './walk';

test('what is set for a copied role holds for those bound to it', async ({ page, browser, sandbox }) => {
  await enter(page, { employee: 'admin' });
  await tap(page, '我的');
  await expect(control(page, '人员')).toBeVisible();
  await tap(page, '角色权限');
  await expect(shown(page, '见习经纪人')).toBeVisible();
  // The third copy button belongs to the role whose name, with -1 added, is proposed for the copy.
  await page.getByText('复制', { exact: true }).nth(2).click();
  const name = page.getByPlaceholder('请输入角色名称');
  await expect(name).toHaveValue('业务员-1');
  sandbox.order('copyRole', { code: 50001, message: '系统繁忙' });
  await tap(page, '确定');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await expect(name).toHaveValue('业务员-1');
  await tap(page, '确定');
  await expect(name).toBeHidden();

  await tap(page, '业务员-1');
  await expect(shown(page, '该角色暂未绑定人员')).toBeVisible();
  // Deleting is offered as long as nobody is bound to the role, and goes once somebody is.
  await expect(control(page, '删除')).toBeVisible();
  await tap(page, '新增');
  await type(page, '请输入搜索内容', '陈浩');
  // Waits until the search has narrowed the list, so that the tap does not hit one that is about
  // to change.
  await expect(shown(page, '许志强')).toBeHidden();
  await tap(page, '陈浩');
  await expect(shown(page, '已选：陈浩')).toBeVisible();
  await tap(page, '确定');
  await expect(labelled(page, '解绑陈浩')).toBeVisible();
  await expect(control(page, '删除')).toBeHidden();

  await tap(page, '权限管理');
  await labelled(page, '人员入口').click();
  await tap(page, '关闭');
  await expect(labelled(page, '人员入口')).not.toBeChecked();
  await tap(page, '带看单');
  await labelled(page, '跨部').click();
  await tap(page, '保存');
  await expect(shown(page, '请选择跨部信息')).toBeVisible();
  // The choice across departments lacks its details, so the app must stop it without sending
  // anything.
  expect(callsOf(sandbox, 'saveRoleAuth')).toEqual([]);
  await labelled(page, '本部').click();
  await tap(page, '保存');
  await expect(shown(page, '权限设置')).toBeVisible();

  // A page made by the browser has a context of its own, so this employee signs in beside the
  // administrator. It happens after saving, so the new rights already apply.
  const agent = await browser.newPage();
  await enter(agent, { employee: '100202' });
  await tap(agent, '我的');
  await expect(control(agent, '公司')).toBeVisible();
  await expect(control(agent, '人员')).toBeHidden();
  // Finds a viewing of the department that department 4 does not also keep; one without
  // `keepDepartmentId` passes too. Otherwise the viewing of department 8 could be open to the
  // employee for that other reason.
  const viewingOf = (department: number) =>
    viewings(sandbox.firm).find(
      (one) => one.departmentId === departmentId(department) && !one.keepDepartmentId?.includes(departmentId(4)),
    )?.lookId ?? '';
  await openScreen(agent, 'TakeDetail', { id: viewingOf(4) });
  await expect(agent.getByText('附件资料')).toHaveCount(2);
  await goBack(agent);
  await openScreen(agent, 'TakeDetail', { id: viewingOf(8) });
  // Waits for the details first, since a count on a half-filled screen would prove little. The
  // heading stands twice for department 4 and once for 8, which shows that the right ends at the
  // own department.
  await expect(shown(agent, '操作分析')).toBeVisible();
  await expect(agent.getByText('附件资料')).toHaveCount(1);
});

test('a general rule changes nothing that was set elsewhere meanwhile', async ({ page, sandbox }) => {
  const id = roleId('trainee');
  const role = roles(sandbox.firm).find((one) => one.roleId === id);
  // Parsed afresh at each call, so it gives what is stored at that moment.
  const rules = (): RoleAuthConfig => JSON.parse(role?.roleAuthConfig ?? '{}');
  await enter(page, { employee: 'admin' });
  sandbox.order('roleDetail', { code: 50001, message: '系统繁忙' });
  await openScreen(page, 'CommonAuthConfig', { id });
  await tap(page, '刷新');
  await labelled(page, '强制拨打限制').click();
  // Another rule is stored after the screen has loaded and before the switch is confirmed. Saving
  // the screen's older copy would wipe out the 30; both changes must be there afterwards.
  Object.assign(role ?? {}, { roleAuthConfig: JSON.stringify({ ...rules(), privateMcLimit: 30 }) });
  await tap(page, '开启');
  await expect(shown(page, '30个')).toBeVisible();
  expect(rules()).toEqual({ cameraLimit: false, contactsLimit: false, followUpLimit: true, privateMcLimit: 30 });

  // The role is read again before a change is written. If that fails nothing may be saved, so
  // `editRole` stays at the one call from before and `cameraLimit` at false.
  sandbox.order('roleDetail', { code: 50001, message: '系统繁忙' });
  await labelled(page, 'APP相册权限').click();
  await tap(page, '开启');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await expect.poll(() => callsOf(sandbox, 'editRole').length).toBe(1);
  await tap(page, '30个');
  await tap(page, '不限制');
  await expect(shown(page, '30个')).toBeHidden();
  // Lifting the limit removes `privateMcLimit` altogether; a stored 0 or null would fail here.
  expect(rules()).toEqual({ cameraLimit: false, contactsLimit: false, followUpLimit: true });

  await openScreen(page, 'AuthDetail', { roleId: id, menuId: menuConfig.login });
  await tap(page, '同意登录授权');
  const path = 'PA1550023905603035137';
  // Stored while the screen is open. The screen adds `confirm`, and the result must hold both
  // parts.
  role?.rules.set(path, '{"cancel":{"close":true}}');
  await tap(page, '保存');
  await expect(control(page, '同意登录授权')).toBeHidden();
  expect(JSON.parse(role?.rules.get(path) ?? '{}')).toEqual({ confirm: { close: true }, cancel: { close: true } });
});

test('an alarm that was switched off without an answer is switched on again as it was', async ({ page, sandbox }) => {
  const id = roleId('trainee');
  const role = roles(sandbox.firm).find((one) => one.roleId === id);
  // `timeRange` is a number and `times` a string. The comparison at the end tells 5 from '5', so
  // the types must survive as well.
  const highRiskNotify = { getPhone: { timeRange: 60, times: '5', upwardNotifyLevel: '1', close: false } };
  Object.assign(role ?? {}, { roleAuthConfig: JSON.stringify({ highRiskNotify }) });
  const stored = () => JSON.parse(role?.roleAuthConfig ?? '{}').highRiskNotify;
  await enter(page, { employee: 'admin' });
  await openScreen(page, 'CommonAuthConfig', { id });
  await page.getByText('编辑', { exact: true }).nth(1).click();
  await labelled(page, '查号码').click();
  // The change is carried out but its answer gets lost: the screen reports a failure while the
  // stored alarm is already gone.
  sandbox.order('editRole', { lost: true });
  await tap(page, '确定');
  await expect(shown(page, noAnswer)).toBeVisible();
  expect(stored()).toEqual({});
  await labelled(page, '查号码').click();
  // The earlier values are still in the form, so switching on again can restore the alarm in full.
  await expect(labelled(page, '查看次数>')).toHaveValue('5');
  await tap(page, '确定');
  await expect(shown(page, '【60分钟内】')).toBeVisible();
  expect(stored()).toEqual(highRiskNotify);
});

test('a user who may change no role sees what they allow, and devices without a way to authorise them', async ({
  page,
}) => {
  await enter(page, { employee: '100213' });
  await openScreen(page, 'Auth', { roleId: roleId('agent') });
  await labelled(page, '报表入口').click();
  // The switch can be tapped here, but it leads to a notice instead of a change.
  await expect(shown(page, '您暂无该无权限')).toBeVisible();
  await openScreen(page, 'CommonAuthConfig', { id: roleId('agent') });
  await expect(shown(page, '转客户限制')).toBeVisible();
  await expect(control(page, '编辑')).toBeHidden();
  await expect(labelled(page, 'APP相册权限')).toBeDisabled();
  await openScreen(page, 'LoginAuth');
  await expect(control(page, '同意授权')).toBeDisabled();
  await expect(control(page, '历史登录')).toBeEnabled();
});

test('a device is authorised with a remark, and no longer', async ({ page, sandbox }) => {
  await enter(page, { employee: 'admin' });
  await openScreen(page, 'LoginAuth');
  await shown(page, '同意授权').click();
  // Blanks are a remark too.
  await type(page, '请输入授权备注', ' ');
  sandbox.order('toggleLoginAuth', { code: 50001, message: '系统繁忙' });
  await tap(page, '确定');
  await expect(shown(page, '50001:系统繁忙')).toBeVisible();
  await tap(page, '确定');
  await expect(page.getByPlaceholder('请输入授权备注')).toBeHidden();
  await expect(shown(page, '已授权')).toBeVisible();
  // The refused first call already names the device, and the withdrawal must name the same one.
  const [{ id } = { id: '' }] = callsOf(sandbox, 'toggleLoginAuth') as { id: string }[];
  await shown(page, '取消授权').click();
  await expect(shown(page, '确认取消该设备的登录授权么？')).toBeVisible();
  await tap(page, '确认');
  // Exact equality: a withdrawal carries no remark.
  await expect.poll(() => callsOf(sandbox, 'toggleLoginAuth').at(-1)).toEqual({ id, status: false });
  await shown(page, '其他信息').click();
  await expect(shown(page, '最后登录地址')).toBeVisible();
});
