/*
 * Opens three editors of one customer in turn, changes the sandbox's record behind each open form
 * as a colleague would, saves, and checks that both changes are there. The objects taken from the
 * sandbox are live: the walk writes to them directly and later reads from the same references what
 * the app's save has done.
 */
import { contactsOf } from '../sandbox/areas/customer/contacts';
import { customers } from '../sandbox/areas/customer/customers';
import { employeeId } from '../sandbox/areas/organization/employees';
import { managerOf } from './customers';
import { enter, openScreen } from './steps';
import { control, expect, labelled, shown, tap, test } from './walk';

test('editors of a customer undo nothing that a colleague has saved since they were opened', async ({
  page,
  sandbox: { firm },
}) => {
  const manager = managerOf(firm).employeeId;
  const customer = customers(firm).find(({ topEmployeeId }) => topEmployeeId === manager);
  if (!customer) throw new Error('The store manager has no customers');
  const { myCustomerNo } = customer;
  const belongers = (...places: [employee: string, index: number][]) =>
    JSON.stringify(places.map(([employee, index]) => ({ employeeId: employee, index })));
  customer.ascriptionManJson = belongers([manager, 0], [employeeId(3), 1]);
  customer.handingOverHouse = 'KV1';
  await enter(page);

  await openScreen(page, 'CustomerBacisInfo', { id: myCustomerNo });
  await labelled(page, '备注').fill('只看南北通透');
  // The form was opened before this change, so a save that sent back its whole old copy would undo
  // the new room number.
  customer.roomNum = 5;
  await tap(page, '保存');
  await expect(labelled(page, '备注')).toBeHidden();
  expect(customer).toMatchObject({ remarks: '只看南北通透', roomNum: 5 });

  const [contact] = contactsOf(customer, firm);
  await openScreen(page, 'CustomerContactInfo', { myCustomerNo, contactsId: contact?.contactsId });
  await labelled(page, '就职单位').fill('栖岸地产');
  Object.assign(contact ?? {}, { wechatNumber: 'wx_neu' });
  await tap(page, '保存');
  await expect(control(page, '就职单位')).toBeHidden();
  expect(contact).toMatchObject({ company: '栖岸地产', wechatNumber: 'wx_neu' });

  await openScreen(page, 'Belonger', { myCustomerNo });
  await labelled(page, '删除第二归属人').click();
  // The form knows two belongers and drops employeeId(3), while the record gains employeeId(4) at
  // index 2. Indexes 0 and 2 must remain: the removal holds, the newcomer stays, and nothing is
  // renumbered. toBe compares the JSON as text, so the order of entries counts too.
  customer.ascriptionManJson = belongers([manager, 0], [employeeId(3), 1], [employeeId(4), 2]);
  await tap(page, '保存');
  await expect(shown(page, '归属人信息编辑')).toBeHidden();
  expect(customer.ascriptionManJson).toBe(belongers([manager, 0], [employeeId(4), 2]));
});
