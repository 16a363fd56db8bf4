import dayjs from 'dayjs';
import type { AttendanceGroupDetail, NewAttendanceGroup, PublicHoliday } from '@/api/record/attendance/attendanceGroup';
import type { Names } from '@/api/record/names';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { readJson } from '@/api/value/readJson';
import { changesIn } from '@/store/readFirst';

export type GroupMember = Pick<EmployeeRecord, 'employeeId'> & Partial<EmployeeRecord>;

/** Both read "HH:mm:ss". */
export interface TimeRange {
  start: string;
  end: string;
}

/** The rest days of some weeks, over and over. */
export interface Rotation {
  /** In days: 7 for each week. */
  rulePeriod: number;
  /** The numbers of its rest days, Monday of the first week being "0". */
  restRule: string[];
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
  rotation: Rotation;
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
  rotation: { rulePeriod: 7, restRule: [] },
  // Whatever the locale of dates, a rotation begins on a Monday.
  ruleStartTime: now
    .subtract((now.day() + 6) % 7, 'day')
    .startOf('day')
    .format(timeFormat),
  validStartTime: now.add(1, 'day').format(timeFormat),
  publicHoliday: { holidayFlag: true },
});

const rangeOf = (start?: string, end?: string): TimeRange | undefined => (start && end ? { start, end } : undefined);

export const rotationOf = ({ rulePeriod, restRule }: { rulePeriod?: number; restRule?: string }): Rotation => ({
  rulePeriod: rulePeriod || 7,
  restRule: (restRule ?? '').split(',').filter(Boolean),
});

export const memberOf = (employeeId: string, names: Names): GroupMember => ({
  ...(names[employeeId] as Partial<EmployeeRecord> | undefined),
  employeeId,
});

export function draftOf(group: AttendanceGroupDetail, names: Names): GroupDraft {
  const ids = (group.participantsAttendanceList ?? []).flatMap((one) => one.participateEmployeeIds ?? []);
  return {
    attendanceId: group.attendanceId,
    name: group.name ?? '',
    eps: ids.map((employeeId) => memberOf(employeeId, names)),
    oldIds: ids,
    workTime: rangeOf(group.workStartTime, group.workEndTime),
    lunchTime: rangeOf(group.lunchBreakStartTime, group.lunchBreakEndTime),
    rotation: rotationOf(group),
    ruleStartTime: group.ruleStartTime,
    validStartTime: group.validStartTime,
    publicHoliday: readJson<PublicHoliday>(group.publicHoliday),
  };
}

/** What is sent; `leftOut` stay in the groups that they belong to. */
export function groupParams(draft: GroupDraft, leftOut: readonly GroupMember[] = []): NewAttendanceGroup {
  const { name, eps, workTime, lunchTime, rotation, ruleStartTime, validStartTime, publicHoliday } = draft;
  const isTaken = ({ employeeId }: GroupMember) => !leftOut.some((one) => one.employeeId === employeeId);
  return {
    name,
    employeeIds: eps.filter(isTaken).map(({ employeeId }) => employeeId),
    publicHoliday: Object.keys(publicHoliday).length ? JSON.stringify(publicHoliday) : '',
    restRule: rotation.restRule.join(','),
    rulePeriod: rotation.rulePeriod,
    ruleStartTime,
    validStartTime,
    ...(workTime && { workStartTime: workTime.start, workEndTime: workTime.end }),
    ...(lunchTime && { lunchBreakStartTime: lunchTime.start, lunchBreakEndTime: lunchTime.end }),
  };
}

/** What an edit of a group sends: its own changes, and the rest as it is by now. */
export function editedGroup(
  now: AttendanceGroupDetail,
  opened: GroupDraft,
  edited: NewAttendanceGroup,
): NewAttendanceGroup {
  const kept = groupParams(draftOf(now, {}));
  const wasMember = (id: string) => opened.oldIds.includes(id);
  const stays = (id: string) => !wasMember(id) || edited.employeeIds.includes(id);
  const joined = edited.employeeIds.filter((id) => !wasMember(id));
  return {
    ...kept,
    ...changesIn(edited, groupParams(opened)),
    employeeIds: [...new Set([...kept.employeeIds.filter(stays), ...joined])],
  };
}
