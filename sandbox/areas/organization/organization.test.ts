/*
 * Plays whole stories through the sandbox's operations: roles and their rules, limits on customers
 * and phone numbers, a new employee, a new company. Each test opens a firm of its own, changes it
 * the way a client would, and reads the effect back through other operations or another sign-in.
 * Steps build on the ones before them, so their order within a test matters.
 */
import { menuConfig } from '@/api/appConfig';
import type { LoginInfo } from '@/api/record/app/signIn';
import { noRule, type PathRule, ranges } from '@/api/record/organization/dataScope';
import { testFirm } from '../../testFirm';
import { operations } from '../all';

/**
 * "as const" keeps the literal type of deviceType, which would otherwise widen to string.
 */
const device = {
  macAddress: 'D1',
  brand: '测试手机',
  deviceType: 'APP' as const,
  longitude: 120.6,
  latitude: 31.3,
  address: '苏州',
};

function open() {
  const { firm, own, colleague, platform } = testFirm();
  // Being async, it turns a refusal thrown by login into a rejected promise, which is what the
  // tests expect with rejects. The code is read straight from the firm's messages after sending.
  const signIn = async (phone: string) => {
    firm.sms.send(phone);
    const params = { type: 1, phone, code: firm.sms.codeOf(phone), loginDevice: device, loginType: '' };
    // Login is run directly, with no user, since nobody is signed in yet; the cast gives its
    // result a type.
    const { login } = operations as { login: { run(call: object): LoginInfo } };
    return login.run({ params, firm });
  };
  return { firm, own, colleague, platform, signIn };
}

test('what is set for a role holds at the next sign-in of those bound to it', async () => {
  const { own, signIn } = open();
  const { records } = await own('roleList', { roleUserFlag: true });
  const agent = records.find(({ roleName }) => roleName === '业务员');
  const someone = agent?.userBeanList?.[1]?.employeeId ?? '';
  // The test works on a copy, so the role that the other agents share stays as it was.
  await own('copyRole', { roleId: agent?.roleId ?? '', roleName: '业务员-1' });
  const copied = (await own('roleList', {})).records.find(({ roleName }) => roleName === '业务员-1');
  const roleId = copied?.roleId ?? '';
  await own('bindRoles', { roleId, empIds: [someone] });
  // Status 1 switches the menu off: the report menu is missing from the scope after the next
  // sign-in.
  await own('toggleRoleMenus', { roleId, validStatus: 1, menuIdList: [menuConfig.report] });
  // Relies on the order of the paths: the second is for inserting, the third for editing.
  const [, insert, edit] = await own('getRoleAuth', { roleId, menuId: menuConfig.employee });
  await own('saveRoleAuth', {
    roleId,
    menuId: menuConfig.employee,
    list: [
      { pathId: edit?.pathId ?? '', pathRule: noRule },
      { pathId: insert?.pathId ?? '', pathRule: '{"insert":{"close":false}}' },
    ],
  });

  const { loginPhone = '' } = await own('employeeDetail', { employeeId: someone });
  const { dataScope = {} } = await signIn(loginPhone);
  expect(dataScope[menuConfig.report]).toBeUndefined();
  // Only the path with a real rule comes through; the one saved with noRule is left out.
  expect(dataScope[menuConfig.employee]).toEqual({ PA1547813455419498497: '{"insert":{"close":false}}' });
  // Without a role the employee can still sign in, but with an empty scope.
  await own('unbindRoles', { roleId, empIds: [someone] });
  expect((await signIn(loginPhone)).dataScope).toEqual({});
  await own('deleteRole', { roleId });
  await expect(own('roleDetail', { roleId })).rejects.toThrow('角色不存在');
});

test('a role narrows the customers that its people see, and how often they look up a number', async () => {
  const { firm, own, colleague } = open();
  const {
    employeeId = '',
    roleId = '',
    departmentId,
  } = firm.employees.find(({ loginName }) => loginName === '100202') ?? {};
  const agent = colleague(employeeId);
  const menuId = menuConfig.customerList;
  // Gives every path of the customer list the same rule. Each call takes the place of the rule
  // before, which the growing result further down depends on.
  const set = async (rule: PathRule) => {
    const paths = await own('getRoleAuth', { roleId, menuId });
    const list = paths.map(({ pathId }) => ({ pathId, pathRule: JSON.stringify(rule) }));
    await own('saveRoleAuth', { roleId, menuId, list });
  };
  // The page is large enough to hold all customers, so whole lists can be compared.
  const seen = async () => (await agent('customerList', { pageSize: 9999 })).data;
  // The yardstick for what follows, so it has to be read before the first rule is set.
  const all = await seen();

  await set({ view: { limits: { 1: { limit: true, value: ranges.own } } } });
  const mine = all.filter(({ topEmployeeId }) => topEmployeeId === employeeId);
  // Without this, two empty lists would pass the next comparison.
  expect(mine.length).toBeGreaterThan(0);
  expect(await seen()).toEqual(mine);
  // Choosing the agent's own department brings in the customers of colleagues there, so more must
  // show than with the agent's own alone.
  await set({ view: { limits: { 1: { limit: true, value: ranges.chosen, depts: [{ id: departmentId ?? '' }] } } } });
  expect((await seen()).length).toBeGreaterThan(mine.length);
  // City and district codes joined by "|". Some customers must remain, but not all, which shows
  // that the limit really filters.
  await set({ view: { limits: { 2: { limit: true, value: [{ id: '320500|320508' }] } } } });
  const inArea = await seen();
  expect(inArea.length).toBeGreaterThan(0);
  expect(inArea.length).toBeLessThan(all.length);

  // One look a day is allowed, so the first call goes through and the second is refused.
  await set({ phone: { limits: { 4: { limit: true, value: 1 } } } });
  const { myCustomerNo = '' } = mine[0] ?? {};
  const [contact] = await agent('customerContactList', { myCustomerNo });
  const look = () =>
    agent('getFullPhone', { myCustomerNo, contactNo: contact?.contactsId ?? '', phoneType: 1, personalPay: 1 });
  await look();
  await expect(look()).rejects.toThrow('今天查看号码的次数已用完');

  // With the menu switched off the request is refused outright; it doesn't just return an empty
  // list.
  await own('toggleRoleMenus', { roleId, validStatus: 1, menuIdList: [menuId] });
  await expect(seen()).rejects.toThrow('您没有此功能的权限');
});

test('a new employee signs in with the login number, and keeps what an edit doesn’t send', async () => {
  const { own, signIn } = open();
  const [top] = (await own('departmentList', { isResign: true })).records;
  const parentId = top?.departmentId ?? '';
  const { departmentId } = await own('addDepartment', { parentId, name: '新店', callDeduction: true });
  // The new department can be expected at the front because children are sorted by their last
  // update, newest first.
  expect((await own('getDepartmentsById', { parentId, isResign: true }))[0]).toMatchObject({
    departmentId,
    name: '新店',
  });

  // The second work number becomes the login number later on, while the private one is there to be
  // cleared.
  const phones = { loginPhone: '13900000001', workMobile: '13900000001|13900000002', privatePhone: '13900000003' };
  const given = { name: '新同事', departmentId, employeeNumber: '9001', school: '苏州大学', ...phones };
  await own('addEmployee', given);
  // Adding returns nothing, so the new employee's id is learned from signing in.
  const { userInfo } = await signIn('13900000001');
  expect(userInfo).toMatchObject({ name: '新同事', departmentName: '新店' });
  const { employeeId } = userInfo;
  const { id } = await own('employeeDetail', { employeeId });
  // Edits by the "UR" id, which has to be turned back into the employee's id. "$" stands for no
  // private numbers, as leaving the field out would keep them.
  await own('editEmployee', { id, loginPhone: '13900000002', privatePhone: '$' });
  // The old number must stop working once it is replaced.
  await expect(signIn('13900000001')).rejects.toThrow('该手机号尚未注册');
  await signIn('13900000002');
  // Work numbers and school weren't part of the edit and have to come back unchanged.
  const changed = { loginPhone: '13900000002', privatePhone: '', workMobile: phones.workMobile, school: '苏州大学' };
  expect(await own('employeeDetail', { employeeId })).toMatchObject(changed);
});

test('a company is settled step by step, stays in the list meanwhile, and is its administrator’s then', async () => {
  const { own, platform, signIn } = open();
  const firstContactPhone = '13900000009';
  const facts = { name: '太仓江海房产', companyAlias: '江海', mainCityCode: '320500', firstContactPhone };
  const secondaryCityCodes = [{ cityCode: '320200' }];
  // The first step returns the companyId; the later ones go by the record's own id, which is
  // fetched next.
  const { companyId = '' } = await platform('companySettled', { settleNode: 1, ...facts, secondaryCityCodes });
  const { id } = await platform('companyDetail', { companyId });
  // Sends only what this step adds; the final check shows that the facts of the first step are
  // still there.
  await platform('companySettled', { id, settleNode: 3, authorizedOpening: { accountQuantity: '5' } });
  expect((await platform('companyList', { criteria: '太仓' })).records).toMatchObject([{ companyId, settleNode: 3 }]);
  // The last step: 5 is sent, but a settled company is kept with settleNode 0, which the next
  // lines filter by and check.
  await platform('companySettled', { id, settleNode: 5 });
  expect((await platform('companyList', { criteria: '太仓', settleNode: 0 })).records).toHaveLength(1);
  // Lists and objects that were sent come back as JSON text.
  expect(await platform('companyDetail', { companyId })).toMatchObject({
    ...facts,
    settleNode: 0,
    secondaryCityCodes: '[{"cityCode":"320200"}]',
    authorizedOpening: '{"accountQuantity":"5"}',
  });
  // For staff of another company the new one doesn't exist, and their own list still holds a
  // single company.
  await expect(own('companyDetail', { companyId })).rejects.toThrow('公司不存在');
  expect((await own('companyList', {})).records).toHaveLength(1);

  // The first contact's phone is the administrator's login number, as openFirm sets it.
  const { userInfo, dataScope = {} } = await signIn(firstContactPhone);
  expect(userInfo).toMatchObject({ companyId, companyName: facts.name });
  // The new administrator may manage roles, but settling companies is not among the rights.
  expect(Object.keys(dataScope)).toContain(menuConfig.role);
  expect(Object.keys(dataScope)).not.toContain(menuConfig.settleCompany);
  expect(await platform('companyBalance', { companyId })).toEqual({ companyBalance: 0 });
});
