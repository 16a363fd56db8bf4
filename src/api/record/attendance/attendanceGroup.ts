import type { ImageSource } from '../../value/toUri';

/** When the members of a group work and rest. Times read "HH:mm:ss", missing ones are not set. */
export interface AttendanceGroup extends GroupRules {
  id: string;
  attendanceId: string;
  name?: string | null;
  /** Of whoever belongs to no other. */
  isDefault?: boolean | null;
  /** One of `groupStatuses`. */
  validStatus?: number | null;
  workStartTime?: string | null;
  workEndTime?: string | null;
  lunchBreakStartTime?: string | null;
  lunchBreakEndTime?: string | null;
  /** How many members it has. */
  participatePeople?: number | null;
  updateId?: string | null;
  updateIdInfo?: { name?: string; photo?: ImageSource };
  updateTime?: string | null;
}

export const groupStatuses = { on: 0, off: 1 } as const;

interface GroupRules {
  /** After how many days the rest days begin again: 7 for each of up to four weeks. */
  rulePeriod?: number | null;
  /** The rest days of that time by their numbers, Monday of the first week being 0, joined by ",". */
  restRule?: string | null;
  /** JSON text of a `PublicHoliday`. */
  publicHoliday?: string | null;
  /** "YYYY-MM-DD HH:mm:ss": from where `restRule` counts, and from when all of this holds. */
  ruleStartTime?: string | null;
  validStartTime?: string | null;
}

/** Rest days besides those of the rotation. */
export interface PublicHoliday {
  /** "1" for days of the week, "2" for days of the month, empty for none. */
  type?: string | number | null;
  /** Numbers joined by "|": 1 (Monday) to 7, or 1 to 31. */
  day?: string | null;
  /** Statutory holidays are rest days too. */
  holidayFlag?: boolean | null;
}

/** The members of a group in one department. */
export interface GroupParticipants {
  departmentId: string;
  participatePeople?: number | null;
  /** How many employees the department has. */
  totalPeople?: number | null;
  participateEmployeeIds?: string[] | null;
}

export interface AttendanceGroupDetail extends AttendanceGroup {
  participantsAttendanceList?: GroupParticipants[] | null;
}

export interface NewAttendanceGroup extends GroupRules {
  name: string;
  employeeIds: string[];
  workStartTime?: string;
  workEndTime?: string;
  lunchBreakStartTime?: string;
  lunchBreakEndTime?: string;
}
