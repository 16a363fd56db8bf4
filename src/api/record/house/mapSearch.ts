import type { Amount } from '../amount';

/** The part of the map that shows, and how much is told of it: 0 areas, 1 business circles, 2 single houses. */
export interface MapView {
  levelType: 0 | 1 | 2;
  /** The western longitude and the northern latitude, then the eastern and the southern one. */
  leftX: number;
  leftY: number;
  rightX: number;
  rightY: number;
}

/** Several ids are joined by ",", ranges read "100|150". */
export interface MapFilter {
  sellStatus?: string;
  ownPromotionStatus?: string;
  propertyType?: string;
  decorateType?: string;
  averagePrice?: string;
  referencePrice?: string;
  houseArea?: string;
}

export interface MapSearchQuery extends MapFilter, MapView {
  mapType: 1;
  /** 1 communities, 3 new houses. */
  type: 1 | 3;
  cityCode: Amount;
  companyId: string;
}

/** An area or a business circle; its name and place stand in the `Names` of the response. */
export interface MapRegion {
  code: string;
  count: number;
}

/** A new house can have both numbers. */
export interface MapHouse {
  residentialQuarterNo?: string;
  newHouseNo?: string;
  residentialQuartersName?: string;
  averagePrice?: Amount;
  location?: { lon?: Amount; lat?: Amount };
}

/** Regions or houses, as the level says. */
export type MapAnswer = { data?: (MapRegion | MapHouse)[] };
