import type { ImageSource } from '../../value/toUri';

/** The main contact, as the JSON text `contactsBase` of a customer tells it. */
export interface ContactBase {
  name?: string;
  sex?: string;
  avatar?: string;
}

/** What the `Names` of a response tell about an employee. */
export interface EmployeeInfo {
  name?: string;
  photo?: ImageSource;
  gender?: string;
  companyId?: string;
  companyAlias?: string;
  departmentId?: string;
  departmentName?: string;
  userStatusName?: string;
}

/** What the `Names` of a response tell about a house. */
export interface HouseInfo {
  name?: string;
  homePage?: string;
  sellStatusName?: string;
  cityName?: string;
  areaName?: string;
  businessName?: string;
  /** Yuan for a square metre. */
  averagePrice?: number;
  houseAreaMin?: number;
  houseAreaMax?: number;
  /** Numbers of rooms joined by "|". */
  roomlayoutRoom?: string;
}

/** The five targets of how soon and how often a new customer is called. */
export type CallCadenceKey = 'callsThreeMin' | 'callsThreeHour' | 'callsSixHour' | 'callsOneDay' | 'callsTwoDay';

/** One agent keeps a private customer, all may look after a public one. */
export const customerAttributes = { private: 1, public: 2 } as const;

export const customerLevels = {
  a: 'KV601799756242485248220',
  b: 'KV601799782909870080306',
  c: 'KV601799808906166272624',
  excellent: 'KV601799831358275584202',
  unknown: 'KV601799848307458048130',
} as const;

/** What `isRealNumber` says of a customer whose unmasked phone number is known. */
export const numberKnown = 2;

export interface CustomerRecord extends Partial<Record<CallCadenceKey, number | boolean>> {
  id: string;
  /** Begins with "KY". */
  myCustomerNo: string;
  companyId?: string;
  /** One of `customerAttributes`. */
  attributeId?: number | string;
  statusId?: string;
  statusIdName?: string;
  /** One of `customerLevels`. */
  levelId?: string;
  intentionKv?: string;
  intentionKvName?: string;
  /** `numberKnown` or not. */
  isRealNumber?: number | string;
  customerAvatar?: string;
  /** JSON text of a `ContactBase`. */
  contactsBase?: string;
  entrustDate?: string;
  followDate?: string;
  createTime?: string;
  updateTime?: string;
  /** The customer's last visit to one of the firm's sites. */
  finalTraceTime?: string;
  /** Stage of the lead, 1 to 11. */
  maintainProgress?: number;
  perfectPoint?: number;
  /** The colleague who keeps the record to himself. */
  lockingId?: string;
  /** JSON text of a record with one key for each house the customer is interested in. */
  intentionAddressJson?: string;
  latestIntentionHouse?: string;
  latestIntentionHouseInfo?: HouseInfo;
  /** The one of the customer's employees whom lists show. */
  topEmployeeId?: string;
  topEmployeeIdInfo?: EmployeeInfo;
  mcIntentionBean?: { cityCode?: string; areaCode?: string; businessCode?: string; houseNo?: string };
}

/** What narrows a list of customers. Several values are joined by ","; ranges read "1|9", with "*" for an open end. */
export interface CustomerQuery extends Partial<Record<CallCadenceKey, 1>> {
  pageSize?: number;
  myCustomerNo?: string;
  intentionFlag?: boolean;
  sort?: string;
  fuzzySearch?: string;
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
  /** Employee ids. */
  agents?: string;
  departments?: string;
  exclusiveEmployee?: string;
  attributeId?: number | string;
  statusId?: string;
  levelId?: string;
  propertyType?: string;
  intentionKv?: string;
  /** 1 the own company's, 2 those shared with it. */
  bsk?: (number | string)[];
  isRealNumber?: string;
  toPublicType?: string;
  keyType?: string;
  sourceKv?: string;
  promotionSource?: string;
  bloodType?: string;
  constellation?: string;
  roomNum?: string;
  looks?: string;
  /** "esExistFlag" or "esNotExistFlag". */
  lockingId?: string;
  entrustDate?: string;
  createTime?: string;
  followDate?: string;
  finalTraceTime?: string;
  comEstablishTime?: string;
  comCapital?: string;
  callNum?: string;
  callSuccessNum?: string;
  callSuccessRate?: string;
  totalCallTime?: string;
  perfectPoint?: string;
  maintainProgress?: string;
  sizeMin?: string;
  sizeMax?: string;
  budgetMin?: string;
  budgetMax?: string;
}
