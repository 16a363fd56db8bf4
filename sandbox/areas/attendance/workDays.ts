/*
 * Turns an employee's punches into one record for each calendar day, and these records into day
 * entries and totals. The punches are read from the firm once, when the days are built; the later
 * steps work on the finished days alone, so they agree on what was worked. Dates and times are
 * compared as text, which holds only while they are written year first with padded zeros. Nothing
 * here changes the firm's data.
 */
import dayjs from 'dayjs';
import { type AttendancePeriod, punchKinds, punchTypes } from '@/api/record/attendance/attendance';
import { type AttendDay, attendStates, type PersonalStatistics } from '@/api/record/attendance/attendanceFigures';
import { Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { groupOf, isRestDay } from './groups';
import { attendance, type Punch, punchesOf } from './punches';

export interface WorkDay {
  date: string;
  isWorkDay: boolean;
  punches: Punch[];
  /** Minutes, without the lunch break; nothing until the work has ended. */
  worked: number;
}

/**
 * An employee of another company is refused just like an unknown id, so the answer doesn't tell
 * the two apart.
 */
export function colleague(employeeId: string, { companyId }: Employee, firm: Firm): Employee {
  const found = firm.employees.find((one) => one.employeeId === employeeId && one.companyId === companyId);
  if (!found) throw new Refusal(40040, '员工不存在');
  return found;
}

/** An employee's days of a period, up to today. */
export function workDays(employee: Employee, { startTime, endTime }: AttendancePeriod, firm: Firm): WorkDay[] {
  const group = groupOf(employee, firm);
  const byDate = new Map<string, Punch[]>();
  // Both ends of the period count. The punches of a date stay in the order in which `punchesOf`
  // gives them, and `workedOn` relies on that order for the first start and the last end.
  for (const punch of punchesOf(employee, firm))
    if (punch.workTime >= startTime && punch.workTime <= endTime) {
      const date = punch.workTime.slice(0, 10);
      byDate.set(date, [...(byDate.get(date) ?? []), punch]);
    }
  // The earlier of the two dates: a period to 2024-03-31 asked for on 2024-03-12 stops at the
  // 12th, so days to come don't count as required.
  const last = [endTime.slice(0, 10), attendance(firm).today()].toSorted()[0] ?? '';
  const days: WorkDay[] = [];
  for (let day = dayjs(startTime.slice(0, 10)); day.format('YYYY-MM-DD') <= last; day = day.add(1, 'day')) {
    const date = day.format('YYYY-MM-DD');
    // A date without punches still gets its entry, since the required days are counted from these
    // entries.
    const made = byDate.get(date) ?? [];
    // Without a group there is no plan to follow, so no day counts as a work day.
    const isWorkDay = group ? !isRestDay(group, date) : false;
    days.push({ date, isWorkDay, punches: made, worked: workedOn(made, group) });
  }
  return days;
}

type Times = { lunchBreakStartTime?: string; lunchBreakEndTime?: string } | undefined;

/**
 * Minutes from the first start to the last end that were really punched. From 09:00 to 18:00 with
 * a break from 12:00 to 13:30 gives 540 - 90 = 450.
 */
function workedOn(punches: Punch[], group: Times): number {
  const there = punches.filter(isThere);
  const start = there.find(({ workType }) => workType === punchKinds.workStart)?.workTime;
  const end = there.findLast(({ workType }) => workType === punchKinds.workEnd)?.workTime;
  if (!start || !end) return 0;
  const { lunchBreakStartTime: from, lunchBreakEndTime: to } = group ?? {};
  // The break is taken off only when the work spans all of it; whoever ends at 12:30 in a break
  // from 12:00 to 13:30 loses nothing.
  const pause = from && to && start.slice(11) < from && end.slice(11) > to;
  // The date is arbitrary: both times need the same one to be subtracted.
  const lunch = pause ? dayjs(`2024-01-01 ${to}`).diff(`2024-01-01 ${from}`, 'minute') : 0;
  return Math.max(0, dayjs(end).diff(start, 'minute') - lunch);
}

/**
 * Entries of these types stand in a day's list without anybody having come, so they neither start
 * nor end the work.
 */
const stoodIn: readonly number[] = [punchTypes.absent, punchTypes.leave, punchTypes.missing];
const isThere = ({ type }: Punch) => !stoodIn.includes(type);

export const attended = ({ punches }: WorkDay) => punches.some(isThere);

const statesByType = new Map<number, string>([
  [punchTypes.late, attendStates.late],
  [punchTypes.early, attendStates.early],
  [punchTypes.missing, attendStates.missing],
  [punchTypes.absent, attendStates.absent],
]);

/**
 * Sunday is 0 in dayjs and becomes 7 here, so weeks run from 1 for Monday to 7.
 */
const weekOf = (date: string) => dayjs(date).day() || 7;

export function attendDay({ date, isWorkDay, punches, worked }: WorkDay): AttendDay {
  // Types without a state are dropped, so a day with nothing but such punches ends up as normal.
  const states = punches.flatMap(({ type }) => statesByType.get(type) ?? []);
  return {
    attendDate: date,
    week: weekOf(date),
    workLength: worked,
    attendState: states.length ? states : [attendStates.normal],
    isWorkDay,
  };
}

/** One entry for each punch of this type, with its day. */
export const punchDays = (days: WorkDay[], type: number, employee: Employee, firm: Firm): AttendDay[] => {
  const { workStartTime, workEndTime } = groupOf(employee, firm) ?? {};
  // Late and early punches are titled with the hours of the group; other types keep the title of
  // the punch itself.
  const titles = new Map<number, string>([
    [punchTypes.late, `正常上班时间：${workStartTime?.slice(0, 5)}`],
    [punchTypes.early, `正常下班时间：${workEndTime?.slice(0, 5)}`],
  ]);
  return days.flatMap(({ date, punches }) =>
    punches
      .filter((one) => one.type === type)
      .map(({ workTime, minutes, exceptionTitle }) => ({
        attendDate: date,
        week: weekOf(date),
        workTime,
        workLength: minutes ?? 0,
        exceptionTitle: titles.get(type) ?? exceptionTitle,
      })),
  );
};

export function figuresOf(days: WorkDay[]): Required<PersonalStatistics> {
  const of = (wanted: number) => days.flatMap(({ punches }) => punches.filter(({ type }) => type === wanted));
  const minutesOf = (wanted: number) => of(wanted).reduce((sum, { minutes = 0 }) => sum + minutes, 0);
  // Days without worked minutes stay out of the average: 480, 450 and 0 give 465, not 310.
  const whole = days.filter(({ worked }) => worked);
  return {
    averageWorkingHours: whole.length ? Math.round(whole.reduce((sum, one) => sum + one.worked, 0) / whole.length) : 0,
    actualAttendance: days.filter((one) => one.isWorkDay && attended(one)).length,
    requiredAttendance: days.filter(({ isWorkDay }) => isWorkDay).length,
    beLate: of(punchTypes.late).length,
    lengthLateness: minutesOf(punchTypes.late),
    leaveEarly: of(punchTypes.early).length,
    lengthEarlyDeparture: minutesOf(punchTypes.early),
    missingCard: of(punchTypes.missing).length,
    absenteeism: of(punchTypes.absent).length,
    7: of(punchTypes.field).length,
    '7t': of(punchTypes.field).length,
    8: 0,
    9: of(punchTypes.leave).length,
    '9t': of(punchTypes.leave).length * 8,
    10: 0,
  };
}
