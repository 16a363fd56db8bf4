import type { Amount } from '../amount';
import type { FigureOrder, Figures, PromotionQuery, SwitchedState } from './promotion';

/** A campaign at a search engine. */
export interface MarketingPlan extends Figures {
  /** The id of the row. Operations and other records name a plan by its `planId`. */
  id: string;
  planId: string;
  /** Like "S-园区-M-01". Users can change only the middle part, of up to 8 characters. */
  campaignName?: string;
  /** One of `promotionStates`. */
  validStatus?: Amount;
  /** 1 when shared with other firms. */
  isShare?: Amount;
  bidPrefer?: Amount;
  /** Yuan a day; 0 or none: without limit. */
  budget?: Amount;
  /** Codes of `regionCodeNames` joined by ","; none: the whole country. */
  regionTarget?: string;
  /** A `PauseSchedule` as text; none: at all hours. */
  schedule?: string;
  createTime?: string;
  updateTime?: string;
  domain?: string;
  account?: string;
  /** 1 computers, 2 phones. */
  equipmentType?: Amount;
  /** A list as text; the `message` of its first entry tells why something failed. */
  errorLog?: string;
  /** Joined by ",". */
  negativeWords?: string;
  adgroupCount?: Amount;
  keywordCount?: Amount;
  creativesCount?: Amount;
}

export interface PlanQuery extends PromotionQuery, FigureOrder {
  current?: number;
  size?: number;
  regionTarget?: string;
}

/** Sent in place of a schedule to remove it. */
export const noSchedule = '$';

/** Only what is given changes; a `budget` of 0 lifts the limit. */
export interface PlanChange {
  campaignName?: string;
  regionTarget?: string;
  budget?: Amount;
  negativeWords?: string;
  /** A `PauseSchedule` as text, or `noSchedule`. */
  schedule?: string;
  validStatus?: SwitchedState;
}
