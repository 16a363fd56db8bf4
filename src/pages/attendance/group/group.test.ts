import dayjs from 'dayjs';
import type { AttendanceGroupDetail } from '@/api/record/attendance/attendanceGroup';
import { draftOf, editedGroup, groupParams, newDraft } from './groupDraft';
import { hoursText, publicDaysText, publicRestText } from './groupTexts';

test.each([
  [{ type: '2', day: '1|15|8' }, '每月1、15、8日', '1日、15日、8日'],
  [{ type: '1', day: '6|7' }, '每周六、日', '周六、周日'],
  [{ type: '', day: '6' }, '', '周六'],
  [{ type: '1', day: '' }, '', ''],
  [{}, '', ''],
])('the public rest days %j', (holiday, summary, days) => {
  expect([publicRestText(holiday), publicDaysText(holiday)]).toEqual([summary, days]);
});

test('hours stand only where both are set', () => {
  expect([hoursText('09:00:00', '18:30:00'), hoursText('09:00:00'), hoursText()]).toEqual(['09:00-18:30', '', '']);
});

test('a new group works from nine on, and its rotation begins on this week’s Monday', () => {
  const sunday = dayjs('2025-03-09T15:20:00');
  expect(groupParams({ ...newDraft(sunday), name: '早班', eps: [{ employeeId: 'EP1' }] })).toEqual({
    name: '早班',
    employeeIds: ['EP1'],
    workStartTime: '09:00:00',
    workEndTime: '18:30:00',
    rulePeriod: 7,
    restRule: '',
    ruleStartTime: '2025-03-03 00:00:00',
    validStartTime: '2025-03-10 15:20:00',
    publicHoliday: '{"holidayFlag":true}',
  });
});

test('an edited group sends back what it had, with its members of all departments', () => {
  const rules = {
    name: '早班',
    workStartTime: '08:15:00',
    workEndTime: '17:30:00',
    rulePeriod: 14,
    restRule: '5,6,12',
    ruleStartTime: '2024-01-01 00:00:00',
    validStartTime: '2024-01-02 08:00:00',
    publicHoliday: '{"type":"2","day":"1|15","holidayFlag":false}',
  };
  const group: AttendanceGroupDetail = {
    ...rules,
    id: '1',
    attendanceId: 'AT1',
    participantsAttendanceList: [
      { departmentId: 'DP1', participateEmployeeIds: ['a', 'b'] },
      { departmentId: 'DP2' },
      { departmentId: 'DP3', participateEmployeeIds: ['c'] },
    ],
  };
  const draft = draftOf(group, { b: { name: '陈浩' } });
  expect(draft).toMatchObject({ attendanceId: 'AT1', oldIds: ['a', 'b', 'c'], lunchTime: undefined });
  expect(draft.eps[1]).toEqual({ employeeId: 'b', name: '陈浩' });
  expect(groupParams(draft)).toEqual({ ...rules, employeeIds: ['a', 'b', 'c'] });
  expect(groupParams(draft, [{ employeeId: 'b' }]).employeeIds).toEqual(['a', 'c']);
});

test('an edit of a group leaves alone what others have changed meanwhile', () => {
  const stored: AttendanceGroupDetail = { id: '1', attendanceId: 'AT1', name: '早班', restRule: '6', rulePeriod: 7 };
  const of = (...ids: string[]) => ({
    participantsAttendanceList: [{ departmentId: 'DP1', participateEmployeeIds: ids }],
  });
  const opened = draftOf({ ...stored, ...of('a', 'b', 'c') }, {});
  const edited = groupParams({
    ...opened,
    name: '晚班',
    eps: [{ employeeId: 'a' }, { employeeId: 'b' }, { employeeId: 'd' }],
  });
  const now = { ...stored, ...of('a', 'c', 'e'), restRule: '5,6' };
  expect(editedGroup(now, opened, edited)).toMatchObject({
    name: '晚班',
    restRule: '5,6',
    employeeIds: ['a', 'e', 'd'],
  });
});
