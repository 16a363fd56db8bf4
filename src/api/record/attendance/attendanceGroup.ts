import type { ImageSource } from '../../value/toUri';

/** When the members of a group work and rest. Times read "HH:mm:ss", missing ones are not set. */
export interface AttendanceGroup extends GroupRules {
  id: string;
  attendanceId: string;
  name?: string;
  /** The group of everybody who belongs to no other. */
  isDefault?: boolean | number;
  /** One of `groupStatuses`. */
  validStatus?: number;
  workStartTime?: string;
  workEndTime?: string;
  lunchBreakStartTime?: string;
  lunchBreakEndTime?: string;
  /** How many members it has. */
  participatePeople?: number;
  updateId?: string;
  updateIdInfo?: { name?: string; photo?: ImageSource };
  updateTime?: string;
}

export const groupStatuses = { on: 0, off: 1 } as const;

interface GroupRules {
  /** After how many days the rest days repeat: 7, 14, 21 or 28. */
  rulePeriod?: number;
  /** The rest days in that period by their numbers, Monday of the first week being 0, joined by ",". */
  restRule?: string;
  /** JSON text of a `PublicHoliday`. */
  publicHoliday?: string;
  /** "YYYY-MM-DD HH:mm:ss": from where `restRule` counts, and from when all of this holds. */
  ruleStartTime?: string;
  validStartTime?: string;
}

/** Rest days besides those of the rotation. */
export interface PublicHoliday {
  /** "1" for days of the week, "2" for days of the month, empty for none. */
  type?: string | number;
  /** Numbers joined by "|": 1 (Monday) to 7, or 1 to 31. */
  day?: string;
  /** Statutory holidays are rest days too. */
  holidayFlag?: boolean;
}

/** The members of a group in one department. */
export interface GroupParticipants {
  departmentId: string;
  participatePeople?: number;
  /** How many employees the department has. */
  totalPeople?: number;
  participateEmployeeIds?: string[];
}

export interface AttendanceGroupDetail extends AttendanceGroup {
  participantsAttendanceList?: GroupParticipants[];
}

export interface NewAttendanceGroup extends GroupRules {
  name: string;
  employeeIds: string[];
  workStartTime?: string;
  workEndTime?: string;
  lunchBreakStartTime?: string;
  lunchBreakEndTime?: string;
}
