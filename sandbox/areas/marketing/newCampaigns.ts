/*
 * Turns what the wizard collects into plans, units, keywords and ideas, and answers its lookups of
 * regions, houses and keyword suggestions. For each account the plans are found or made first;
 * each listing then becomes a unit in each of those plans, and its keywords and ideas hang on the
 * `unitId` of that unit. New rows go through `add` into the lists that `campaigns` keeps for the
 * firm.
 */
import type { NewCampaign, PromotedAccount, PromotedListing } from '@/api/record/marketing/campaign';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { randomBy } from '../../pictures/randomBy';
import { houseName } from '../house/houseName';
import { add, campaigns, landingPages, type Plan, promoted } from './campaigns';
import { modePairs } from './keywordOperations';
import { promotionRegions } from './regions';

/**
 * The keys must match those of `promoListings`, since `addMarketing` looks up the number by the
 * kind of listing.
 */
const houseTypes = { newHouse: 1, residentialQuarter: 2, secondHouse: 3, leaseHouse: 4 } as const;
const defaultPlan = '默认计划';

/** The plans of an account that a campaign goes into: a new one is made for phones, and if asked for computers too. */
function plansFor(
  { domain, account, campaignInfo }: PromotedAccount,
  campaign: NewCampaign,
  user: Employee,
  firm: Firm,
): Plan[] {
  const { plans } = campaigns(firm);
  const asked = campaignInfo?.campaignName ?? `S-${defaultPlan}`;
  // The presence of the key decides, not its value: `disabled: false` also means an existing plan.
  const isNew = campaignInfo && !('disabled' in campaignInfo);
  const known = plans.find(
    (one) => one.companyId === user.companyId && one.account === account && one.campaignName === asked,
  );
  // Three cases remain: a plan that exists is reused, a named one that can't be found is refused,
  // and an account without `campaignInfo` gets a default plan, which later campaigns for that
  // account find again by its name.
  if (known && !isNew) return [known];
  if (campaignInfo && !isNew) throw new Refusal(40040, `计划${asked}不存在`);
  // Holds what the plans made here have in common. An empty schedule is stored as undefined, not
  // as the text '[]'.
  const make = (plan: Pick<Plan, 'campaignName' | 'budget' | 'equipmentType' | 'bidPrefer'>) =>
    add<Plan>(
      plans,
      {
        ...plan,
        planId: firm.newId('7'),
        domain,
        account,
        validStatus: 0,
        isShare: 0,
        regionTarget: campaign.regionTarget.join(','),
        schedule: campaign.schedule.length ? JSON.stringify(campaign.schedule) : undefined,
      },
      user,
      firm,
    );
  const phones = { equipmentType: 2, bidPrefer: 1 };
  if (!isNew) return [make({ ...phones, campaignName: asked, budget: 0 })];
  const { budget, pcBudget } = campaignInfo;
  // A plan asked for as 春季 is stored as S-春季-M-01, and its partner for computers as S-春季-PC-01.
  const made = [make({ ...phones, campaignName: `S-${asked}-M-01`, budget: Number(budget) })];
  if (pcBudget || campaign.oauthConfig.isCreatePc)
    made.push(make({ equipmentType: 1, bidPrefer: 2, campaignName: `S-${asked}-PC-01`, budget: Number(pcBudget) }));
  return made;
}

function promote(
  { houseNo, name, keywords, creatives = [] }: PromotedListing,
  houseType: number,
  plan: Plan,
  { maxPrice, keywordMode, adgroupAutoTargetingStatus }: NewCampaign['oauthConfig'],
  user: Employee,
  firm: Firm,
) {
  const kept = campaigns(firm);
  // The unit comes first, because the keywords and ideas below need its `unitId`.
  const { unitId } = add(
    kept.units,
    {
      unitId: firm.newId('7'),
      planId: plan.planId,
      ...promoted(houseNo, houseType, firm),
      maxPrice,
      adgroupAutoTargetingStatus: Boolean(adgroupAutoTargetingStatus),
      validStatus: 0,
    },
    user,
    firm,
  );
  const states = { unitId, validStatus: 0 };
  // Without a list of keywords, the name of the house, or else its number, serves as the only one.
  // An empty list is kept as it is and gives none. A keyword without a mode takes that of the
  // campaign.
  for (const { keyword, price, mode = keywordMode } of keywords ?? [{ keyword: name ?? houseNo }])
    add(kept.keywords, { ...states, status: 46, quality: 0, keyword, price, ...modePairs[mode] }, user, firm);
  // Fields are picked one by one, so that an `id` the wizard gave a creative doesn't get into the
  // stored idea.
  for (const { title, description1, description2, showPhone } of creatives) {
    const idea = { title, description1, description2, showPhone, ...landingPages(plan.domain, houseNo) };
    add(kept.ideas, { ...states, status: 55, ...idea }, user, firm);
  }
}

const heads = ['', '苏州', '2027', '附近', '热门'];
const tails =
  '价格 房价 多少钱 户型图 怎么样 二手房 租房 售楼处电话 开盘时间 交房时间 学区 地铁 物业费 优缺点 最新消息'.split(' ');

/** What the wizard for new campaigns asks for. */
export const newCampaigns: Operations = {
  getMarketingCity: () => promotionRegions,
  addMarketing: ({ params: campaign, user, firm }) => {
    // The accounts are grouped by channel; the grouping is dropped here, as a plan stores only
    // domain and account.
    const accounts = Object.values(campaign.promoDomain).flat();
    const listings = Object.entries(campaign.promoListings) as [keyof typeof houseTypes, PromotedListing[]][];
    if (!accounts.length || !listings.length) throw new Refusal(40000, '请选择推广账号和房源');
    // The work multiplies: an account with two new plans and three houses gives six units, each
    // with its own copies of the keywords and ideas.
    for (const account of accounts) {
      for (const plan of plansFor(account, campaign, user, firm))
        for (const [kind, houses] of listings)
          for (const house of houses) promote(house, houseTypes[kind], plan, campaign.oauthConfig, user, firm);
    }
  },
  getHouseInfoByNo: ({ params, firm }) => {
    const house = houseName(params.houseNo, firm);
    if (!house) throw new Refusal(40040, '房源不存在');
    // Keeps a missing field undefined, where `String` alone would give the text 'undefined'.
    const text = (field: string) => (house[field] === undefined ? undefined : String(house[field]));
    return {
      name: house.residentialQuartersName ?? house.name,
      averagePrice: text('averagePrice'),
      houseArea: text('houseAreaMin') && `${text('houseAreaMin')}-${text('houseAreaMax')}`,
      roomlayoutRoom: text('roomlayoutRoom'),
      cityCodeName: text('cityName'),
      areaCodeName: text('areaName'),
      businessCodeName: text('businessName'),
      detailedAddress: text('address'),
    };
  },
  extentionWord: ({ params }) => {
    // Each of the 5 heads meets each of the 15 tails, which gives 75 suggestions.
    const rows = heads.flatMap((head) =>
      tails.map((tail) => {
        const keyword = `${head}${params.keyword}${tail}`;
        const random = randomBy(keyword);
        // Cubing makes small counts far more common: a draw of 0.5 with `most` 9000 gives 1125,
        // not 4500. Seeding by the keyword keeps its counts the same on each request.
        const count = (most: number) => Math.floor(random() ** 3 * most);
        return {
          keyword,
          baidu_index: count(9000),
          baidumobile_index: count(7000),
          long_keyword_count: count(3000),
          bidword_wisepv: count(50_000),
          bidword_company_count: count(90),
        };
      }),
    );
    return page(params.keyword ? rows : [], params);
  },
};
