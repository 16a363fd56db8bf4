import type { Amount } from '../amount';
import type { CommunityDetail } from '../community/communityDetail';
import type { HouseDetail } from '../house/houseDetail';
import type { HousePlace } from '../house/housePlace';
import type { EmployeeRecord } from '../organization/employee';
import type { CommissionTerms } from './commission';

/** A project as its own pages read it; with `selectColumns` only what was asked for. */
export interface NewHouseDetail extends HouseDetail, HousePlace {
  newHouseNo?: string;
  /** Further names joined by "|". */
  alias?: string;
  longitude?: Amount;
  latitude?: Amount;
  /** What the cheapest home costs, in units of ten thousand yuan. */
  referencePrice?: Amount;
  /** When a price was last changed. */
  endAveragePrice?: string;
  sellStatus?: string;
  /** What the firm has agreed with the seller, and what the project is known for: ids joined by "|". */
  ownPromotionStatus?: string;
  ownPromotionStatusName?: string;
  customerTag?: string;
  customerTagName?: string;
  propertyType?: string;
  decorateType?: string;
  /** "2026-10-01 00:00:00" */
  deliveryTime?: string;
  /** How complete the record is, without its community's. */
  perfectPoint?: Amount;
  /** JSON text of a list of `TimeLineEntry`. */
  openTimeLine?: string;
  /** JSON text of `Superiority`. */
  superiority?: string;
  /** JSON text of `SaleTerms`; the commission stands in fields of its own. */
  ecCompanyInfo?: string;
  commission?: CommissionTerms['commission'];
  commissionMin?: CommissionTerms['commissionMin'];
  commissionMax?: CommissionTerms['commissionMax'];
  commissionRateMin?: CommissionTerms['commissionRateMin'];
  /** The extension number of the project at the firm's hotline. */
  extNo?: string;
  isTop?: Amount;
  /** Only when asked for with `collectFlag`. */
  isCollect?: boolean;
  /** Only when asked for with `rdFlag`: the community that the project belongs to. */
  hbResidentialQuarterBean?: CommunityDetail;
  dynamicTime?: string;
  createTime?: string;
  updateTime?: string;
  createId?: string;
  createIdInfo?: Partial<EmployeeRecord>;
  updateId?: string;
  updateIdInfo?: Partial<EmployeeRecord>;
}

export type NewHouseNo = { newHouseNo: string };

export interface NewHouseDetailQuery extends NewHouseNo {
  rdFlag?: true;
  collectFlag?: true;
  /** Columns as the database names them, joined by "|": "open_time_line|new_house_no". */
  selectColumns?: string;
}

export interface AddedNewHouse {
  /** A community has one project at most. */
  residentialQuarterNo: string;
  averagePrice?: Amount;
  /** "2026-10-01" */
  deliveryTime: string;
}

/** A price that is sent empty is deleted; one that is left out stays. */
export interface NewHouseHead extends NewHouseNo {
  averagePrice?: Amount;
  referencePrice?: Amount;
  customerTag?: string;
  sellStatus?: string;
  deliveryTime?: string;
  /** Detail pages read it as `ownPromotionStatus`. */
  promotionStatus?: string;
}

/** What speaks for a project, whom it suits and what speaks against it. */
export interface Superiority {
  advantage?: string;
  matching?: string;
  weaknesses?: string;
}

/** Something that happens on the way to the sale. */
export interface TimeLineEntry {
  id: string;
  /** "2026-10-01" */
  lineTime?: string;
  info?: string;
  /** 1 for what users can't change. */
  lineFlag?: Amount;
}

export type NewTimeLineEntry = NewHouseNo & Pick<TimeLineEntry, 'lineTime' | 'info'>;

/** The changes of one field, or of all fields when none is named. */
export interface NewHouseLogQuery extends NewHouseNo {
  fieldName?: string;
}
