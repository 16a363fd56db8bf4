import type { Amount } from '../amount';
import type { MatchMode } from './campaign';
import type { Figures, InnerUnitRecord, SwitchedState } from './promotion';

export interface MarketingKeyword extends Figures {
  id: string;
  keyword?: string;
  adgroupName?: string;
  campaignName?: string;
  domain?: string;
  account?: string;
  /** Its own bid in yuan. */
  price?: Amount;
  /** Together they are one of `matchModes`. */
  matchType?: Amount;
  phraseType?: Amount;
  /** Up to 10. */
  quality?: Amount;
  schedule?: string;
  /** One of `promotionStates`; for one that runs `status` tells how the search engine takes it, by `keywordStates`. */
  validStatus?: Amount;
  status?: Amount;
  errorLog?: string;
  /** How often it has failed. */
  errorCount?: Amount;
  updateTime?: string;
  /** Customers won, and what one has cost. */
  kh?: Amount;
  kdj?: Amount;
  adgroup?: InnerUnitRecord;
}

export const keywordStates: Readonly<Record<string, string | undefined>> = {
  40: '有效-移动url审核中',
  41: '有效',
  42: '暂停推广',
  43: '不宜推广',
  44: '展现受限：搜索无效',
  45: '待激活',
  46: '审核中',
  47: '搜索量过低',
  48: '部分无效',
  49: '展现受限：计算机搜索无效',
  50: '展现受限：移动搜索无效',
  58: '展现受限',
};

/** Only what is given changes; an empty `price` takes the bid away. */
export interface KeywordChange {
  validStatus?: SwitchedState;
  price?: Amount;
  keywordMode?: MatchMode;
}

/** What people typed when they were shown an advertisement. */
export interface SearchTermRow extends Figures {
  id: string;
  queryWord?: string;
  date?: string;
  /** "-" for a phrase. */
  mixWmatchEnum?: string;
  wMatchId?: string;
  queryStatusName?: string;
  houseId?: string;
  houseIdName?: string;
  /** The keyword or address that it matched. */
  wInfoNameStatus?: string;
  campaignName?: string;
}
