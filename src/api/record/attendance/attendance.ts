/** What a punch is, by its `workType`; further kinds belong to work outside. */
export const punchKinds = {
  workStart: 'KV8493785388524257286',
  workEnd: 'KV849378559844917248840',
  lunchStart: 'KV1679432467909574657',
  lunchEnd: 'KV1679432511162257410',
} as const;

export type PunchKind = (typeof punchKinds)[keyof typeof punchKinds];

/** Punches for work outside, by what it is. */
export const fieldKinds = {
  viewing: 'KV849378576718602240570',
  survey: 'KV1679673690822905858',
  canvassing: 'KV1679673737890365442',
  visit: 'KV1679673811832770561',
  other: 'KV849655661340385280998',
} as const;

/** Today's clock-in rule of the signed-in employee. Times read "HH:mm:ss"; without an attendance group there are none. */
export interface AttendanceRule {
  workStartTime?: string | null;
  workEndTime?: string | null;
  lunchBreakStartTime?: string | null;
  lunchBreakEndTime?: string | null;
  /** What was punched today. */
  workAttends?: TodayPunch[] | null;
}

export interface TodayPunch {
  workAttendId?: string;
  workType?: string | null;
  /** "YYYY-MM-DD HH:mm:ss" */
  workTime?: string | null;
}

/** Where a punch was made; travels as JSON text. */
export interface PunchAddress {
  address?: string;
  longitude?: number;
  latitude?: number;
}

export interface PunchRequest {
  /** JSON text of a `PunchAddress`. */
  address: string;
  /** Of the photo; lunch punches have none. */
  attendPictures?: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  workTime: string;
  workType: PunchKind;
}

/** A punch as lists show it. */
export interface PunchRecord {
  id: string;
  workTime?: string | null;
  /** Where it stands for a span of time. */
  workEndTime?: string | null;
  workType?: string | null;
  workTypeName?: string;
  /** JSON text of a `PunchAddress`. */
  address?: string | null;
  attendPictures?: string | null;
  remarks?: string | null;
  isException?: boolean | null;
  /** Stands in the place of the time. */
  exceptionTitle?: string | null;
  exceptionDescribe?: string | null;
}

/** Which punches a list holds, by `exceptionType`. */
export const punchTypes = {
  normal: 0,
  lunch: 1,
  early: 2,
  late: 3,
  leave: 4,
  missing: 5,
  field: 6,
  absent: 7,
} as const;

export type PunchType = (typeof punchTypes)[keyof typeof punchTypes];

/** All times read "YYYY-MM-DD HH:mm:ss". */
export interface AttendancePeriod {
  startTime: string;
  endTime: string;
}

export interface PunchQuery extends AttendancePeriod {
  employeeId: string;
  /** One of `punchTypes`; all without. */
  exceptionType?: number | string;
}

/** One page of punches. */
export interface PunchPage {
  records?: PunchRecord[] | null;
  /** How many pages there are. */
  pages?: number | null;
}

/** By day of the month ("01" to "31"): digits, each of them a mark on the calendar. */
export type CalendarStatusMap = Record<string, string | number | null | undefined>;
