import type { PickedEmployee } from '../organization/employee';
import type { AttendancePeriod } from './attendance';

/** What happened on a day of work, as lists of days are asked for. */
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

type Count = number | null;

/** One employee's figures over a period; lengths of time are minutes. */
export interface PersonalStatistics {
  averageWorkingHours?: Count;
  /** Days. */
  actualAttendance?: Count;
  requiredAttendance?: Count;
  beLate?: Count;
  lengthLateness?: Count;
  leaveEarly?: Count;
  lengthEarlyDeparture?: Count;
  missingCard?: Count;
  absenteeism?: Count;
  /** Work outside: how often, and for how long. */
  '7'?: Count;
  '7t'?: Count;
  /** Punches made up for. */
  '8'?: Count;
  /** Leave: how often, and for how long. */
  '9'?: Count;
  '9t'?: Count;
  /** Business trips. */
  '10'?: Count;
}

/** Figures of several employees over a period. What the numbered ones count is the backend's. */
export interface TeamAttendStatistics {
  /** Employees who punched, and who should have. */
  checkInNumber?: Count;
  shouldCheckInNumber?: Count;
  /** Minutes. */
  averageWorkingHours?: Count;
  /** Of each exception the employees, and how often. */
  numberLateArrivals?: Count;
  countLateArrivals?: Count;
  numberLeaveEarly?: Count;
  countLeaveEarly?: Count;
  numberMissingCard?: Count;
  countMissingCard?: Count;
  numberAbsenteeism?: Count;
  countAbsenteeism?: Count;
  '1'?: Count;
  '2'?: Count;
  '6'?: Count;
  '7'?: Count;
  '9'?: Count;
  '10'?: Count;
}

/** Whose figures: some employees', else a department's; without either the backend decides. */
export interface DeptEmpChoice {
  departmentId?: string | null;
  employees?: PickedEmployee[];
}

export interface TeamQuery extends AttendancePeriod {
  employeeIds?: string[];
  deptIds?: string[];
}

/** One day of a list of days; which fields there are depends on what was asked for. */
export interface AttendDay {
  /** "YYYY-MM-DD" */
  attendDate: string;
  /** 1 (Monday) to 7. */
  week?: Count;
  /** "YYYY-MM-DD HH:mm:ss" of the exception. */
  workTime?: string | null;
  /** Minutes worked, late or early. */
  workLength?: Count;
  /** Its characters 8 to 12 are the time at which work should have begun or ended. */
  exceptionTitle?: string | null;
  /** Of `attendStates`. */
  attendState?: string[] | null;
  isWorkDay?: boolean | null;
}

/** One employee's days of a kind, with the figures about them. */
export interface PersonalAttendDetail extends PersonalStatistics {
  dailyDetailList?: AttendDay[] | null;
}

/** One employee's line in `TeamAttendDetail`. */
export interface TeamMemberAttendance {
  employeeId: string;
  actualAttendance?: Count;
  requiredAttendance?: Count;
  exceptionCount?: Count;
  /** Minutes. */
  exceptionLength?: Count;
  dailyDetailList?: AttendDay[] | null;
}

export interface TeamAttendDetail {
  /** Employees concerned, how often in all, and for how many minutes. */
  exceptionNumber?: Count;
  exceptionCount?: Count;
  exceptionLength?: Count;
  detailList?: TeamMemberAttendance[] | null;
}
