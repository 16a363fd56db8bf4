import type { CustomerRecord, EmployeeInfo } from './customer';

/** Entries of the intention dictionary that rule out the wishes of the other kind; all others allow both. */
export const customerIntentions = { purchase: 'KV601799030812442624372', rent: 'KV601799072029868032869' } as const;

/** The entry of the status dictionary for a customer of whom nothing will come. */
export const invalidStatus = 'KV601798874654310400136';

/** A change of one field in the head of a customer's record. */
interface HeadChange {
  fieldName: string;
  /** The employee who made it. */
  createId: string;
  createTime?: string;
}

/** One of the employees whom a customer belongs to (归属人), as the JSON text `ascriptionManJson` lists them. */
export interface Belonger {
  employeeId: string;
  index?: number;
}

/** A customer with all that its own page tells. Several values of a field are joined by "|", their names by "、". */
export interface CustomerDetail extends CustomerRecord {
  customerNames?: string;
  lockingIdName?: string;
  levelIdName?: string;
  mcRecords?: HeadChange[];
  /** JSON text of a list of `Belonger`. */
  ascriptionManJson?: string;

  /** Units of ten thousand yuan. */
  budgetMin?: number;
  budgetMax?: number;
  downPayment?: string;
  downPaymentName?: string;
  downPaymentAmount?: number;
  /** Yuan a month. */
  rentMin?: number;
  rentMax?: number;
  /** Square metres. */
  sizeMin?: number;
  sizeMax?: number;
  roomNum?: number;
  hallNum?: number;
  toiletNum?: number;
  propertyType?: string;
  propertyTypeName?: string;
  handingOverHouse?: string;
  handingOverHouseName?: string;
  reasonsBuyingHouse?: string;
  reasonsBuyingHouseName?: string;
  payMethod?: string;
  payMethodName?: string;
  trafficPreference?: string;
  trafficPreferenceName?: string;
  decorateType?: string;
  decorateTypeName?: string;
  peripheralPreferences?: string;
  peripheralPreferencesName?: string;
  rentalRequirements?: string;
  rentalRequirementsName?: string;
  remarks?: string;

  /** Where the firm advertises, by dictionary ids. */
  promotionSource?: string;
  /** Through which of the firm's sites the customer came, and on which page. */
  application?: string;
  domainAlias?: string;
  url?: string;
  sourceKv?: string;
  sourceKvName?: string;
  /** Kinds of lead: type and sub-type, "4-0". */
  keyType?: string;

  createIdInfo?: EmployeeInfo;
  updateIdInfo?: EmployeeInfo;
  followEmployeeInfo?: EmployeeInfo;
  /** Who entered the customer. */
  entryIdInfo?: EmployeeInfo & { employeeId?: string; jobLevelName?: string };
  entryIdTime?: string;
  entryTime?: string;
}

/** What can be changed without opening an editor. */
export type CustomerHead = Partial<
  Pick<
    CustomerDetail,
    'intentionKv' | 'statusId' | 'levelId' | 'attributeId' | 'entrustDate' | 'customerAvatar' | 'maintainProgress'
  >
>;

/** Calls with a customer: those of the own company, and ("All") of every company. */
export interface CustomerCalls {
  todayCallsTotal?: number;
  todayCallsAllTotal?: number;
  /** Shares from 0 to 1. */
  callsThroughRate?: number;
  callsAllThroughRate?: number;
  callsTotal?: number;
  callsAllsTotal?: number;
}
