import type { EmployeeRecord } from '../organization/employee';
import type { HasOne, SeatBinding } from './seat';

/** The `belongType` of a number from an operator without a network of its own. All others come from a carrier. */
export const virtualOperator = 1;

/** A number through which employees call customers. */
export interface VirtualNumber {
  id: string;
  phoneNo: string;
  /** `ownNumberShown` or not. */
  displayType?: number | string;
  /** The city it is registered in, by name. */
  belongAddress?: string;
  /** `virtualOperator` or not. */
  belongType?: number | string;
  /** Which provider lends it. */
  platformType?: number | string;
  createTime?: string;
  /** The firm that has it, since when, and who gave it to the firm. */
  distributeCompanyId?: string;
  distributeCompanyIdName?: string;
  distributeCompanyStartTime?: string;
  operatorCompanyEmployee?: string;
  operatorCompanyEmployeeInfo?: Partial<EmployeeRecord>;
  /** Who calls through it, by which seat and since when, and who gave it to them. */
  distributeEmployeeId?: string;
  distributeEmployeeIdInfo?: Partial<EmployeeRecord>;
  seatNo?: string;
  distributeEmployeeTime?: string;
  operatorEmployee?: string;
  operatorEmployeeInfo?: Partial<EmployeeRecord>;
}

export interface VirtualNumberQuery {
  phoneNo?: string;
  belongAddress?: string;
  displayType?: number | string;
  distributeCompanyId?: string;
  /** Some firm has it. */
  distributeCompanyFlag?: HasOne;
  /** Somebody calls through it. */
  distributeFlag?: HasOne;
}

export type PhoneNos = { phoneNoList: string[] };

export interface NewVirtualNumbers extends PhoneNos {
  displayType: string;
  belongAddress: string;
  belongType: string;
  platformType: string;
}

export interface NumberHolder extends PhoneNos {
  /** The employee of the seat. */
  distributeEmployeeId: string;
  seatNo: string;
  /** One of `seatBinding`. */
  type: SeatBinding;
}
