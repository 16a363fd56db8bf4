/*
 * Exercises attendance through the operations a client calls, and the rest day rule directly. The
 * first test follows one late day from the punch through the list and the calendar to the personal
 * and team figures. The second moves employees between groups and switches a group off again. Both
 * replace `today` with a fixed date, because the expected hours and figures depend on it. The
 * steps inside each test build on one another and can't be reordered.
 */
import { punchKinds } from '@/api/record/attendance/attendance';
import { exceptionTypes } from '@/api/record/attendance/attendanceFigures';
import { testFirm } from '../../testFirm';
import { isRestDay } from './groups';
import { attendance } from './punches';

const march = { startTime: '2025-03-01 00:00:00', endTime: '2025-03-31 23:59:59' };
const address = JSON.stringify({ address: '星湖街328号', longitude: 120.7, latitude: 31.3 });

test('what is punched shows in the day’s rule, in the list, on the calendar and in all figures', async () => {
  const { firm, own } = testFirm();
  const employeeId = firm.employees[0]?.employeeId ?? '';
  // A Tuesday for which the employee has no punches yet, hence the empty list below.
  attendance(firm).today = () => '2025-03-04';
  expect((await own('getKqRule', undefined)).workAttends).toEqual([]);

  // Ten and a half minutes after 09:00 count as 11, since begun minutes are rounded up.
  await own('kqPunch', { address, workTime: '2025-03-04 09:10:30', workType: punchKinds.workStart });
  await own('kqPunch', { address, workTime: '2025-03-04 17:30:00', workType: punchKinds.workEnd });
  const { workAttends } = await own('getKqRule', undefined);
  // Punches keep the order in which they were made, so index 1 is the end of work. Moving it from
  // 17:30 to 18:40, past the due 18:30, removes its exception.
  const workAttendId = workAttends?.[1]?.workAttendId ?? '';
  await own('kqPunchUpdate', { address, workTime: '2025-03-04 18:40:00', workType: punchKinds.workEnd, workAttendId });

  const { records, pages } = await own('kqListForPerson', { ...march, employeeId });
  expect(records?.map(({ workTime, exceptionDescribe }) => [workTime, exceptionDescribe])).toEqual([
    ['2025-03-04 09:10:30', '迟到11分钟'],
    ['2025-03-04 18:40:00', undefined],
  ]);
  expect(pages).toBe(1);
  // A Saturday, on which the rule gives no working hours.
  attendance(firm).today = () => '2025-03-08';
  expect((await own('getKqRule', undefined)).workStartTime).toBeUndefined();
  attendance(firm).today = () => '2025-03-04';
  const calendar = await own('personalCalendar', march);
  // The 3rd is a work day without punches, the 4th is worked but late, the 2nd is a Sunday, and
  // the 5th lies after today and has no entry.
  expect([calendar['03'], calendar['04'], calendar['02'], calendar['05']]).toEqual(['', '01', '3', undefined]);
  const figures = { actualAttendance: 1, requiredAttendance: 2, beLate: 1, lengthLateness: 11 };
  // From 09:10:30 to 18:40:00 are 569.5 minutes; less 90 for lunch that makes 479.5, shown as 479.
  expect(await own('personalAttendStatistics', { ...march, employeeId })).toMatchObject({
    ...figures,
    averageWorkingHours: 479,
  });
  const late = await own('kqListForPersonal', { ...march, exceptionType: exceptionTypes.late });
  expect(late).toMatchObject({ ...figures, dailyDetailList: [{ attendDate: '2025-03-04', workLength: 11 }] });
  expect(late.dailyDetailList?.[0]?.exceptionTitle?.slice(7, 12)).toBe('09:00');
  const team = { ...march, employeeIds: [employeeId] };
  expect(await own('groupAttendStatistics', { ...team, type: 3 })).toMatchObject({ countLateArrivals: 1 });
  expect(await own('kqListForGroup', { ...team, exceptionType: exceptionTypes.late })).toMatchObject({
    exceptionLength: 11,
    detailList: [{ employeeId, exceptionCount: 1 }],
  });
});

test('nobody belongs to two groups, and only groups that are on take their members', async () => {
  const { firm, own, neighbour } = testFirm();
  attendance(firm).today = () => '2025-03-04';
  const groups = async () => (await own('kqList', {})).records;
  const early = (await groups()).find(({ name }) => name === '案场早班');
  const attendanceId = early?.attendanceId ?? '';
  const members = async () =>
    (await own('kqDetail', { attendanceId })).participantsAttendanceList?.flatMap(
      ({ participateEmployeeIds }) => participateEmployeeIds ?? [],
    ) ?? [];
  const [moved = ''] = await members();
  const boss = firm.employees[0]?.employeeId ?? '';
  // The boss belongs to the default group only by being in no other, and that doesn't count as
  // taken.
  expect(await own('kqEpList', { employeeIds: [boss, moved] })).toEqual([moved]);

  await own('kqAdd', { name: '新组', employeeIds: [boss, moved], workStartTime: '10:00:00', workEndTime: '19:00:00' });
  expect(await members()).not.toContain(moved);
  expect(await own('getKqRule', undefined)).toMatchObject({ workStartTime: '10:00:00' });
  const added = (await groups()).find(({ name }) => name === '新组');
  expect(added?.participatePeople).toBe(2);

  // Status 1 switches the group off, so the boss falls back to the default hours of 09:00.
  await own('kqDelete', { attendanceId: added?.attendanceId ?? '', validStatus: 1 });
  expect(await own('kqEpList', { employeeIds: [boss] })).toEqual([]);
  expect(await own('getKqRule', undefined)).toMatchObject({ workStartTime: '09:00:00' });
  await expect(neighbour('kqDetail', { attendanceId })).rejects.toThrow('不存在');
});

test.each([
  ['2025-03-08', true],
  ['2025-03-10', false],
  ['2025-03-15', true],
  ['2025-03-12', true],
  ['2025-03-05', false],
])('on %s the rotation or a public rest day gives free: %s', (date, free) => {
  // Counted from Monday 3 March as 0, the 8th is place 5 and the 12th place 9, both in the rest
  // rule. The 15th is place 12 and free only as a public day of the month. The 5th and the 10th
  // are places 2 and 7.
  const rules = { rulePeriod: 14, restRule: '5,9', ruleStartTime: '2025-03-03 00:00:00' };
  expect(isRestDay({ id: '', attendanceId: '', ...rules, publicHoliday: '{"type":"2","day":"15"}' }, date)).toBe(free);
});
