export const rankedKinds = { community: 1, newHouse: 2 } as const;
export type RankedKind = (typeof rankedKinds)[keyof typeof rankedKinds];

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
