/** What a punch is, by its `workType`; further kinds belong to work outside. */
export const punchKinds = {
  workStart: 'KV8493785388524257286',
  workEnd: 'KV849378559844917248840',
  lunchStart: 'KV1679432467909574657',
  lunchEnd: 'KV1679432511162257410',
} as const;

export type PunchKind = (typeof punchKinds)[keyof typeof punchKinds];

/** The kinds of punches for work outside the office. */
export const fieldKinds = {
  viewing: 'KV849378576718602240570',
  survey: 'KV1679673690822905858',
  canvassing: 'KV1679673737890365442',
  visit: 'KV1679673811832770561',
  other: 'KV849655661340385280998',
} as const;

/** Today's clock-in rule of the signed-in employee. Times read "HH:mm:ss"; there are none without a group. */
export interface AttendanceRule {
  workStartTime?: string;
  workEndTime?: string;
  lunchBreakStartTime?: string;
  lunchBreakEndTime?: string;
  /** What was punched today. */
  workAttends?: TodayPunch[];
}

interface TodayPunch {
  workAttendId?: string;
  workType?: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  workTime?: string;
}

/** Where a punch was made; sent as JSON text. */
export interface PunchAddress {
  address?: string;
  longitude?: number;
  latitude?: number;
}

export interface PunchRequest {
  /** JSON text of a `PunchAddress`. */
  address: string;
  /** The address of the photo; lunch punches have none. */
  attendPictures?: string;
  /** "YYYY-MM-DD HH:mm:ss" */
  workTime: string;
  workType: PunchKind;
}

/** A punch as lists show it. */
export interface PunchRecord {
  id: string;
  workTime?: string;
  /** The end, where the record covers a span of time. */
  workEndTime?: string;
  workType?: string;
  workTypeName?: string;
  /** JSON text of a `PunchAddress`. */
  address?: string;
  attendPictures?: string;
  remarks?: string;
  isException?: boolean;
  /** Shown in place of the time. */
  exceptionTitle?: string;
  exceptionDescribe?: string;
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

export interface PunchPage {
  records?: PunchRecord[];
  /** How many pages there are. */
  pages?: number;
}

/** By day of the month ("01" to "31"): digits, each of them a mark on the calendar. */
export type CalendarStatusMap = Record<string, string | number | undefined>;
