import type { EmployeeInfo } from '../customer/customer';
import type { FollowUpRecord } from '../follow/followUp';

export const reportSubjects = { company: 1, department: 2, employees: 3 } as const;

/** Whose figures a report shows, and of which time. */
export interface ReportFilter {
  idType: (typeof reportSubjects)[keyof typeof reportSubjects];
  /** Several employees are joined by "|". */
  ids: string;
  /** "2026-03-10 00:00:00" */
  startTime: string;
  endTime: string;
}

type HouseKind = 'nh' | 'sh' | 'rd';

/**
 * What a firm spent on leads and what became of them; a figure may be missing. Leads are about new houses (nh),
 * second-hand houses (sh) or communities (rd).
 */
export interface Consumption extends Partial<Record<`${HouseKind}${'Appointment' | 'Resource'}`, number>> {
  /** How many of those came from customers whom the firm had already. */
  repeatAppointment?: number;
  repeatResource?: number;
  /** Leads whose phone number was found out. */
  resourceObtainedNumber?: number;
  /** Yuan. */
  totalConsumption?: number;
  transferredCustomer?: number;
  notTransferredCustomer?: number;
  /** How many of the transferred customers were not called, or not reached. */
  notDialed?: number;
  notConnected?: number;
}

/** Customers whom nobody called, or whom nobody reached by then. */
export const uncalledKinds = { notCalled: 1, notReached: 2 } as const;
export type UncalledKind = (typeof uncalledKinds)[keyof typeof uncalledKinds];

export interface UncalledCustomer {
  myCustomerNo: string;
  myCustomerNoInfo?: FollowUpRecord['myCustomerNoInfo'];
  phone?: string;
  entrustDate?: string;
  /** When the lead became a customer. */
  createTime?: string;
  topEmployeeId?: string;
  topEmployeeIdInfo?: EmployeeInfo;
}

export interface OtherFigures {
  /** Phone numbers that were looked up, and by how many. */
  companyNumber?: number;
  numberBrokers?: number;
  addSecondHouseCount?: number;
  onlineEntrustedOwner?: number;
}

/** Who looked up phone numbers, and how often. */
export interface NumberChecker {
  createId: string;
  createIdInfo?: EmployeeInfo;
  checkNumber?: number;
}

/** A phone number that was looked up. */
export interface CheckedNumber {
  id: string;
  phone?: string;
  checkNumber?: number;
  createTime?: string;
  myCustomerNo?: string;
  myCustomerNoInfo?: { contactsBase?: string; photo?: EmployeeInfo['photo']; entrustDate?: string };
  employeeIds?: string[];
}

/** Whom calls went to. */
export const calledParties = { customers: 1, owners: 2 } as const;
export type CalledParty = (typeof calledParties)[keyof typeof calledParties];

export const callWays = ['manual', 'group', 'ai'] as const;
export type CallWay = (typeof callWays)[number];
type CallKind = `${'Private' | 'Public'}${'Customer' | 'RealEstate'}`;

/** How a firm's calls went; a figure may be missing. */
export interface CallFigures
  extends Partial<Record<`${CallWay}Total${'NumberCalls' | 'DialedCustomers' | 'Connected'}`, number>>,
    /** Calls, and the seconds that they took. */
    Partial<Record<`${'total' | 'made'}${CallKind}`, number>> {
  /** Calls by how many seconds they took at most; 121 stands for all longer ones. */
  numberCalls16?: number;
  numberCalls30?: number;
  numberCalls60?: number;
  numberCalls120?: number;
  numberCalls121?: number;
  /** Customers and owners by how often they were dialled. */
  totalDialOnce?: number;
  totalDialTwice?: number;
  totalDialThree?: number;
  totalDialFour?: number;
  totalDialFive?: number;
  noCall?: number;
  startCallTime?: string;
  endCallTime?: string;
  /** Seconds. */
  callTime?: number;
  longestCallTime?: number;
}

/** How long an employee has talked. */
export interface CallTime {
  employeeId: string;
  employeeIdName?: string;
  employeeIdInfo?: EmployeeInfo;
  /** Seconds. */
  callTime?: number;
}
