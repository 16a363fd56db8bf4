import type { Amount } from '../amount';
import type { EmployeeRecord } from '../organization/employee';

/** What is told of one home of a new house. */
export interface RoomRecord {
  id: string;
  houseNo?: string;
  /** Building, unit, floor and the place on it, joined by "-"; see `roomKey`. */
  roomNo?: string;
  updateId?: string;
  updateIdInfo?: Partial<EmployeeRecord>;
  updateTime?: string;
}

/** A special offer: a home that costs less than before. */
export interface SpecialRecord extends RoomRecord {
  /** Units of ten thousand yuan. */
  originalPrice?: Amount;
  currentPrice?: Amount;
}

/** A deal: a home that was sold. */
export interface DealRecord extends RoomRecord {
  /** Units of ten thousand yuan. */
  dealPrice?: Amount;
  /** "2026-03-01" */
  dealTime?: string;
}

/** A record of either kind: each has only what its kind tells. */
export type AnyRoomRecord = SpecialRecord & DealRecord;

export interface RoomRecordQuery {
  houseNo: string;
  current?: number;
  size?: number;
}

interface RoomRecordEdit {
  houseNo: string;
  roomNo: string;
  /** Gives the home this layout; only where it has none. */
  roomLayoutNo?: string;
}

export type NewSpecial = RoomRecordEdit & Pick<SpecialRecord, 'originalPrice' | 'currentPrice'>;
export type NewDeal = RoomRecordEdit & Pick<DealRecord, 'dealPrice' | 'dealTime'>;
