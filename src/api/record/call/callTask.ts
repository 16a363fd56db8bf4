import type { EmployeeRecord } from '../organization/employee';

/** Whom a task calls: customers, or the owners of second-hand listings, whom it names by the numbers of these. */
export const taskTargets = { customers: 1, owners: 2 } as const;
export type TaskTargets = 1 | 2;

/** Which numbers of a finished task are called again. */
export const recallKinds = { all: 1, missed: 2 } as const;
export type RecallKind = 1 | 2;

/** What group calls and the calls of robots have in common. */
export interface CallTask {
  taskName?: string;
  /** One of `taskTargets`. */
  taskType?: TaskTargets;
  /** Customers or listings in it, and how many of the calls were answered. */
  customerNum?: number;
  successNum?: number;
  createId?: string;
  createIdInfo?: Partial<EmployeeRecord>;
  createTime?: string;
  updateTime?: string;
}

/** Several ids are joined by ",". */
export interface CallTaskQuery {
  /** Which of the two kinds of tasks the user looks at: those of robots, or group calls. */
  type?: 'ai' | 'gp';
  fuzzySearch?: string;
  employeeId?: string;
  departmentId?: string;
  startTime?: string;
  endTime?: string;
}
