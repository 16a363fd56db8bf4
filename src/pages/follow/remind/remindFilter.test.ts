/*
 * Checks which parameters `remindQuery` derives from a filter, and which it leaves out.
 */
import { remindQuery, startFilter } from './remindFilter';

test('the list asks for no more than what is chosen', () => {
  const orders = [{ asc: false, column: 'remind_time' }];
  const employees = [{ employeeId: 'EP1' }, { employeeId: 'EP2' }];
  expect(remindQuery(startFilter)).toEqual({ orders, remindStatusList: [0, 1] });
  expect(remindQuery({ time: '2025-03-07', org: { departmentId: 'D1', employees: [] } })).toEqual({
    orders,
    departmentId: 'D1',
  });
  // With `correctTime` the day becomes its first and last second, and chosen employees take the
  // place of their department.
  expect(remindQuery({ time: '2025-03-07', correctTime: true, org: { departmentId: 'D1', employees } })).toEqual({
    orders,
    startTime: '2025-03-07 00:00:00',
    endTime: '2025-03-07 23:59:59',
    remindEmployeeId: 'EP1|EP2',
  });
});
