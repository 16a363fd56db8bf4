import type { EmployeeRecord } from '../organization/employee';
import type { NewHouseNo } from './newHouseDetail';

/** How brokers are to talk about a project. */
export interface BrokerBoard {
  opener?: string;
  buildingDescription?: string;
  /** Both are lists joined by "|". */
  sellingPoints?: string;
  communicationNotice?: string;
}

/** Each save makes another version. For a project without one the backend sends a record without an `id`. */
export interface BrokerBoardRecord extends BrokerBoard, Partial<NewHouseNo> {
  id?: string;
  createId?: string;
  createIdInfo?: Partial<EmployeeRecord>;
  createTime?: string;
  updateId?: string;
  updateIdInfo?: Partial<EmployeeRecord>;
  updateTime?: string;
}

/** The newest version of a project, or any by its id. */
export type BrokerBoardQuery = NewHouseNo | { id: string };

export interface BrokerBoardHistoryQuery extends NewHouseNo {
  current?: number;
  size?: number;
  orders?: { asc: boolean; column: string }[];
}
