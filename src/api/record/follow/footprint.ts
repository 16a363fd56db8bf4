import type { HouseInfo } from '../customer/customer';

/** One visit to the firm's sites and mini programs. */
export interface FootprintRecord extends TimelineDay {
  id: string;
  /** "2026-03-01T09:30:00" */
  createTime?: string;
  /** Code of the site or mini program. */
  application?: string;
  /** The page that was visited. The visitor's browser sends it, so it can be any text. */
  url?: string;
  browseContent?: string;
  /** Seconds. */
  browseDuration?: number;
  searchKeyword?: string;
  /** The community ("RD"), new house ("BNH") or listing ("SH") that was looked at. */
  houseNo?: string;
  houseNoInfo?: HouseInfo;
  /** The customer whom the visitor turned out to be. */
  myCustomerNo?: string;
  myCustomerNoInfo?: FootprintVisitor;
  views?: number;
  houses?: number;
  ip?: string;
  /** Parts joined by "|", "0" for one that isn't known. */
  ipAddress?: string;
  netType?: string;
  latitude?: number | string | null;
  longitude?: number | string | null;
  addressName?: string;
  /** JSON text; its `alias1` names the entry on the site. */
  extend?: string;
  employeeId?: string;
  deviceCoding?: string;
  phoneCoding?: string;
  douyinUnionId?: string;
  baiduUnionId?: string;
  wxUnionId?: string;
}

/** Day and time of a row of a timeline; lists add them when the row arrives. */
export interface TimelineDay {
  day?: string;
  time?: string;
  /** The row before it is of the same day. */
  hiddenTime?: boolean;
}

/** Visits by site, and what is known of who came. */
export interface FootprintCounts {
  /** Codes of the identities held, joined by "|". */
  existId?: string;
  mobileCount?: number;
  pcCount?: number;
  douyinCount?: number;
  baiduCount?: number;
  wechatCount?: number;
  alipayCount?: number;
  kuaishouCount?: number;
}

export interface FootprintViewCounts {
  /** Houses and pages that were looked at. */
  houseCount?: number;
  urlCount?: number;
  myCustomerCount?: number;
  phoneCount?: number;
  lastFootmark?: Pick<FootprintRecord, 'application' | 'createTime'>;
}

/** What the `Names` of a response tell about a visitor who is a customer. */
export interface FootprintVisitor {
  /** JSON text of a `ContactBase`. */
  contactsBase?: string;
  avatar?: string;
  /** 1 private, 2 public. */
  attributeId?: number | string;
  followDate?: string;
  intentionKvName?: string;
  /** Calls that got through. */
  callNum?: number;
  levelIdName?: string;
  statusName?: string;
}

/** How the footprints of all customers are listed: values of `angleView`. */
export const footprintViews = { byTime: 1, byCustomer: 2 } as const;
export type FootprintView = (typeof footprintViews)[keyof typeof footprintViews];

/** The footprints of one customer, or with `type` 1 those of all. */
export interface FootprintOwnerQuery {
  myCustomerNo?: string;
  type?: 1;
}

export interface FootprintQuery extends FootprintOwnerQuery {
  sort?: string;
  /** Code of a site; empty for all. */
  application?: string;
  angleView?: FootprintView;
  pageSize?: number;
}

export interface BrowsedHouse extends Pick<FootprintRecord, 'id' | 'houseNo' | 'houseNoInfo' | 'createTime'> {
  views?: number;
}

export type SearchedWord = TimelineDay & Pick<FootprintRecord, 'id' | 'searchKeyword' | 'application' | 'createTime'>;

export interface FootprintDetail {
  footmarkEsBean?: FootprintRecord;
  globalFootmarkCount?: FootprintCounts;
}
