/*
 * Holds every employee's punches and judges them by the hours of their group. The first request
 * for an employee makes up a plausible past and stores it; from then on the same array is
 * returned, and new punches are added to it. Made-up and real punches both pass through `judged`,
 * which decides on late, early or normal. Verdicts are stored with the punch, so a later change of
 * the group doesn't alter them.
 */
import dayjs from 'dayjs';
import {
  fieldKinds,
  type PunchRecord,
  type PunchType,
  punchKinds,
  punchTypes,
} from '@/api/record/attendance/attendance';
import { records } from '../../backend/records';
import { day, minute } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { groupOf, isRestDay } from './groups';

/** A punch, or what stands in the place of a missing one. */
export interface Punch extends PunchRecord {
  workTime: string;
  workType: string;
  type: PunchType;
  /** Late or early. */
  minutes?: number;
}

const pastDays = 70;
/** This employee has more punches on one day than a page of the list shows. */
const outAndAbout = { loginName: '100201', punches: 25 };

export const attendance = records(() => ({
  /** "YYYY-MM-DD"; a test whose browser shows another date sets it. */
  today: () => timeText().slice(0, 10),
  byEmployee: new Map<string, Punch[]>(),
}));

/** An employee's punches, the oldest first. Today everybody has clocked in already. */
export function punchesOf(employee: Employee, firm: Firm): Punch[] {
  const { byEmployee } = attendance(firm);
  const known = byEmployee.get(employee.employeeId);
  // Callers push into and splice this very array, so it must not be a copy.
  if (known) return known;
  // Employees with a joining date, such as newly registered agents, start without a past.
  const made = employee.joinedAt ? [] : punchesBefore(employee, firm);
  byEmployee.set(employee.employeeId, made);
  return made;
}

const at = (date: string, time: string) => dayjs(`${date} ${time}`).valueOf();

function punchesBefore(employee: Employee, firm: Firm): Punch[] {
  const group = groupOf(employee, firm);
  if (!group) return [];
  const random = randomBy(`punches ${employee.employeeId}`);
  const { workStartTime, workEndTime, lunchBreakStartTime, lunchBreakEndTime } = group;
  const made: Punch[] = [];
  // `more` comes after the verdict and overrides it; otherwise an absence entered at exactly the
  // start of work would count as a normal punch.
  const add = (workType: string, time: number, more: Partial<Punch> = {}) =>
    made.push({ ...judged(newPunch(employee, firm, workType, timeText(time), random), employee, firm), ...more });

  // Counts down to yesterday, which puts the oldest day first. The punches within a day are added
  // in order of time as well.
  for (let ago = pastDays; ago > 0; ago--) {
    const date = timeText(firm.openedAt - ago * day).slice(0, 10);
    // Stands before the rest day check, so the long list exists even when yesterday was free.
    if (ago === 1 && employee.loginName === outAndAbout.loginName) {
      made.push(...manyPunches(employee, firm, date, random));
      continue;
    }
    if (isRestDay(group, date)) continue;
    const start = at(date, workStartTime ?? '09:00:00');
    const end = at(date, workEndTime ?? '18:00:00');
    // One draw decides the kind of day: below 0.02 absent, below 0.05 on leave, below 0.11 late,
    // above 0.93 leaving early, above 0.97 without a punch at the end. A day is therefore never
    // both late and left early.
    const luck = random();
    if (luck < 0.02) {
      add(punchKinds.workStart, start, missing(punchTypes.absent, '全天未打卡', '旷工'));
      continue;
    }
    if (luck < 0.05) {
      const leave = {
        ...missing(punchTypes.leave, '请假', '事假一天'),
        workEndTime: timeText(end),
        isException: false,
      };
      add(punchKinds.workStart, start, leave);
      continue;
    }
    // Late means 1 to 36 minutes after the start; otherwise the punch lies up to 25 minutes before
    // it.
    add(punchKinds.workStart, start + (luck < 0.11 ? 1 + random() * 35 : -random() * 25) * minute);
    if (lunchBreakStartTime && lunchBreakEndTime && random() < 0.4) {
      add(punchKinds.lunchStart, at(date, lunchBreakStartTime) + random() * 10 * minute);
      add(punchKinds.lunchEnd, at(date, lunchBreakEndTime) - random() * 10 * minute);
    }
    // Two and a half hours before the end, so 16:00 when work ends at 18:30, which keeps it after
    // lunch.
    if (random() < 0.08) add(pick(Object.values(fieldKinds), random) ?? fieldKinds.other, end - 150 * minute);
    if (luck > 0.97) add(punchKinds.workEnd, end, missing(punchTypes.missing, '下班未打卡', '缺卡'));
    else add(punchKinds.workEnd, end + (luck > 0.93 ? -1 - random() * 40 : random() * 50) * minute);
  }
  // Today's punch is at 08:21, or at the opening time if that is earlier, so it never lies in the
  // future.
  add(punchKinds.workStart, Math.min(firm.openedAt, at(timeText(firm.openedAt).slice(0, 10), '08:21:00')));
  return made;
}

/**
 * The undefined fields are there on purpose: spread over a made punch, they erase its address,
 * pictures and minutes.
 */
const missing = (type: PunchType, exceptionTitle: string, exceptionDescribe: string): Partial<Punch> => ({
  type,
  minutes: undefined,
  exceptionTitle,
  exceptionDescribe,
  isException: true,
  address: undefined,
  attendPictures: undefined,
});

function manyPunches(employee: Employee, firm: Firm, date: string, random: () => number): Punch[] {
  const { workStart, workEnd } = punchKinds;
  // Every 25 minutes from 08:40, the 25th punch falls at 18:40. The first starts work, the last
  // ends it, and those between are canvassing.
  return Array.from({ length: outAndAbout.punches }, (_, i) => {
    const kind = i ? fieldKinds.canvassing : workStart;
    const workType = i === outAndAbout.punches - 1 ? workEnd : kind;
    const time = at(date, '08:40:00') + i * 25 * minute;
    const punch = judged(newPunch(employee, firm, workType, timeText(time), random), employee, firm);
    // One address was cut off on its way, and is no valid JSON.
    return i === 12 ? { ...punch, address: punch.address?.slice(0, 20) } : punch;
  });
}

const streets = ['星湖街328号', '现代大道188号', '金鸡湖大道1355号国际科技园', '观前街68号', '狮山路28号'];

function newPunch({ photo }: Employee, firm: Firm, workType: string, workTime: string, random: () => number): Punch {
  const isLunch = workType === punchKinds.lunchStart || workType === punchKinds.lunchEnd;
  const address = `江苏省苏州市工业园区${pick(streets, random)}`;
  // Scatters the position by up to 0.02 degrees and rounds it to six decimals.
  const near = (degrees: number) => Number((degrees + random() * 0.02).toFixed(6));
  return {
    id: firm.newId(''),
    workType,
    workTime,
    type: punchTypes.normal,
    address: JSON.stringify({ address, longitude: near(120.58), latitude: near(31.29) }),
    attendPictures: isLunch ? undefined : photo,
  };
}

/** Judges a punch by the rules of the employee's group. */
export function judged(punch: Punch, employee: Employee, firm: Firm): Punch {
  const { workType, workTime } = punch;
  const group = groupOf(employee, firm);
  const kinds: readonly string[] = Object.values(fieldKinds);
  // Clears minutes and the exception flag, so that no earlier verdict remains on the punch.
  const fits = (type: PunchType): Punch => ({ ...punch, type, minutes: undefined, isException: false });
  if (kinds.includes(workType)) return fits(punchTypes.field);
  if (workType === punchKinds.lunchStart || workType === punchKinds.lunchEnd) return fits(punchTypes.lunch);
  const isStart = workType === punchKinds.workStart;
  const due = isStart ? group?.workStartTime : group?.workEndTime;
  const date = workTime.slice(0, 10);
  // Without a group, due hours or a work day there is nothing to be late for.
  if (!due || !group || isRestDay(group, date)) return fits(punchTypes.normal);
  const late = dayjs(workTime).diff(`${date} ${due}`, 'second');
  // Begun minutes count in full: 630 seconds after the start are 11 minutes late. For the end of
  // work the sign is turned, so 17:30 instead of 18:30 is 60 minutes early. Zero or less means on
  // time.
  const minutes = Math.ceil((isStart ? late : -late) / 60);
  if (minutes <= 0) return fits(punchTypes.normal);
  const exceptionDescribe = `${isStart ? '迟到' : '早退'}${minutes}分钟`;
  const type = isStart ? punchTypes.late : punchTypes.early;
  return { ...punch, type, minutes, isException: true, exceptionDescribe };
}
