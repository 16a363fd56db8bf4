import type { Amount } from '../amount';
import type { PauseSchedule } from './schedule';

/** How close a search must come to a keyword. */
export const matchModes = { exact: 1, smart: 2, phrase: 3 } as const;
export type MatchMode = (typeof matchModes)[keyof typeof matchModes];

/** A keyword of a house in a campaign that isn't created yet; it has no id but its text. */
export interface PromoKeyword {
  keyword: string;
  /** Yuan; without one the unit's bid counts. */
  price?: string;
  /** Without it the mode of the whole campaign counts. */
  mode?: MatchMode;
}

/** What users enter for a creative, see `MarketingIdea`. Its texts hold wildcards in braces. */
export interface PromoIdea {
  title: string;
  description1: string;
  description2: string;
  showPhone: boolean;
  /** Only a creative that existed before has one. */
  id?: string | number;
}

export const promoEngines = ['baiduPromo', 'sougouPromo', 'shenmaPromo'] as const;
export type PromoEngine = (typeof promoEngines)[number];

/** One account of an engine, with one of its plans; without one it promotes in its default plan. */
export interface PromotedAccount {
  domain: string;
  account: string;
  /** An existing plan is sent as its name and `disabled`. Budgets are yuan a day; an empty one has no limit. */
  campaignInfo?: { campaignName: string; disabled: true } | { campaignName: string; pcBudget: string; budget: string };
}

export interface PromotedListing {
  houseNo: string;
  name?: string;
  alias?: string;
  /** Names joined by ",". */
  decorateType: string;
  keywords?: PromoKeyword[];
  creatives?: PromoIdea[];
}

/** Everything that one campaign is made of. */
export interface NewCampaign {
  promoDomain: { [Engine in PromoEngine]?: PromotedAccount[] };
  /** Second-hand flats and those to let are promoted by their community. */
  promoListings: { [Kind in 'newHouse' | 'residentialQuarter' | 'secondHouse' | 'leaseHouse']?: PromotedListing[] };
  regionTarget: Amount[];
  schedule: PauseSchedule;
  /** What is switched off is left out. */
  oauthConfig: {
    /** The bid of its units in yuan. */
    maxPrice: string;
    keywordMode: MatchMode;
    isCreatePc?: true;
    autoExtension?: true;
    adgroupAutoTargetingStatus?: true;
    isMiniProgram?: true;
    extendArea?: true;
    extendBusiness?: true;
  };
}

/** What can be put into the texts of a creative for a house. */
export interface HouseFacts {
  name?: string;
  averagePrice?: Amount;
  houseArea?: string;
  /** Counts joined by "|". */
  roomlayoutRoom?: string;
  cityCodeName?: string;
  areaCodeName?: string;
  businessCodeName?: string;
  detailedAddress?: string;
}

/** A keyword found for another one, with how often it is searched and by how many firms it is bid on. */
export interface SuggestedKeyword {
  keyword: string;
  baidu_index?: Amount;
  baidumobile_index?: Amount;
  long_keyword_count?: Amount;
  bidword_wisepv?: Amount;
  bidword_company_count?: Amount;
}
