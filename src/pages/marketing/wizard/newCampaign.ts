/*
 * Turns the filled form into the request for a new campaign. Accounts are grouped by engine and
 * split into one entry for each plan, houses are grouped by kind, and the chosen regions are
 * reduced to their codes. Groups without entries are dropped, and the form itself isn't changed.
 */
import type { NewCampaign, PromotedAccount, PromotedListing } from '@/api/record/marketing/campaign';
import { promoEngines } from '@/api/record/marketing/campaign';
import { pauseSchedule } from '../schedule/promotionTime';
import {
  type MarketingForm,
  type PromoAccount,
  type PromoHouse,
  type PromoKind,
  promotionOptions,
} from './marketingForm';

/**
 * `satisfies` makes the compiler demand a key for each kind, and one that `promoListings` really
 * has, while the literal names stay known to `filled`.
 */
const listingKeys = {
  newhouse: 'newHouse',
  community: 'residentialQuarter',
  second: 'secondHouse',
  rent: 'leaseHouse',
} as const satisfies Record<PromoKind, keyof NewCampaign['promoListings']>;

/** An object without the keys whose lists are empty. */
const filled = <Key extends string, Item>(entries: (readonly [Key, Item[]])[]) =>
  Object.fromEntries(entries.filter(([, items]) => items.length)) as { [Name in Key]?: Item[] };

/** An account as it is sent: one entry for each of its plans. */
function promotedAccounts({ domain, account, campaignInfo }: PromoAccount): PromotedAccount[] {
  // Without this line an account with an empty plan list would map to no entry at all and vanish
  // from the campaign; it is sent once, for its default plan.
  if (!campaignInfo?.length) return [{ domain, account }];
  return campaignInfo.map((plan) => ({ domain, account, campaignInfo: plan }));
}

/**
 * Spreading undefined, an empty string or 0 adds no key, so an empty alias or list is left out.
 * `decorateType` is sent even when empty, and facts meant for the card, such as the price, are not
 * passed on.
 */
const promotedListing = ({ houseNo, name, alias, decorateTypeName = '', ...house }: PromoHouse): PromotedListing => ({
  houseNo,
  name,
  ...(alias && { alias }),
  decorateType: decorateTypeName.replaceAll('、', ','),
  ...(house.keywords?.length && { keywords: house.keywords }),
  ...(house.creatives?.length && { creatives: house.creatives }),
});

/** Converts the form into the parameters that create the campaign. */
export function newCampaign(form: MarketingForm): NewCampaign {
  const { houses = [], citys = [], schedule, unitPrice, keywordMode } = form;
  const kinds = Object.keys(listingKeys) as PromoKind[];
  // Only options that are on appear, each as true; one that is off is omitted rather than sent as
  // false.
  return {
    promoDomain: filled(promoEngines.map((engine) => [engine, (form[engine] ?? []).flatMap(promotedAccounts)])),
    promoListings: filled(
      kinds.map((kind) => [listingKeys[kind], houses.filter(({ type }) => type === kind).map(promotedListing)]),
    ),
    regionTarget: citys.map(({ cityCode }) => cityCode),
    schedule: pauseSchedule(schedule),
    oauthConfig: {
      maxPrice: unitPrice,
      ...Object.fromEntries(promotionOptions.flatMap(({ key }) => (form[key] ? [[key, true as const]] : []))),
      keywordMode,
    },
  };
}
