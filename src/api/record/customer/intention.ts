import type { HousePlace } from '../house/housePlace';

/** A house that a customer is interested in. */
export interface IntentionHouse extends HousePlace {
  id: string;
  /** Begins with "RD" for a community, "BNH" for a new house, "SH" for a listing. */
  houseNo: string;
  houseName?: string;
  createTime?: string;
  /** How many customers want the same house: of the own company, and of all. */
  companyCount?: number;
  platformCount?: number;
  houseObj?: IntentionHouseInfo;
}

export interface IntentionHouseInfo extends HousePlace {
  newHouseNo?: string;
  residentialQuartersName?: string;
  homePage?: string;
  /** Square metres. */
  houseArea?: number;
  houseAreaMin?: number;
  houseAreaMax?: number;
  /** Numbers of bedrooms joined by "|". */
  roomlayoutRoom?: string;
  decorateTypeName?: string;
  /** For the whole flat, in units of ten thousand yuan. */
  salePriceSum?: number;
  /** Yuan for a square metre. */
  averagePrice?: number;
  latitude?: number;
  longitude?: number;
}
