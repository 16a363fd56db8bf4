import type { EmployeeRecord } from '../organization/employee';

export const identities = { broker: 1, owner: 2 } as const;
export const anonymities = { named: 1, anonymous: 2 } as const;
/** What `isTop` and `shield` say of a comment that is on top or shielded. */
export const switchedOn = 2;

/** What somebody wrote about a house, or a reply to it, which has a `parentNo`: both are kept alike. */
export interface ReplyRecord {
  id: string;
  /** Its number: each kind has a field of its own for it, see `contentKinds`. */
  commonNo?: string;
  dynamicsNo?: string;
  buyerNo?: string;
  perceptNo?: string;
  /** The new house that it is about; comments have a `houseId`. */
  houseNo?: string;
  parentNo?: string;
  /** In lists of replies: the text that this one answers. */
  original?: string;
  /** One of `identities`. */
  identity?: number | string;
  /** One of `anonymities`. */
  anonymity?: number;
  content?: string;
  /** Addresses of pictures joined by "|". */
  photo?: string;
  createId: string;
  createIdInfo?: Partial<EmployeeRecord>;
  updateTime?: string;
  isTop?: number;
  shield?: number;
  likeFlag?: boolean | number;
  otherVo?: { replyCount?: number; praiseCount?: number };
}

/** A comment on a house, or a reply to one. */
export interface CommentRecord extends ReplyRecord {
  commonNo: string;
  houseId?: string;
  /** Stars, by halves. */
  score?: number;
  /** Dictionary ids joined by "|". */
  label?: string;
  labelName?: string;
  /** Where the writer wants to buy. */
  cityCode?: string;
  cityCodeName?: string;
  areaCode?: string;
  areaCodeName?: string;
  purpose?: string;
  purposeName?: string;
  /** Ten thousand yuan. */
  budget?: number | string;
}

/** The comments of a house; with `signFlag` the replies under them. */
export interface CommentQuery {
  houseId?: string;
  /** Carried along by the pages of a house; they narrow nothing. */
  cityCode?: string;
  newHouse?: boolean;
  signFlag?: true;
  current?: number;
  size?: number;
}

/** What an editor saves of an item or a reply. */
export type ContentChange<Kept extends ReplyRecord> = Partial<Omit<Kept, 'createIdInfo' | 'otherVo'>>;
export type CommentChange = ContentChange<CommentRecord>;
