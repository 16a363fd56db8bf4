import dayjs from 'dayjs';
import type { AttendanceGroupDetail, NewAttendanceGroup, PublicHoliday } from '@/api/record/attendance/attendanceGroup';
import type { Names } from '@/api/record/names';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { partsOf } from '@/api/value/partsOf';
import { readJson } from '@/api/value/readJson';
import { withPicked } from '@/api/value/withPicked';

export type GroupMember = Pick<EmployeeRecord, 'employeeId'> & Partial<EmployeeRecord>;

/** Both read "HH:mm:ss". */
export interface TimeRange {
  start: string;
  end: string;
}

/** Rest days that repeat after some weeks. */
export interface Rotation {
  /** In days: 7 for each week. */
  rulePeriod: number;
  /** The rest days as numbers, counted from "0", the Monday of the first week. */
  restRule: string[];
}

/** A group as its editor holds it. */
export interface GroupDraft {
  /** Missing for a new one. */
  attendanceId?: string;
  name: string;
  /** The employees in the group: their ids begin with "EP". */
  eps: GroupMember[];
  workTime?: TimeRange;
  lunchTime?: TimeRange;
  rotation: Rotation;
  ruleStartTime?: string;
  validStartTime?: string;
  publicHoliday: PublicHoliday;
}

const timeFormat = 'YYYY-MM-DD HH:mm:ss';

/** A new group. Its form has no field for the time from which it applies: that is a day after the editor was opened. */
export const newDraft = (now = dayjs()): GroupDraft => ({
  name: '',
  eps: [],
  workTime: { start: '09:00:00', end: '18:30:00' },
  rotation: { rulePeriod: 7, restRule: [] },
  // A rotation begins on a Monday; `startOf('week')` would depend on the locale.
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
    workTime: rangeOf(group.workStartTime, group.workEndTime),
    lunchTime: rangeOf(group.lunchBreakStartTime, group.lunchBreakEndTime),
    rotation: rotationOf(group),
    ruleStartTime: group.ruleStartTime,
    validStartTime: group.validStartTime,
    publicHoliday: readJson<PublicHoliday>(group.publicHoliday),
  };
}

/** The parameters that save a group. `leftOut` aren't made members: they stay in their present groups. */
export function groupParams(draft: GroupDraft, leftOut: readonly GroupMember[] = []): NewAttendanceGroup {
  const { name, eps, workTime, lunchTime, rotation, ruleStartTime, validStartTime, publicHoliday } = draft;
  const others = idsOf(leftOut);
  const holiday = JSON.stringify(publicHoliday);
  return {
    name,
    employeeIds: eps.flatMap(({ employeeId }) => (others.has(employeeId) ? [] : employeeId)),
    publicHoliday: holiday === '{}' ? '' : holiday,
    restRule: rotation.restRule.join(','),
    rulePeriod: rotation.rulePeriod,
    ruleStartTime,
    validStartTime,
    ...(workTime && { workStartTime: workTime.start, workEndTime: workTime.end }),
    ...(lunchTime && { lunchBreakStartTime: lunchTime.start, lunchBreakEndTime: lunchTime.end }),
  };
}

/**
 * A group in the form in which edits are compared with what colleagues have changed meanwhile: rest days one by one,
 * and of the members, who may be thousands, only who joined and who left.
 */
export interface GroupEdit extends Omit<GroupDraft, 'attendanceId' | 'eps' | 'rotation' | 'publicHoliday'>, Rotation {
  joined: GroupMember[];
  /** Employee ids. */
  left: string[];
  holidayFlag?: boolean;
  restType?: string;
  /** Each after its `restType`: "2:15" is the 15th of each month. */
  restDays: string[];
}

export const idsOf = (members: readonly GroupMember[]) => new Set(members.map(({ employeeId }) => employeeId));

/** `members` are those of the group before the edit. */
export function editOf({ attendanceId, ...draft }: GroupDraft, members: readonly GroupMember[]): GroupEdit {
  const { eps, rotation, publicHoliday, ...facts } = draft;
  const [before, after] = [idsOf(members), idsOf(eps)];
  const restType = publicHoliday.type === undefined ? undefined : String(publicHoliday.type);
  return {
    ...facts,
    ...rotation,
    joined: eps.filter(({ employeeId }) => !before.has(employeeId)),
    left: [...before].filter((id) => !after.has(id)),
    holidayFlag: publicHoliday.holidayFlag,
    restType,
    restDays: partsOf(publicHoliday.day).map((day) => `${restType}:${day}`),
  };
}

export function draftFrom(edit: GroupEdit, members: readonly GroupMember[]): GroupDraft {
  const { joined, left, holidayFlag, restType: type, restDays, rulePeriod, restRule, ...facts } = edit;
  const days = restDays.filter((day) => day.startsWith(`${type}:`)).map((day) => day.split(':')[1]);
  const gone = new Set(left);
  const stayed = members.filter(({ employeeId }) => !gone.has(employeeId));
  return {
    ...facts,
    eps: withPicked(stayed, joined, 'employeeId'),
    rotation: { rulePeriod, restRule },
    publicHoliday: { type, day: type === undefined ? undefined : days.join('|'), holidayFlag },
  };
}
