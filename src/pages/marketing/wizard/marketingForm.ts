import type { Amount } from '@/api/record/amount';
import type { HousePlace, RoomCounts } from '@/api/record/house/housePlace';
import {
  matchModes,
  type NewCampaign,
  type PromoEngine,
  type PromoIdea,
  type PromoKeyword,
  type PromotedAccount,
  promoEngines,
} from '@/api/record/marketing/campaign';
import type { PromotionRegion } from '@/api/record/marketing/promotion';
import type { PauseHourMap } from '@/api/record/marketing/schedule';
import type { ChosenRegion } from '../region/regionNames';

export const engineNames: Record<PromoEngine, string> = {
  baiduPromo: '百度',
  sougouPromo: '搜狗',
  shenmaPromo: '神马',
};

export type CampaignEntry = NonNullable<PromotedAccount['campaignInfo']>;
export type NewPlan = Exclude<CampaignEntry, { disabled: true }>;

/** An account at a search engine; `account` is its name there. */
export interface PromoAccount {
  domain: string;
  /** The domain, if other firms share it. */
  shareDomain?: string;
  account: string;
  /** The plans to promote in; without any it is the account's default plan. */
  campaignInfo?: CampaignEntry[];
}

export const promoKindNames = { newhouse: '新房', second: '二手房', community: '小区', rent: '租房' } as const;
export type PromoKind = keyof typeof promoKindNames;

/** A house to promote, with the facts that its card shows. No house is chosen twice, not even as another kind. */
export interface PromoHouse extends Pick<HousePlace, 'cityCode' | 'areaCodeName' | 'businessCodeName'> {
  houseNo: string;
  type: PromoKind;
  name?: string;
  /** Joined by "|". */
  alias?: string;
  /** Joined by "、". */
  decorateTypeName?: string;
  homePage?: string;
  /** Yuan for a square metre. */
  price?: Amount;
  houseAreaMin?: number;
  houseAreaMax?: number;
  roomlayoutRoom?: RoomCounts;
  /** Set when the record lacks facts that advertisements need. */
  deficiency?: unknown;
  /** Missing until the user changes them: until then the house's names are its keywords. */
  keywords?: PromoKeyword[];
  creatives?: PromoIdea[];
}

export const promotionOptions = [
  { key: 'isCreatePc', label: '同步创建PC站' },
  { key: 'autoExtension', label: '自动拓词' },
  { key: 'adgroupAutoTargetingStatus', label: '自动定向' },
  { key: 'isMiniProgram', label: '推广小程序' },
  { key: 'extendArea', label: '拓展区域' },
  { key: 'extendBusiness', label: '拓展商圈' },
] as const;
type PromotionOption = (typeof promotionOptions)[number]['key'];

type Accounts = { [Engine in PromoEngine]?: PromoAccount[] };
type Options = { [Option in PromotionOption]?: boolean };

/** Everything that is chosen for a new campaign. */
export interface MarketingForm extends Accounts, Options {
  houses?: PromoHouse[];
  citys?: ChosenRegion[];
  /** The most that a click may cost, in yuan. */
  unitPrice: string;
  schedule?: PauseHourMap;
  keywordMode: NewCampaign['oauthConfig']['keywordMode'];
}

/** The props of each step. `handleUpdate` replaces the whole value of a key. */
export interface StepProps {
  form: MarketingForm;
  handleUpdate<Key extends keyof MarketingForm>(key: Key, value: MarketingForm[Key]): void;
}

const usualBid = (isSolo?: boolean) => (isSolo ? '0.66' : '2.62');

export const emptyForm = (isSolo?: boolean): MarketingForm => ({
  unitPrice: usualBid(isSolo),
  keywordMode: matchModes.phrase,
  autoExtension: true,
  isMiniProgram: true,
});

/** The chosen accounts, each with its engine. */
export const accountsOf = (form: MarketingForm) =>
  promoEngines.flatMap((engine) => (form[engine] ?? []).map((account) => ({ engine, account })));

/** The regions of the cities in which the houses are; cities without a region of the search engines are left out. */
export function regionsOfHouses(houses: readonly PromoHouse[], regions: readonly PromotionRegion[]): ChosenRegion[] {
  const places = regions.flatMap((region) => [region, ...(region.children ?? [])]);
  const cities = new Set(houses.flatMap(({ cityCode }) => (cityCode ? [Number(cityCode)] : [])));
  return [...cities].flatMap((code) => {
    const found = places.find(({ localCityCode }) => Number(localCityCode) === code);
    return found ? [{ city: found.city, cityCode: found.cityCode }] : [];
  });
}
