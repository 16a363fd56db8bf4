import type { Amount } from '../amount';
import type { CallTask, CallTaskQuery, RecallKind, TaskTargets } from './callTask';

/** The state of a group call whose numbers have all been called. */
export const groupCallFinished = 4;

/** Customers or listings whom an employee calls one after the other. */
export interface GroupCallTask extends CallTask {
  taskNo: string;
  /** `groupCallFinished` or not. */
  taskStatus?: Amount;
  /** The lead that it was made for. */
  resourceNo?: string;
  callNum?: number;
  totalCallNum?: number;
}

export interface GroupCallQuery extends CallTaskQuery {
  taskStatus?: Amount;
}

export interface NewGroupCall {
  taskName: string;
  taskType: TaskTargets;
  /** Numbers of customers or of listings. */
  myCustomerNoList: string[];
  resourceNo?: string;
}

/** Calls the next number, or begins the finished task again. */
export interface GroupCallOrder {
  taskNo: string;
  /** One of `recallKinds`. */
  type: RecallKind;
}

/** The code of a response that names somebody who must not be called. */
export const blacklisted = 133104;

/** Who is being called; the `Names` of the response hold the record. */
export interface GroupCallAnswer {
  code?: Amount;
  taskNo?: string;
  myCustomerNo?: string;
  resourceNo?: string;
  /** The task's lead is known to be this customer or listing. */
  resourceRelateFlag?: boolean | number;
}
