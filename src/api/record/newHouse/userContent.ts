import type { RoomLayoutRecord } from '../community/roomLayout';
import type { ReplyRecord } from '../house/comment';

/** News of a new house. */
export interface DynamicRecord extends ReplyRecord {
  title?: string;
  /** See `dynamicLabels`. */
  label?: string;
  dynamicTime?: string;
}

export const dynamicLabels = { daily: '1', opening: '2', presale: '3' };

interface ToldHome extends ReplyRecord {
  /** The picture of the buyer or visitor, who has no account. */
  avatar?: string;
  name?: string;
  roomLayoutNo?: string;
  /** The `Names` of the response hold it under `roomLayoutNo`; whoever loads the record puts it here. */
  roomLayoutNoInfo?: Partial<RoomLayoutRecord>;
}

/** What a buyer says about the home that he bought. */
export interface BuyerShowRecord extends ToldHome {
  buyTime?: string;
}

/** What somebody who has viewed a home says about it. */
export interface WatchExperienceRecord extends ToldHome {
  lookTime?: string;
}

/** The items of a new house; with `signFlag` the replies under them. */
export interface ContentQuery {
  houseNo: string;
  /** Carried along by its pages; it narrows nothing. */
  rdId?: string;
  signFlag?: true;
  current?: number;
  size?: number;
}
