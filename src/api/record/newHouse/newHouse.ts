import type { Amount } from '../amount';
import type { BoundPerson } from '../call/extension';
import type { HousePlace, HouseQuery, RoomCounts } from '../house/housePlace';

/** The entry of the dictionary of promotion states for projects that the firm has a contract to sell. */
export const signedPromotion = 'KV603955092076363776490';

/** A project under construction or newly built, as lists tell it. */
export interface NewHouseRecord extends HousePlace {
  id: string;
  /** Begins with "BNH". */
  newHouseNo: string;
  /** The community it belongs to, whose name it carries. */
  residentialQuarterNo?: string;
  residentialQuartersName?: string;
  /** Further names joined by "|". */
  alias?: string;
  /** The cover picture. */
  homePage?: string;
  /** 1 when pinned to the top of lists. */
  isTop?: number | string;
  /** Yuan for a square metre. */
  averagePrice?: number | string;
  sellStatusName?: string;
  /** What the firm has agreed with the seller, joined by "、". */
  ownPromotionStatusName?: string;
  decorateTypeName?: string;
  houseAreaMin?: number;
  houseAreaMax?: number;
  roomlayoutRoom?: RoomCounts;
  /** Most that a deal earns, in yuan. */
  commission?: number;
  /** How complete the records of the project and of its community are, up to 100. */
  perfectPoint?: number;
  rdPerfectPoint?: number;
  updateTime?: string;
  latitude?: number;
  longitude?: number;
  /** The extension number of the project at the firm's hotline. */
  extNo?: string;
  /** Only in lists for one seat: all seats that the extension has, and one of `extensionStatuses` for this one. */
  bindSeatNo?: string[];
  extNoStatus?: Amount;
  /** Who calls by those seats; the lists that show it fill it in. */
  persons?: BoundPerson[];
}

export interface NewHouseQuery extends HouseQuery {
  newHouseNo?: string;
  /** Those bound to a seat, or those that it doesn't have yet; and the firm that has the seat. */
  bindSeatNo?: string;
  excludeSeatNo?: string;
  companyId?: string;
  seatNoFlag?: boolean;
  /** The point around which houses are looked for. */
  latitude?: number;
  longitude?: number;
  sellStatus?: string;
  ownPromotionStatus?: string;
  propertyType?: string;
  averagePrice?: string;
  /** The price of a whole flat in units of ten thousand yuan. */
  referencePrice?: string;
  deliveryTime?: string;
  /** What a customer wants: a price in units of ten thousand yuan, square metres, a down payment. */
  price?: string;
  area?: string;
  sf?: string;
}
