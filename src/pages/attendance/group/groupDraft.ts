import dayjs from 'dayjs';
import type { AttendanceGroupDetail, NewAttendanceGroup, PublicHoliday } from '@/api/record/attendance/attendanceGroup';
import type { Names } from '@/api/record/names';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { readJson } from '@/api/value/readJson';

export type GroupMember = Pick<EmployeeRecord, 'employeeId'> & Partial<EmployeeRecord>;

/** Both read "HH:mm:ss". */
export interface TimeRange {
  start: string;
  end: string;
}

/** A group as its editor holds it. */
export interface GroupDraft {
  /** Missing for a new one. */
  attendanceId?: string;
  name: string;
  eps: GroupMember[];
  /** Who belonged to it before. */
  oldIds: string[];
  workTime?: TimeRange;
  lunchTime?: TimeRange;
  restRule: string[];
  rulePeriod: number;
  ruleStartTime?: string;
  validStartTime?: string;
  publicHoliday: PublicHoliday;
}

const timeFormat = 'YYYY-MM-DD HH:mm:ss';

export const newDraft = (now = dayjs()): GroupDraft => ({
  name: '',
  eps: [],
  oldIds: [],
  workTime: { start: '09:00:00', end: '18:30:00' },
  restRule: [],
  rulePeriod: 7,
  // Whatever the locale of dates, a rotation begins on a Monday.
  ruleStartTime: now
    .subtract((now.day() + 6) % 7, 'day')
    .startOf('day')
    .format(timeFormat),
  validStartTime: now.add(1, 'day').format(timeFormat),
  publicHoliday: { holidayFlag: true },
});

const rangeOf = (start?: string, end?: string): TimeRange | undefined => (start && end ? { start, end } : undefined);

/** The cells of a rotation that are rest days. */
export const restCells = (restRule?: string): string[] => (restRule ?? '').split(',').filter(Boolean);

export function draftOf(group: AttendanceGroupDetail, names: Names): GroupDraft {
  const ids = (group.participantsAttendanceList ?? []).flatMap((one) => one.participateEmployeeIds ?? []);
  return {
    attendanceId: group.attendanceId,
    name: group.name ?? '',
    eps: ids.map((employeeId) => memberOf(employeeId, names)),
    oldIds: ids,
    workTime: rangeOf(group.workStartTime, group.workEndTime),
    lunchTime: rangeOf(group.lunchBreakStartTime, group.lunchBreakEndTime),
    restRule: restCells(group.restRule),
    rulePeriod: group.rulePeriod || 7,
    ruleStartTime: group.ruleStartTime,
    validStartTime: group.validStartTime,
    publicHoliday: readJson<PublicHoliday>(group.publicHoliday),
  };
}

export const memberOf = (employeeId: string, names: Names): GroupMember => ({
  ...(names[employeeId] as Partial<EmployeeRecord> | undefined),
  employeeId,
});

/** What is sent; `leftOut` stay in the groups that they belong to. */
export function groupParams(draft: GroupDraft, leftOut: readonly string[] = []): NewAttendanceGroup {
  const { name, eps, workTime, lunchTime, restRule, rulePeriod, ruleStartTime, validStartTime, publicHoliday } = draft;
  return {
    name,
    employeeIds: eps.flatMap(({ employeeId }) => (leftOut.includes(employeeId) ? [] : [employeeId])),
    publicHoliday: Object.keys(publicHoliday).length ? JSON.stringify(publicHoliday) : '',
    restRule: restRule.join(','),
    rulePeriod,
    ruleStartTime,
    validStartTime,
    ...(workTime && { workStartTime: workTime.start, workEndTime: workTime.end }),
    ...(lunchTime && { lunchBreakStartTime: lunchTime.start, lunchBreakEndTime: lunchTime.end }),
  };
}
