import type { EmployeeRecord } from '../organization/employee';

/** A call with forbidden words, which locked the account of the employee who made it. */
export interface LockRecord {
  callRecordNo: string;
  id: string;
  isBanned?: boolean;
  /** Sent to unlock the account. */
  logBeanId?: string;
  employeeId?: string;
  employeeIdInfo?: Partial<EmployeeRecord>;
  /** The customer whom the call was with. */
  relevanceId?: string;
  /** Leads to the transcript of the call. */
  callActionId?: string;
  callRecorder?: string;
  /** Seconds. */
  callTime?: number;
  startTime?: string;
  createTime?: string;
  updateTime?: string;
}

export interface LockQuery {
  startTime?: string;
  endTime?: string;
  isBanned?: boolean;
}
