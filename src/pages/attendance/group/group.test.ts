/*
 * Tests the texts for hours and rest days, and the way of a group from the server through the
 * editor to the parameters that save it. `draftOf` reads the stored group, `editOf` reduces it to
 * an edit, `draftFrom` applies that to a list of members, and `groupParams` builds what is sent.
 * The last test also lays an edit over a newer state of the group.
 */
import dayjs from 'dayjs';
import type { AttendanceGroupDetail } from '@/api/record/attendance/attendanceGroup';
import { laidOver } from '@/components/form/editor/laidOver';
import { draftFrom, draftOf, editOf, groupParams, newDraft } from './groupDraft';
import { hoursText, publicDaysText, publicRestText } from './groupTexts';

// Days keep their stored order, so 8 stays behind 15. Without a type the summary is empty, but the
// single days still read as weekdays, since only type 2 is monthly.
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
  // Sunday is day 0, so (0 + 6) % 7 = 6 days are taken off, which leads back to the 3rd. The start
  // of validity is one day on, with the time of day kept.
  const sunday = dayjs('2025-03-09T15:20:00');
  const typed = { ...newDraft(sunday), name: '早班', eps: [{ employeeId: 'EP1' }] };
  // The member arrives through `joined`, as the group had none before. Type and day are undefined
  // and so vanish from the JSON.
  expect(groupParams(draftFrom(editOf(typed, []), []))).toEqual({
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
  // None of the times or the period equals a default of a new group, so a default slipping in
  // would show.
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
  expect(draft).toMatchObject({ attendanceId: 'AT1', lunchTime: undefined });
  expect(draft.eps[1]).toEqual({ employeeId: 'b', name: '陈浩' });
  expect(groupParams(draft)).toEqual({ ...rules, employeeIds: ['a', 'b', 'c'] });
  // `leftOut` affects just the parameters; the draft keeps b.
  expect(groupParams(draft, [{ employeeId: 'b' }]).employeeIds).toEqual(['a', 'c']);
});

// The strings are compared as they are, so `draftFrom` must build the keys in the order type, day,
// holidayFlag. An object without any set key is sent as an empty string, not as "{}".
test.each(['', '{"type":"","day":"","holidayFlag":true}', '{"type":"1","day":"6|7"}'])(
  'the public rest days %j go back as they were stored',
  (publicHoliday) => {
    const draft = draftOf({ id: '1', attendanceId: 'AT1', publicHoliday }, {});
    expect(groupParams(draftFrom(editOf(draft, []), [])).publicHoliday).toBe(publicHoliday);
  },
);

test('an edit of a group leaves alone what others have changed meanwhile', () => {
  const of = (restRule: string, publicHoliday: string, ...ids: string[]) =>
    draftOf(
      {
        id: '1',
        attendanceId: 'AT1',
        name: '早班',
        rulePeriod: 7,
        restRule,
        publicHoliday,
        participantsAttendanceList: [{ departmentId: 'DP1', participateEmployeeIds: ids }],
      },
      {},
    );
  const opened = of('6', '{"type":"2","day":"1"}', 'a', 'b', 'c');
  const eps = ['a', 'b', 'd'].map((employeeId) => ({ employeeId }));
  const edited = editOf({ ...opened, name: '晚班', eps }, opened.eps);
  // Members a and b are in both lists and so appear in neither part of the edit.
  expect(edited).toMatchObject({ joined: [{ employeeId: 'd' }], left: ['c'] });
  expect(groupParams(draftFrom(edited, opened.eps)).employeeIds).toEqual(['a', 'b', 'd']);

  // Meanwhile b has gone, e has come and the rest days have changed.
  const now = of('5,6', '{"type":"2","day":"1|15"}', 'a', 'c', 'e');
  const lists = { joined: 'employeeId' };
  const newest = laidOver(editOf(now, now.eps), { opened: editOf(opened, opened.eps), edited, lists });
  // Only the name and the members were edited, so the rest is the newer state. From a, c and e the
  // edit takes c and adds d; b doesn't return, as the edit never named it.
  expect(groupParams(draftFrom(newest, now.eps))).toMatchObject({
    name: '晚班',
    restRule: '5,6',
    publicHoliday: '{"type":"2","day":"1|15"}',
    employeeIds: ['a', 'e', 'd'],
  });
  // Each rest day carries its type, so after a switch to weekly "1:6" counts and "2:15" is
  // dropped.
  expect(draftFrom({ ...newest, restType: '1', restDays: ['1:6', '2:15'] }, []).publicHoliday.day).toBe('6');
});
