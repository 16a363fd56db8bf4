import type { Amount } from '../amount';
import type { NameRecord } from '../names';
import type { CallScript } from './callScript';
import type { CallTask, CallTaskQuery, RecallKind, TaskTargets } from './callTask';

export const aiTaskStatuses = { running: 1, paused: 2, stopped: 3, finished: 4 } as const;

/** What a task is told to do. */
export const aiTaskOrders = { start: 2, pause: 3 } as const;

/** Customers or owners of listings whom a robot calls. */
export interface AITaskRecord extends CallTask {
  taskId: string;
  /** One of `aiTaskStatuses`. */
  status?: Amount;
  /** Calls made so far. */
  sendNum?: number;
  /** Counts them in lists as long as `sendNum` is 0. */
  callNum?: number;
}

export interface AITaskQuery extends CallTaskQuery {
  status?: Amount;
}

export interface NewAITask {
  taskType: TaskTargets;
  autoFlag: false;
  taskName: string;
  /** Numbers of customers or of listings. */
  myCustomerNoList: string[];
  /** The script's `scriptSn`. */
  projectSn?: string;
  scriptId: string;
  /** The `ydLineNo` of the AI number that calls. */
  ydLineNo?: string;
  /** The one number to call: that of the record, the contact's id and the kind of phone joined by "-". */
  appointContact?: string;
}

export interface AITaskDetail extends AITaskRecord {
  script?: Pick<CallScript, 'scriptId' | 'scriptName'>;
  /** Calls that could not be made. */
  fail?: number;
  failNum?: number;
  notSendNum?: number;
  /** "33.3%" */
  rate?: string;
  /** With `aiFlag`: what the call centre knows of it. */
  xaTask?: { total_count?: Amount; send_count?: Amount };
}

export interface AITaskOrder {
  taskId: string;
  /** One of `aiTaskOrders`. */
  status: 2 | 3;
  /** Every number has been called. */
  finalFlag?: true;
}

export interface AITaskRecall {
  taskId: string;
  /** One of `recallKinds`. */
  type: RecallKind;
}

export interface AITaskCustomerEntry {
  id: string;
  /** The number of a customer, or of a listing. */
  myCustomerNo: string;
  myCustomerNoInfo?: NameRecord;
}

/** The owner of a phone number that a task calls. */
export interface AITaskCallee {
  myCustomerNo?: string;
  myCustomerNoInfo?: NameRecord;
  residentialQuartersName?: string;
  /** Number of a record to its name. */
  TRANSLATIONJSON?: Record<string, string | undefined>;
}
