/*
 * Checks how stored id strings become display names and employee entries, with missing and empty
 * input included.
 */
import { namesOf } from '@/components/picker/namesOf';
import { employeesOf, preStartRemindOptions } from './reminderTexts';

// The stored 30|0|360 comes out in the order of the options, so 0 is named first.
test('start times are named from the latest to the earliest, however they were ticked', () => {
  expect(namesOf(preStartRemindOptions, '30|0|360')).toBe('到点提醒、30分钟前、6小时前');
  expect(namesOf(preStartRemindOptions, undefined)).toBe('');
});

test('an employee whom the dictionary lacks is kept', () => {
  expect(employeesOf('EP2|EP1', { EP1: { name: '陈浩' } })).toEqual([
    { employeeId: 'EP2' },
    { employeeId: 'EP1', name: '陈浩' },
  ]);
  expect(employeesOf('', {})).toEqual([]);
});
