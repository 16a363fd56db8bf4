import type { Amount } from '../amount';

/** What the map tells: the number of houses in each area or in each business circle, or every single house. */
export const mapLevels = { area: 0, circle: 1, house: 2 } as const;
export type MapLevel = (typeof mapLevels)[keyof typeof mapLevels];

/** The part of the map that shows. */
export interface MapView {
  levelType: MapLevel;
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
