/*
 * Checks what is sent when an employee is edited or added, and which number to sign in with
 * survives when the record was changed elsewhere in the meantime. The cases run the real
 * conversions from record to form values and back, without mocks.
 */
import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import { joinedLogin, type PhoneFields, phonesOf } from './employeePhones';
import { editedEmployee, newEmployee, valuesOf } from './employeeValues';

const opened: EmployeeDetail = {
  id: 'UR1',
  employeeId: 'EP1',
  name: '林晓雯',
  employeeNumber: 100201,
  entryDate: '2024-03-01 08:15:00',
  workMobile: '13862100001|13862100002',
  loginPhone: '13862100001',
  address: '苏州市工业园区',
  isEnableIntegral: true,
};

test('what is sent of an edit fits the record', () => {
  const edited = { ...valuesOf(opened), addressInfo: { address: '苏州市姑苏区', latitude: 31.987654321 } };
  // The form keeps only the date, so 08:15 comes back as 09:00. The latitude is rounded to eight
  // decimals, and the longitude stays undefined because the new place has none.
  expect(editedEmployee(edited, opened)).toEqual({
    ...opened,
    employeeNumber: '100201',
    entryDate: '2024-03-01 09:00:00',
    address: '苏州市姑苏区',
    latitude: 31.98765432,
    longitude: undefined,
    privatePhone: '$',
  });
});

const [a, b, own] = ['13862100001', '13862100002', '13962110001'] as const;

test.each<[string, PhoneFields, PhoneFields, string | undefined]>([
  ['the chosen one', { workMobile: `${a}|${b}`, loginPhone: b }, { workMobile: `${a}|${b}`, loginPhone: a }, b],
  ['a chosen one that is gone by now', { workMobile: a, loginPhone: b }, { workMobile: a, loginPhone: a }, a],
  [
    'one that was chosen by now, but deleted here',
    { workMobile: a, loginPhone: b },
    { workMobile: b, loginPhone: b },
    a,
  ],
  ['one that never was for work', { workMobile: a, loginPhone: own }, { workMobile: a, loginPhone: own }, own],
  ['none', { workMobile: a }, { workMobile: a }, a],
])('to sign in with: %s', (_, joined, now, login) => {
  // In the deleted case, `b` is gone from the joined work numbers but was one for work in the
  // stored record, so it is dropped and `a` takes over.
  expect(joinedLogin(joined, now)).toBe(login);
});

test('a new employee gets any seat, the chosen ones, or none', () => {
  const add = (type: 'random' | 'choose', seats: string[]) =>
    newEmployee({
      entryDate: '2024-03-01',
      phones: phonesOf(opened),
      seats: { type, seats: seats.map((number) => ({ id: number, number })) },
    });
  // There is no private number here: `newEmployee` leaves the field out, whereas an edit sends
  // `$`.
  const common = { entryDate: '2024-03-01 09:00:00', workMobile: opened.workMobile, loginPhone: opened.loginPhone };
  expect(add('random', [])).toEqual({ ...common, randomSeat: true });
  expect(add('choose', ['ZX1', 'ZX2'])).toEqual({ ...common, seatNo: 'ZX1|ZX2' });
  // Choosing without any seat sends neither `randomSeat` nor `seatNo`.
  expect(add('choose', [])).toEqual(common);
});
