/*
 * Serves the plans of a company, its daily budget and its total figures, and the accounts and
 * cities to filter by. A plan stores no figures or counts: `toldPlan` works them out from the
 * units, keywords and ideas below it whenever one is read. Lists start from `plansFor`, which
 * keeps to the user's company, while changes to named plans go through `ownBy`.
 */
import { platformCompanyId } from '@/api/appConfig';
import type { MarketingPlan } from '@/api/record/marketing/plan';
import { noSchedule } from '@/api/record/marketing/plan';
import { type Operations, Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import type { Firm } from '../../firm';
import { accountOf } from '../resource/coins';
import { accountsIn, websites } from '../setting/websites';
import { type Campaigns, campaigns, change, ownBy, type Plan, promoted, remove } from './campaigns';
import { daysOf, figuresOf, figuresOfCompany } from './figures';
import { figurePage, hasState, plansFor } from './lists';
import { isShownIn, regionsIn } from './regions';

/** Most that a day may cost, by company. */
const budgets = records(() => new Map<string, number>());
/**
 * Holds for a company until it sets a budget of its own, which may also be 0.
 */
const startBudget = 2000;

function toldPlan(plan: Plan, days: string[], { units, keywords, ideas }: Campaigns): MarketingPlan {
  // Keywords and ideas know only their unit, so the way from a plan to them leads through this set
  // of unit ids.
  const inside = new Set(units.filter(({ planId }) => planId === plan.planId).map(({ unitId }) => unitId));
  const words = keywords.filter(({ unitId }) => inside.has(unitId));
  return {
    ...plan,
    ...figuresOf(words, days),
    adgroupCount: inside.size,
    keywordCount: words.length,
    creativesCount: ideas.filter(({ unitId }) => inside.has(unitId)).length,
  };
}

/** Names the houses of units as they are called now. */
export function syncNames(units: Campaigns['units'], firm: Firm) {
  for (const unit of units) change([unit], promoted(unit.houseId ?? '', Number(unit.houseType), firm));
}

export const planOperations: Operations = {
  marketingPriceInfo: ({ user, firm }) => ({
    companyBalance: accountOf(user.companyId, firm).companyBalance,
    baiduBudget: budgets(firm).get(user.companyId) ?? startBudget,
  }),
  setMarketingBudget: ({ params, user, firm }) => {
    budgets(firm).set(user.companyId, Number(params.baiduBudget));
  },
  getMarketingData: ({ params: { companyId, hourDate }, user, firm }) => {
    // Other companies' figures are open to users of the platform company alone.
    if (companyId !== user.companyId && user.companyId !== platformCompanyId)
      throw new Refusal(40300, '无权查看其他公司的推广数据');
    // The two halves of `hourDate` become start and end: '2027-03-01 00:00:00|2027-03-03 23:59:59'
    // covers three days, if none of them lies ahead.
    return figuresOfCompany(companyId, daysOf(...hourDate.split('|')), firm);
  },

  getDomainAccount: ({ user, firm }) => {
    // An empty query sets no condition but the company, so these are all of its plans. An account
    // without plans still shows, with an empty list of names.
    const plans = [...plansFor({}, user, firm).values()];
    return websites(firm)
      .filter(({ companyId }) => companyId === user.companyId)
      .map(({ domain, shareDomain, ...site }) => ({
        domain,
        isShareDomain: shareDomain ? 1 : 0,
        accountCampaignNames: [site.baiduAccount, site.sougouAccount, site.shenmaAccount]
          .flatMap(accountsIn)
          .map((account) => ({
            account,
            campaignName: plans
              .filter((plan) => plan.domain === domain && plan.account === account)
              .map(({ campaignName = '' }) => campaignName),
          })),
      }))
      .filter(({ accountCampaignNames }) => accountCampaignNames.length);
  },
  getCityByPlan: ({ user, firm }) =>
    regionsIn([...plansFor({}, user, firm).values()].map(({ regionTarget }) => regionTarget)),

  planList: ({ params, user, firm }) => {
    const { regionTarget, status } = params;
    const days = daysOf(params.startTime, params.endTime);
    // State and region are checked on the stored plan before `toldPlan` does the costly adding up.
    const rows = [...plansFor(params, user, firm).values()]
      .filter((plan) => hasState(plan, status) && (!regionTarget || isShownIn(plan.regionTarget, regionTarget)))
      .map((plan) => toldPlan(plan, days, campaigns(firm)));
    return figurePage(rows, params, { text: { fuzzy: ['campaignName'] } });
  },
  planDetail: ({ params, user, firm }) => {
    const [plan] = ownBy(campaigns(firm).plans, 'planId', [params.planId], user);
    if (!plan) throw new Refusal(40040, '计划不存在');
    // No times are passed, so the figures are those of today, unlike the list, which follows the
    // query.
    return toldPlan(plan, daysOf(), campaigns(firm));
  },
  editPlan: ({ params: { planIds, ...changes }, user, firm }) => {
    // Later spreads win, so the order matters: the marker `noSchedule` is replaced by undefined,
    // and a budget sent as '80' is stored as 80. The check for the key keeps an edit without a
    // budget from storing NaN.
    change(ownBy(campaigns(firm).plans, 'planId', planIds, user), {
      ...changes,
      ...(changes.schedule === noSchedule && { schedule: undefined }),
      ...('budget' in changes && { budget: Number(changes.budget) }),
    });
  },
  deletePlan: ({ params, user, firm }) =>
    remove(campaigns(firm), { plans: ownBy(campaigns(firm).plans, 'planId', params.planIds, user) }),
  syncHouseByPlan: ({ params, user, firm }) => {
    // The result isn't used, but the call matters: it refuses a plan of another company before the
    // units below are picked by `planId` alone.
    ownBy(campaigns(firm).plans, 'planId', [params.planId], user);
    syncNames(
      campaigns(firm).units.filter(({ planId }) => planId === params.planId),
      firm,
    );
  },
};
