import type { Amount } from '../amount';
import type { EmployeeRecord } from '../organization/employee';
import type { VirtualNumber } from './virtualNumber';

/** What a write does with an employee, a virtual number or a project: give it to a seat, or take it away. */
export const seatBinding = { bind: 1, release: 2 } as const;
export type SeatBinding = 1 | 2;

/** In queries: 1 for those who have one, 2 for those who have none. */
export type HasOne = 1 | 2;

/** A place (坐席) at the call centre, by which an employee phones. The platform gives it to a firm, which assigns it. */
export interface SeatRecord {
  id: string;
  seatNo: string;
  /** Its number in the call centre. */
  aliNo?: string;
  /** The firm that has it, since when, and who gave it to the firm. */
  distributeCompanyId?: string;
  distributeCompanyIdName?: string;
  distributeCompanyTime?: string;
  operatorCompanyEmployee?: string;
  operatorCompanyEmployeeInfo?: Partial<EmployeeRecord>;
  /** Who calls by it, since when, and who gave it to them. */
  distributeEmployeeId?: string;
  distributeEmployeeIdInfo?: Partial<EmployeeRecord>;
  distributeEmployeeTime?: string;
  operatorEmployee?: string;
  operatorEmployeeInfo?: Partial<EmployeeRecord>;
  updateTime?: string;
  /** With `showNumFlag`: how many extensions, virtual numbers and AI numbers it has. */
  extNum?: Amount;
  pnNum?: Amount;
  waNum?: Amount;
}

export interface SeatQuery {
  companyId?: string;
  /** Some firm has it. */
  distributeCompanyFlag?: HasOne;
  /** Somebody calls by it. */
  distributeEmployeeFlag?: HasOne;
  excludeSeatNo?: string;
  showNumFlag?: boolean;
}

/** The part of a seat by which robots phone; there is one once the seat has an AI number. */
export interface AiSeat {
  id: string;
  agentName?: string;
  agentPassword?: string;
  /** How many calls it makes at a time, 1 to 3. */
  maxCallCount?: Amount;
  lines?: { id: string; linePhone?: string; cityCode?: string }[];
}

export interface SeatDetail extends SeatRecord {
  did?: Amount;
  /** With `showCompanyNumFlag`: what the firm has in all. */
  extCompanyNum?: Amount;
  pnCompanyNum?: Amount;
  waCompanyNum?: Amount;
  waSeatBean?: AiSeat;
  callResourcePnList?: Pick<VirtualNumber, 'phoneNo' | 'belongAddress' | 'belongType' | 'displayType'>[];
}

export interface SeatDetailQuery {
  seatNo: string;
  showCompanyNumFlag?: boolean;
  showNumFlag?: boolean;
}

export type SeatNos = { seatNoList: string[] };

export interface SeatEmployee {
  seatNo: string;
  distributeEmployeeId: string;
  /** One of `seatBinding`. */
  type: SeatBinding;
}

/** The accounts with which a running robots' task signs in to its call server. */
export interface AISeatInfo {
  serverIp: string;
  sipName: string;
  sipPwd: string;
  agentName: string;
  agentPwd: string;
}
