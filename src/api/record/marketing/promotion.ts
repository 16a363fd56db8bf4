import type { Amount } from '../amount';

/**
 * How a plan, unit, keyword or creative stands; only what is running is switched on. A write starts with `running` and
 * pauses with `paused`.
 */
export const promotionStates = {
  running: 0,
  failed: 1,
  paused: 2,
  promoting: 3,
  outOfMoney: 4,
  budgetSpent: 5,
} as const;
export type SwitchedState = 0 | 2;

/** In the time that was asked for: yuan spent, clicks, and how often it was shown. */
export interface Figures {
  cost?: Amount;
  click?: Amount;
  impression?: Amount;
}

/** What plans, units, keywords and creatives are searched by. */
export interface PromotionQuery {
  /** The time that the figures are about; it leaves no rows out. */
  startTime?: string;
  endTime?: string;
  fuzzy?: string;
  /** These three lead to a plan: the site's domain, the account and the plan's name. */
  domain?: string;
  account?: string;
  campaignName?: string;
  status?: string;
}

/** Asks for what belongs to one plan or one unit. */
export interface InnerQuery extends PromotionQuery {
  planId?: string;
  unitId?: string;
}

/** The figure to order by: true begins with the highest. */
export interface FigureOrder {
  descCost?: boolean;
  descClick?: boolean;
}

export interface DomainAccounts {
  domain: string;
  isShareDomain?: Amount;
  accountCampaignNames?: { account: string; campaignName?: string[] }[];
}

/** A region that a campaign can be shown in, or a group of them. */
export interface PromotionRegion {
  city: string;
  /** One of `regionCodeNames`. */
  cityCode: Amount;
  /** The code of the same city in records of houses. */
  localCityCode?: Amount;
  children?: PromotionRegion[];
}

/** The firm's account, in yuan. */
export interface PromotionBalance {
  companyBalance?: Amount;
  /** Most that a day may cost; 0 or none: without limit. */
  baiduBudget?: Amount;
}

/** The unit of a keyword or creative. */
export interface InnerUnitRecord {
  houseId?: string;
  houseIdInfo?: PromotedHouse;
  areaCode?: string;
  areaCodeName?: string;
  businessCode?: string;
  businessCodeName?: string;
}

/** What a translated `houseId` tells. */
interface PromotedHouse {
  name?: string;
  homePage?: string;
  newHouseNo?: string;
  houseAreaMin?: Amount;
  houseAreaMax?: Amount;
  /** Counts joined by "|". */
  roomlayoutRoom?: string;
}
