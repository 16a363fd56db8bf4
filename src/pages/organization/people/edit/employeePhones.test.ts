/*
 * Checks how the number to sign in with behaves while entries are added, edited and deleted, and
 * which numbers keep a record from being saved. Each case starts from `phonesOf` or `noPhones` and
 * passes the returned value on, since no function changes its argument.
 */
import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import {
  addPhone,
  chooseLogin,
  deletePhone,
  type EmployeePhones,
  editPhone,
  loginOption,
  noPhones,
  phoneFields,
  phonesOf,
  wrongPhones,
} from './employeePhones';

/**
 * The cast is enough because `phonesOf` reads only the three phone fields.
 */
const record = (phones: Partial<EmployeeDetail>) => phones as EmployeeDetail;
const login = (phones: EmployeePhones) => loginOption(phones)?.name;

const [first, second, third, own] = ['13862100001', '13862100002', '13862100003', '13962110001'] as const;
/**
 * `phonesOf` numbers the entries in order, work before private: `first` gets key 1, `second` 2 and
 * `own` 3, so the login is key 2.
 */
const stored = record({ workMobile: `${first}|${second}`, privatePhone: own, loginPhone: second });

test('the number to sign in with follows its entry, whatever is typed there', () => {
  const opened = phonesOf(stored);
  expect(login(opened)).toBe(second);
  const shortened = editPhone(opened, { key: 2, number: second.slice(0, 10) });
  expect(wrongPhones(shortened, opened)).toEqual(['请输入合法的电话号码']);
  expect(login(editPhone(shortened, { key: 2, number: third }))).toBe(third);

  // The login stays on key 2, but an empty number is no option, so `first` stands in until
  // something is typed there again.
  const cleared = editPhone(opened, { key: 2, number: '' });
  expect(phoneFields(cleared)).toEqual({ workMobile: first, privatePhone: own, loginPhone: first });
  expect(login(editPhone(cleared, { key: 2, number: third }))).toBe(third);
});

test('it moves on when its entry is deleted or made private, and is cleared with the last one', () => {
  const opened = phonesOf(stored);
  expect(login(editPhone(opened, { key: 2, type: 'private' }))).toBe(first);
  const deleted = deletePhone(opened, 2);
  expect(login(deleted)).toBe(first);
  expect(login(deletePhone(deleted, 1))).toBeUndefined();
});

test('a stored number to sign in with that is none for work stays until another is picked', () => {
  // `own` is private, so the login is held as text instead of a key, and deleting an entry doesn't
  // move it.
  const opened = phonesOf(record({ ...stored, loginPhone: own }));
  expect(login(deletePhone(opened, 1))).toBe(own);
  expect(login(chooseLogin(opened, '1'))).toBe(first);
});

test('three entries are for work at most', () => {
  let phones = noPhones;
  for (let times = 0; times < 4; times++) phones = addPhone(phones);
  expect(phones.entries.map(({ key, type }) => [key, type])).toEqual([
    [1, 'work'],
    [2, 'work'],
    [3, 'work'],
    [4, 'private'],
  ]);
});

test.each<[string, EmployeePhones, string[]]>([
  ['none', noPhones, ['请填写工作号码']],
  ['an empty one', addPhone(noPhones), ['请填写工作号码']],
  ['only a private one', phonesOf(record({ privatePhone: own })), ['请填写工作号码']],
  ['letters', editPhone(phonesOf(stored), { key: 3, number: '1396211000a' }), ['请输入合法的电话号码']],
  ['an old one that was left alone', phonesOf(record({ workMobile: '0512-66210001' })), []],
])('%s', (_, phones, messages) => {
  // Only the landline counts as stored here, so it passes without having eleven digits, while the
  // number with a letter fails.
  expect(wrongPhones(phones, phonesOf(record({ workMobile: '0512-66210001' })))).toEqual(messages);
});
