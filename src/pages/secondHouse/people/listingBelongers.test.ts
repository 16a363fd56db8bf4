/*
 * Checks that belongers read from a listing and written back keep their places, and that an
 * employee's current department replaces the stored one.
 */
import { belongersOf, sentBelongers } from './listingBelongers';

const names = { EP1: { employeeId: 'EP1', departmentId: 'DP9', name: '陈浩' } };
/**
 * Each of the five columns is written even if nobody is there, and the JSON column is then an
 * empty string, not '[]'.
 */
const nobody = {
  validSaleUser: '',
  validSaleDepartment: '',
  validRentUser: '',
  validRentDepartment: '',
  ascriptionManJson: '',
};
/**
 * The JSON is compared as text, so the order of the keys in these entries matters too.
 */
const others = (...entries: object[]) => JSON.stringify(entries);

test.each([
  [{}, nobody],
  [
    // EP1 has moved to another department since.
    { validSaleUser: 'EP1', validSaleDepartment: 'DP1', ascriptionManJson: others({ employeeId: 'EP1', index: 1 }) },
    {
      ...nobody,
      validSaleUser: 'EP1',
      validSaleDepartment: 'DP9',
      ascriptionManJson: others({ employeeId: 'EP1', departmentId: 'DP9', index: 1 }),
    },
  ],
  [
    // `names` has neither of them.
    {
      validRentUser: 'EP2',
      validRentDepartment: 'DP2',
      ascriptionManJson: others({ employeeId: 'EP3', departmentId: 'DP3', index: 2 }),
    },
    {
      ...nobody,
      validRentUser: 'EP2',
      validRentDepartment: 'DP2',
      ascriptionManJson: others({ employeeId: 'EP3', departmentId: 'DP3', index: 2 }),
    },
  ],
])('%j is written back as %j', (stored, sent) => expect(sentBelongers(belongersOf(stored, names))).toEqual(sent));

// Place 0 is the sale, so its employee and department must both be cleared.
test('a place that was emptied is written as empty', () =>
  expect(sentBelongers({ ...belongersOf({ validSaleUser: 'EP1' }, names), 0: undefined })).toEqual(nobody));
