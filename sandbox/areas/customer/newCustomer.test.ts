/*
 * Checks that a customer made after the records were filled has no visits, calls or reminders, by
 * asking the same operations that a client would call.
 */
import { makeRecords } from '../../backend/records';
import { createFirm } from '../../firm';
import { operations } from '../all';
import { newCustomer } from './newCustomer';

test('whoever comes later has no past', async () => {
  const firm = createFirm();
  makeRecords(firm);
  const [user] = firm.employees;
  if (!user) throw new Error('nobody works here');
  const { myCustomerNo } = newCustomer(firm, user, { contactsBase: '{"name":"沈清和"}' });
  const ask = (name: 'takeLookList' | 'getFullPhoneLog' | 'remindList', params: object) =>
    (operations[name] as (call: object) => unknown)({ params, user, firm });

  expect(await ask('takeLookList', { customerId: myCustomerNo })).toMatchObject({ total: 0 });
  expect(await ask('getFullPhoneLog', { myCustomerNo })).toMatchObject({ total: 0 });
  expect(await ask('remindList', { type: 1, relatedNo: myCustomerNo })).toMatchObject({ total: 0 });
  // The same list without the customer's number is not empty, so the zero above comes from
  // narrowing it down.
  expect(await ask('remindList', { type: 1 })).not.toMatchObject({ total: 0 });
});
