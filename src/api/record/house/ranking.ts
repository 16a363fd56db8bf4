/** 1 communities, 2 new houses. */
export type RankedKind = 1 | 2;

/** A city, or an area or a business circle of it. */
export interface RankingQuery {
  houseType: RankedKind;
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
}

/** The best place of a house on a list of the most popular ones, and whose list that is. */
export interface PopularRank {
  maxRanKing?: number;
  maxType?: 'city' | 'area' | 'business';
}
