import type { Amount } from '../amount';
import type { EmployeeRecord } from '../organization/employee';
import type { CommunityNo } from './communityDetail';

interface RoomLayoutFacts {
  room?: Amount;
  board?: Amount;
  toilet?: Amount;
  /** Square metres. */
  area?: Amount;
  /** Ten thousand yuan for a home. */
  totalPrice?: Amount;
  /** Joined by "|". */
  tags?: string;
  orientation?: string;
  decorateType?: string;
  /** Yuan for a square metre. */
  decoratePrice?: Amount;
  /** Metres. */
  floorHeight?: Amount;
  structure?: string;
  /** Square metres that come on top, and where they are. */
  giveArea?: Amount;
  givePosition?: string;
  remark?: string;
  /** 1 hides it from consumers. */
  showType?: 0 | 1;
}

/** One type of home in a community. */
export interface RoomLayoutRecord extends RoomLayoutFacts {
  /** Identifies it in changes and in the manual order; everywhere else its number does. */
  id: number;
  roomLayoutNo: string;
  residentialQuarterNo?: string;
  /** JSON text of a list of `LayoutPicture`, the cover first. */
  picInfo?: string;
  status?: string;
  /** 1 for the community's main layout. */
  recommend?: 0 | 1;
  /** Lists are in this order; several can have the same value. */
  rank?: number;
  createId?: string;
  updateId?: string;
  createTime?: string;
  updateTime?: string;
  orientationName?: string;
  decorateTypeName?: string;
  structureName?: string;
  givePositionName?: string;
  statusName?: string;
  createIdInfo?: Partial<EmployeeRecord>;
  updateIdInfo?: Partial<EmployeeRecord>;
}

export interface LayoutPicture {
  src?: string;
  uid?: string;
}

export interface RoomLayoutQuery extends CommunityNo {
  size: number;
  current?: number;
  orders: typeof manualOrder;
}

/** The column is quoted because its name is a reserved word of the database. */
export const manualOrder = [{ asc: true, column: '`rank`' }];

/** Pictures are sent as addresses joined by "|", or as `emptied`. */
export type NewRoomLayout = RoomLayoutFacts & { residentialQuarterNo?: string; picInfo: string };

/** A whole layout, or with a `flag` one switch of it: 1 what consumers see, 2 the main layout. */
export type RoomLayoutEdit = { id: number } & (
  | (NewRoomLayout & { flag?: undefined })
  | { flag: 1; showType: 0 | 1 }
  | { flag: 2; recommend: 1 }
);

export type RoomLayoutRank = Pick<RoomLayoutRecord, 'id' | 'updateTime' | 'rank'>;
