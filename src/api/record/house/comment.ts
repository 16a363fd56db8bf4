import type { EmployeeInfo } from '../customer/customer';

export const identities = { broker: 1, owner: 2 } as const;
export const anonymities = { named: 1, anonymous: 2 } as const;
/** What `isTop` and `shield` say of a comment that is on top or shielded. */
export const switchedOn = 2;

/** A comment on a house, or a reply to one, which has a `parentNo`. */
export interface CommentRecord {
  id: string;
  commonNo: string;
  houseId?: string;
  parentNo?: string;
  /** In lists of replies: the text that this one answers. */
  original?: string;
  /** One of `identities`. */
  identity?: number | string;
  /** One of `anonymities`. */
  anonymity?: number;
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
  content?: string;
  /** Addresses of pictures joined by "|". */
  photo?: string;
  createId: string;
  createIdInfo?: EmployeeInfo;
  updateTime?: string;
  isTop?: number;
  shield?: number;
  likeFlag?: boolean | number;
  otherVo?: { replyCount?: number; praiseCount?: number };
}

/** The comments of a house; with `signFlag` the replies under them. */
export type CommentQuery = { houseId?: string; cityCode?: string; signFlag?: boolean };

/** What an editor saves of a comment or a reply. */
export type CommentChange = Partial<Omit<CommentRecord, 'createIdInfo' | 'otherVo'>> & { houseNo?: string };
