import type { Amount } from '../amount';
import type { MarketingPlan } from './plan';
import type { FigureOrder, Figures, InnerQuery, InnerUnitRecord, SwitchedState } from './promotion';

/** What promotes one house in a plan. */
export interface MarketingUnit extends Figures, InnerUnitRecord {
  /** The id of the row, by which a unit is deleted. Everything else names it by its `unitId`. */
  id: string;
  unitId: string;
  adgroupName?: string;
  campaignName?: string;
  /** 1 new house, 2 community, 3 second-hand, 4 rent. */
  houseType?: Amount;
  /** The regions of its plan. */
  regionTarget?: string;
  schedule?: string;
  domain?: string;
  account?: string;
  /** Its bid in yuan. */
  maxPrice?: Amount;
  adgroupAutoTargetingStatus?: boolean;
  /** One of `promotionStates`. */
  validStatus?: Amount;
  errorLog?: string;
  isShare?: Amount;
  createTime?: string;
  updateTime?: string;
  /** Customers won, and what one has cost. */
  kh?: Amount;
  kdj?: Amount;
}

export interface UnitDetailRecord extends MarketingUnit {
  keywordCount?: Amount;
  creativesCount?: Amount;
  campaign?: Pick<MarketingPlan, 'campaignName' | 'regionTarget' | 'schedule'>;
}

export interface UnitQuery extends InnerQuery, FigureOrder {
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
  houseType?: string;
}

/** Only what is given changes; an empty `maxPrice` takes the bid away. */
export interface UnitChange {
  validStatus?: SwitchedState;
  adgroupAutoTargetingStatus?: boolean;
  maxPrice?: Amount;
}

/** Where units have their houses; the `Names` of the response tell what they are called. */
export interface UnitArea {
  cityCode: Amount;
  children?: { areaCode: Amount; children?: { businessCode: Amount }[] }[];
}
