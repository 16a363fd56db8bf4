import type { AttendancePeriod } from './attendance';

/** What happened on a day of work: values of `exceptionType` in requests for lists of days. */
export const exceptionTypes = {
  attended: 0,
  early: 2,
  late: 3,
  missing: 5,
  absent: 7,
  makeup: 100,
  leave: 101,
  field: 102,
  trip: 103,
} as const;

export type ExceptionType = (typeof exceptionTypes)[keyof typeof exceptionTypes];

/** The states of a day, from the dictionary. */
export const attendStates = {
  late: 'KV639397849783599104513',
  early: 'KV639398449812340736594',
  missing: 'KV640928176616243200613',
  absent: 'KV639398462361698304131',
  normal: 'KV641214822305759232443',
} as const;

/** One employee's figures over a period; lengths of time are minutes. */
export interface PersonalStatistics {
  averageWorkingHours?: number;
  /** Days. */
  actualAttendance?: number;
  requiredAttendance?: number;
  beLate?: number;
  lengthLateness?: number;
  leaveEarly?: number;
  lengthEarlyDeparture?: number;
  missingCard?: number;
  absenteeism?: number;
  /** Work outside: how often, and for how long. */
  '7'?: number;
  '7t'?: number;
  /** Punches made up for. */
  '8'?: number;
  /** Leave: how often, and for how long. */
  '9'?: number;
  '9t'?: number;
  /** Business trips. */
  '10'?: number;
}

/** Figures of several employees over a period. For the numbered ones only the labels in `teamTiles` are known. */
export interface TeamAttendStatistics {
  /** Employees who punched, and who should have. */
  checkInNumber?: number;
  shouldCheckInNumber?: number;
  /** Minutes. */
  averageWorkingHours?: number;
  /** For each exception how many employees it concerns, and how often it happened. */
  numberLateArrivals?: number;
  countLateArrivals?: number;
  numberLeaveEarly?: number;
  countLeaveEarly?: number;
  numberMissingCard?: number;
  countMissingCard?: number;
  numberAbsenteeism?: number;
  countAbsenteeism?: number;
  '1'?: number;
  '2'?: number;
  '6'?: number;
  '7'?: number;
  '9'?: number;
  '10'?: number;
}

export interface TeamQuery extends AttendancePeriod {
  employeeIds?: string[];
  deptIds?: string[];
}

/** One day of a list of days; which fields there are depends on what was asked for. */
export interface AttendDay {
  /** "YYYY-MM-DD" */
  attendDate?: string;
  /** 1 (Monday) to 7. */
  week?: number;
  /** "YYYY-MM-DD HH:mm:ss" of the exception. */
  workTime?: string;
  /** Minutes worked, late or early. */
  workLength?: number;
  /** Its characters 8 to 12 are the time at which work should have begun or ended. */
  exceptionTitle?: string;
  /** Values of `attendStates`. */
  attendState?: string[];
  isWorkDay?: boolean;
}

/** One employee's days of a kind, with the figures about them. */
export interface PersonalAttendDetail extends PersonalStatistics {
  dailyDetailList?: AttendDay[];
}

/** One employee's line in `TeamAttendDetail`. */
export interface TeamMemberAttendance {
  employeeId: string;
  actualAttendance?: number;
  requiredAttendance?: number;
  exceptionCount?: number;
  /** Minutes. */
  exceptionLength?: number;
  dailyDetailList?: AttendDay[];
}

export interface TeamAttendDetail {
  /** Employees concerned, how often in all, and for how many minutes. */
  exceptionNumber?: number;
  exceptionCount?: number;
  exceptionLength?: number;
  detailList?: TeamMemberAttendance[];
}
