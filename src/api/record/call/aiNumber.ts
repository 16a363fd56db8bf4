import type { Amount } from '../amount';
import type { EmployeeRecord } from '../organization/employee';
import type { HasOne } from './seat';

/** A number from which robots call. */
export interface AiNumber {
  id: string;
  linePhone: string;
  /** The line's own number, by which tasks name it. */
  ydLineNo?: string;
  /** A city as somebody typed it. */
  cityCode?: string;
  createTime?: string;
  /** How many firms and how many seats have it. */
  companyCount?: Amount;
  seatCount?: Amount;
}

export interface AiNumberQuery {
  distributeCompanyId?: string;
  /** Some seat of the firm has it. */
  distributeFlag?: HasOne;
  /** Only those of the user's own seat. */
  isPersonal?: boolean;
}

export type NewAiNumber = { linePhone: string; ydLineNo: string; cityCode: string };

/** A number with those who have it. It comes without its id. */
export interface AiNumberDetail extends Pick<AiNumber, 'linePhone' | 'cityCode' | 'createTime'> {
  companyIds?: { companyId: string }[];
  /** The user's firm's seats that have it. */
  employeeIds?: AiNumberSeat[];
}

/** A seat, who calls by it, and who gave it the number when. */
export interface AiNumberSeat {
  seatNo: string;
  distributeEmployeeId?: string;
  distributeEmployeeIdInfo?: Partial<EmployeeRecord>;
  operatorEmployee?: string;
  operatorEmployeeInfo?: Partial<EmployeeRecord>;
  distributeEmployeeTime?: string;
}

export interface AiNumberBinding {
  companyId: string;
  seatNo: string;
  /** Numbers, not ids. */
  waLines: string[];
}
