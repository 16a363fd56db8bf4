import type { CustomerRecord, EmployeeInfo } from '../customer/customer';

/** The values of `followUpType` that the app treats specially. */
export const followKinds = { plain: 1, file: 5 } as const;

/** The values of `followUpMode` that the app treats specially. */
export const followModes = { application: 8, other: 9, viewing: 13, robot: 15, deletion: 19, withdrawal: 20 } as const;

/** Values of `withdrawFlag`: a deletion can be withdrawn, or has been. */
export const withdrawStates = { possible: 1, done: 2 } as const;

/** A house that a follow-up is about. */
export interface RelatedHouseEntry {
  /** "BNH" a new house, "SH" a second-hand listing, "RD" a community. */
  houseId: string;
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
  /** As it was called when the follow-up was written. */
  name?: string;
  type?: 'loupan';
}

export interface VisitorInfo {
  /** "1" to "10". */
  count?: string;
  infos?: { name?: string; related?: string }[];
}

/** A price that was worked out for the customer. */
export interface PricingEntry {
  /** Any number that no other entry has. */
  key: number;
  room?: string;
  /** Yuan for a square metre. */
  price?: string;
  /** In units of ten thousand yuan, as are budgets. */
  discount?: string;
}

/** What a follow-up on a viewing tells beside its houses. */
export interface VisitReport {
  /** 0 the down payment is there, 1 it isn't. */
  downPaymentsState?: number | string;
  payment?: number | string;
  totalBudget?: number | string;
  currentBudget?: number | string;
  purchasePeriod?: string;
  purchaseReason?: string;
  /** JSON text of a `VisitorInfo`. */
  visitorInfo?: string;
  workplace?: string;
  companyAddress?: string;
  traffic?: string;
  /** JSON text of a list of `RelatedHouseEntry`: those that the customer liked. */
  satisfiedHouse?: string;
  notPurchaseReason?: string;
  opinion?: string;
  /** JSON text of a list of `PricingEntry`. */
  pricingInfo?: string;
}

/** What the backend itself records about the writer's device and place. */
export interface WriterTrace {
  equipment?: string;
  netType?: string;
  longitude?: number | string;
  latitude?: number | string;
  addressName?: string;
}

/** What goes out with a follow-up. */
export interface FollowUpContent extends VisitReport {
  /** An id of `followTags`. */
  followUpMode?: number | string;
  followUpEmployee?: string;
  followUpInfo?: string;
  /** JSON text of a list of `RelatedHouseEntry`; null for none. */
  houseJson?: string | null;
  /** A file is stored at `imgUrl`. */
  followUpType?: number;
  imgUrl?: string;
}

/** What the `Names` of a response tell about a customer. */
interface FollowedCustomer
  extends Pick<CustomerRecord, 'contactsBase' | 'customerAvatar' | 'followDate' | 'attributeId' | 'intentionKvName'> {
  statusName?: string;
}

/** An entry in the timeline of a customer or of a second-hand listing. */
export interface FollowUpRecord extends FollowUpContent, WriterTrace {
  id: string;
  followUpNo: string;
  myCustomerNo?: string;
  myCustomerNoInfo?: FollowedCustomer;
  secondHouseNo?: string;
  followUpEmployeeInfo?: EmployeeInfo & { employeeId?: string };
  /** 1 when pinned to the top. */
  isTop?: number | string;
  createTime?: string;
  updateTime?: string;
  /** The replies. */
  subList?: FollowUpRecord[] | null;
  /** Only deletions have one: a value of `withdrawStates`. */
  withdrawFlag?: number | string;
  /** JSON text; of a deletion its `title` names what was deleted. */
  commonJson?: string;

  /** Only calls have these: the agent's number, the customer's, and the virtual one between them. */
  phoneA?: string;
  phoneB?: string;
  phoneX?: string;
  /** Set when the virtual number was a temporary one. */
  phoneType?: number | string;
  ossSoundRecordingUrl?: string;
  soundRecordingUrl?: string;
  /** Seconds. */
  recordingTime?: number;
  /** Set when the call was written down. */
  radioJson?: string;
  relatedRecordId?: string;
}

/** The customer or the listing that a follow-up belongs to. */
interface FollowUpOwner {
  myCustomerNo?: string;
  secondHouseNo?: string;
}

export type NewFollowUp = FollowUpContent & FollowUpOwner;
export type FollowUpReply = FollowUpContent & { subNo: string };
export type FollowUpChange = FollowUpContent & { followUpNo: string };

/** Several values are joined by ",", and ids that belong together by "|". */
export interface FollowUpQuery extends FollowUpOwner {
  sort?: string;
  fuzzySearch?: string;
  followUpType?: string;
  followUpMode?: string;
  followUpEmployee?: string;
  departmentId?: string;
  /** "2026-03-01 00:00:00|2026-03-01 23:59:59" */
  createTime?: string;
  hasSms?: 1;
  hasRecording?: 1;
}
