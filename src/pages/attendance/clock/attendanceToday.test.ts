/*
 * Checks how a backend rule becomes a day, which punch is offered at a given time and how long the
 * employee has worked. Each case builds a rule from the small helpers and sends it through
 * `todayOf`, so the later tables cover the parsing too. The clock is passed in as a string, which
 * keeps the results independent of the real time.
 */
import { type AttendanceRule, punchKinds } from '@/api/record/attendance/attendance';
import { offerAt, todayOf, workedTime } from './attendanceToday';

const { workStart, workEnd, lunchStart, lunchEnd } = punchKinds;
const hours = { workStartTime: '09:00:00', workEndTime: '18:30:00' };
const lunch = { lunchBreakStartTime: '11:30:00', lunchBreakEndTime: '13:00:00' };
/**
 * The id is the position in the list, so `endId: '1'` proves that the second punch was taken. The
 * date is needed because `todayOf` cuts off the first 11 characters.
 */
const punches = (...made: [workType: string, time: string][]) => ({
  workAttends: made.map(([workType, time], i) => ({ workType, workTime: `2025-03-03 ${time}`, workAttendId: `${i}` })),
});
const read = (rule: AttendanceRule) => todayOf(rule, new Date('2025-03-03T12:00:00'));

test.each<[string, AttendanceRule, object]>([
  ['on time', { ...hours, ...punches([workStart, '09:00:00']) }, { startPunch: '09:00:00', startError: undefined }],
  ['a second late', { ...hours, ...punches([workStart, '09:00:01']) }, { startError: '迟到' }],
  ['a second early', { ...hours, ...punches([workEnd, '18:29:59']) }, { endError: '早退', endId: '0' }],
  [
    'early, then again on time',
    { ...hours, ...punches([workEnd, '17:00:00'], [workEnd, '18:30:00']) },
    { endPunch: '18:30:00', endError: '早退', endId: '1' },
  ],
  [
    'without an end of work',
    { workStartTime: '09:00:00', ...punches([workStart, '10:00:00']) },
    { start: undefined, startError: undefined },
  ],
  ['a punch without its time', { ...hours, workAttends: [{ workType: workStart }] }, { startPunch: undefined }],
])('%s', (_, rule, expected) => {
  const today = read(rule);
  // Laying the expected fields over the day compares only the fields that a case names. An
  // expected undefined also passes when the field is absent.
  expect({ ...today, ...expected }).toEqual({ ...today });
});

// Both ends of the lunch break are exclusive: 11:30:00 and 13:00:00 still offer "下班", while
// 11:30:01 offers the break.
test.each<[clock: string, [string, string][], offer: string, look: string]>([
  ['11:45:00', [], '上班', 'normal'],
  ['11:30:00', [[workStart, '09:00:00']], '下班', 'normal'],
  ['11:30:01', [[workStart, '09:00:00']], '开始午休', 'rest'],
  [
    '12:59:59',
    [
      [workStart, '09:00:00'],
      [lunchStart, '11:40:00'],
    ],
    '结束午休',
    'rest',
  ],
  [
    '12:59:59',
    [
      [workStart, '09:00:00'],
      [lunchEnd, '12:50:00'],
    ],
    '下班',
    'normal',
  ],
  ['13:00:00', [[workStart, '09:00:00']], '下班', 'normal'],
  [
    '19:00:00',
    [
      [workStart, '09:00:00'],
      [workEnd, '18:30:00'],
    ],
    '下班',
    'update',
  ],
])('at %s with the punches %j: %s', (clock, made, label, look) => {
  expect(offerAt(clock, read({ ...hours, ...lunch, ...punches(...made) }))).toMatchObject({ label, look });
});

// Seconds are dropped: 09:00 to 18:30 is 570 minutes, less 90 for lunch makes 480, or "8小时". From
// 12:00 to 12:40 all 40 minutes fall into the break, which leaves an empty text.
test.each([
  ['09:00:20', '18:30:05', lunch, '8小时'],
  ['09:00:00', '11:45:00', lunch, '2小时30分'],
  ['12:00:00', '12:40:00', lunch, ''],
  ['09:00:00', '10:01:00', {}, '1小时1分'],
  ['09:00:00', '09:05:59', {}, '5分'],
  ['09:00:00', '08:00:00', {}, ''],
])('work from %s to %s', (start, clock, pause, text) => {
  expect(workedTime(clock, read({ ...pause, ...punches([workStart, start]) }))).toBe(text);
});
