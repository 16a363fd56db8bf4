import type { Amount } from '../amount';
import type { HouseLog } from '../house/houseLog';
import type { SecondHouseNo } from './secondHouseDetail';

/** The fields whose changes are kept. */
export type LoggedField = 'salePriceSum' | 'rentPriceSum' | 'entrustDate' | 'keyJson' | 'roomKey';

export interface SecondHouseLogQuery extends SecondHouseNo {
  fieldName?: LoggedField;
  size?: number;
  orders?: { asc: boolean; column: string }[];
}

export interface SecondHouseLog extends HouseLog {
  fieldName?: LoggedField;
  beforeValue?: Amount;
  afterValue?: Amount;
}
