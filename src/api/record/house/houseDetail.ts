import type { RoomCounts } from './housePlace';

/** What the details of communities and new houses have in common. */
export interface HouseDetail {
  id?: string;
  residentialQuarterNo?: string;
  residentialQuartersName?: string;
  cityCode?: string;
  cityCodeName?: string;
  areaCodeName?: string;
  businessCodeName?: string;
  address?: string;
  /** The cover picture. */
  homePage?: string;
  /** The house's key on the consumer site. */
  phonetic?: string;
  averagePrice?: number | string;
  sellStatusName?: string;
  propertyTypeName?: string;
  decorateTypeName?: string;
  houseAreaMin?: number | string;
  houseAreaMax?: number | string;
  /** Numbers of rooms on offer, joined by "|". */
  roomlayoutRoom?: RoomCounts;
}
