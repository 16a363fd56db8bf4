import type { Amount } from '../amount';
import type { HousePlace, HouseQuery, RoomCounts } from '../house/housePlace';

/** A residential community as lists tell it. */
export interface CommunityRecord extends HousePlace {
  id: string;
  /** Begins with "RD". */
  residentialQuarterNo: string;
  residentialQuartersName?: string;
  /** Further names joined by "|". */
  alias?: string;
  /** The cover picture. */
  homePage?: string;
  /** 1 when pinned to the top of lists. */
  isTop?: number | string;
  levelName?: string;
  /** Yuan for a square metre: what is asked for on average, and what the firm takes for usual. */
  saleAveragePrice?: number;
  averagePrice?: number;
  /** Listings for rent and for sale. */
  rentNum?: number;
  saleNum?: number;
  /** How complete the record is, up to 100. */
  perfectPoint?: number;
  houseAreaMin?: number;
  houseAreaMax?: number;
  roomlayoutRoom?: RoomCounts;
  constructionYear?: readonly (string | number)[];
  decorateTypeName?: string;
  /** Joined by "、". */
  customerTagName?: string;
  longitude?: Amount;
  latitude?: Amount;
  updateTime?: string;
}

export interface CommunityQuery extends HouseQuery {
  residentialQuarterNo?: string;
  /** 0 leaves out communities that have a new house. */
  newHouseFlag?: 0 | 1;
  propertyType?: string;
  buildHeight?: string;
  constructionYear?: string;
  saleAveragePrice?: string;
}
