import type { HousePlace, HouseQuery } from '../house/housePlace';
import type { Flag } from './listingParts';

export const transactionTypes = { sale: 1, rent: 2, both: 3 } as const;

/** The state of a listing that is on offer; only one whose room is known can have it. */
export const validStatus = 'KV601784793218154496954';

/** A flat for sale, for rent or for both, as lists tell it. Flags are 1 when set. */
export interface SecondHouseRecord extends HousePlace {
  id: string;
  /** Begins with "SH". */
  secondHouseNo: string;
  residentialQuarterNo?: string;
  residentialQuartersName?: string;
  /** Titles by an agent and by the backend. */
  ownerTitle?: string;
  houseTitle?: string;
  /** The cover picture. */
  homePage?: string;
  /** The picture of its layout. */
  roomLayoutOne?: string;
  photoNum?: number;
  /** One of `transactionTypes`. */
  transactionType?: number | string;
  /** In units of ten thousand yuan, and yuan for a square metre. */
  salePriceSum?: number;
  salePriceAvg?: number;
  /** Yuan a month, and for a square metre a month. */
  rentPriceSum?: number;
  rentPriceAvg?: number;
  /** A bargain. */
  payLessFlag?: number;
  /** The firm holds a key. */
  keyFlag?: number;
  /** The owner sells himself. */
  saleDirectFlag?: Flag;
  verifyFlag?: number;
  houseStatusIdName?: string;
  /** Missing until the room is known. */
  buildingNo?: string;
  /** Missing where no owner can be called. */
  contactsJson?: string;
  decorateTypeName?: string;
  buyTime?: string;
  buyTimeKvName?: string;
  floorDescribe?: string;
  floorTotal?: number;
  houseArea?: number;
  /** Rooms, halls and toilets joined by "-". */
  roomlayout?: string;
  isTop?: number | string;
  updateTime?: string;
}

export interface SecondHouseQuery extends HouseQuery {
  secondHouseNo?: string;
  residentialQuarterNo?: string;
  buildingName?: string;
  floorNum?: number;
  roomNumber?: number;
  houseStatusId?: string;
  houseUse?: string;
  transactionType?: string;
  salePriceSum?: string;
  salePriceAvg?: string;
  room?: string;
  entrustDate?: string;
  keyFlag?: number;
  callNum?: string;
  callSuccessNum?: string;
  /** "esExistFlag" for listings whose owner can be called. */
  contactsJson?: string;
}
