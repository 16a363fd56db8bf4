/*
 * Checks that stored places survive the way through `storedSlots` and `sentSlots`: gaps between
 * places stay, names are dropped, and a missing department is filled in from `names`.
 */
import { sentSlots, storedSlots } from './belongerSlots';

const names = { EP1: { employeeId: 'EP1', departmentId: 'DP1', name: '陈浩' } };

test.each([
  [[{ employeeId: 'EP1', index: 3 }], [{ employeeId: 'EP1', departmentId: 'DP1', index: 3 }]],
  // Somebody whom the names lack.
  [
    [
      { employeeId: 'EP1', index: 0 },
      { employeeId: 'EP2', departmentId: 'DP2', name: '沈悦', index: 1 },
    ],
    [
      { employeeId: 'EP1', departmentId: 'DP1', index: 0 },
      { employeeId: 'EP2', departmentId: 'DP2', index: 1 },
    ],
  ],
  [undefined, []],
])('%j is kept as %j', (stored, sent) => {
  // `stored &&` hands undefined on as it is, like a record without any stored JSON.
  expect(sentSlots(storedSlots(stored && JSON.stringify(stored), names))).toEqual(sent);
});
