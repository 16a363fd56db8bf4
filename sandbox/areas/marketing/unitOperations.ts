/*
 * Serves the units of a company's campaigns, the places they lie in, and their editing, deletion
 * and renaming. A unit is told together with fields of its plan and with figures worked out from
 * its keywords, none of which it stores itself. Lists and details find units through `unitsFor`,
 * which joins the plan; changes go through `ownBy`.
 */
import { type Operations, Refusal } from '../../backend/operation';
import { type Campaigns, campaigns, change, ownBy, type Plan, remove, type Unit } from './campaigns';
import { daysOf, figuresOf } from './figures';
import { figurePage, hasState, unitsFor } from './lists';
import { syncNames } from './planOperations';

function toldUnit(unit: Unit, plan: Plan, days: string[], { keywords, ideas }: Campaigns) {
  const words = keywords.filter(({ unitId }) => unitId === unit.unitId);
  // These follow the plan, so a change to it shows in all its units at once.
  const { campaignName, regionTarget, schedule, domain, account, isShare } = plan;
  return {
    ...unit,
    ...figuresOf(words, days),
    campaignName,
    regionTarget,
    schedule,
    domain,
    account,
    isShare,
    keywordCount: words.length,
    creativesCount: ideas.filter(({ unitId }) => unitId === unit.unitId).length,
  };
}

/**
 * Keeps the order of first appearance and drops undefined, so a unit without an area or business
 * code adds no empty branch to the tree below.
 */
const unique = (values: (string | undefined)[]) => [...new Set(values)].filter((one) => one !== undefined);

export const unitOperations: Operations = {
  unitList: ({ params, user, firm }) => {
    const days = daysOf(params.startTime, params.endTime);
    // Sharing is a matter of the plan, so its `isShare` is laid over the unit before `hasState`
    // looks at it; otherwise asking for -1 would not go by the plan.
    const rows = [...unitsFor(params, user, firm).values()]
      .filter(({ unit, plan }) => hasState({ ...unit, isShare: plan.isShare }, params.status))
      .map(({ unit, plan }) => toldUnit(unit, plan, days, campaigns(firm)));
    // Searching by `campaignName` works only because `toldUnit` has already copied it into the
    // row.
    return figurePage(rows, params, {
      oneOf: ['houseType', 'areaCode', 'businessCode', 'cityCode'],
      text: { fuzzy: ['adgroupName', 'campaignName'] },
    });
  },
  unitDetail: ({ params, user, firm }) => {
    const [found] = unitsFor(params, user, firm).values();
    if (!found) throw new Refusal(40040, '推广单元不存在或已删除');
    const { campaignName, regionTarget, schedule } = found.plan;
    // The three plan fields are given twice, flat as in the list and again under `campaign`.
    return {
      ...toldUnit(found.unit, found.plan, daysOf(), campaigns(firm)),
      campaign: { campaignName, regionTarget, schedule },
    };
  },
  getUnitArea: ({ user, firm }) => {
    const units = campaigns(firm).units.filter(({ companyId }) => companyId === user.companyId);
    // Finds the next level of the tree: with units in areas A, A and B of a city, `below` gives A
    // and B for it.
    const below = (field: 'areaCode' | 'businessCode', of: 'cityCode' | 'areaCode', code: string) =>
      unique(units.filter((unit) => unit[of] === code).map((unit) => unit[field]));
    // Built from the units alone, so a place shows up only while the company has a unit there.
    return unique(units.map(({ cityCode }) => cityCode)).map((cityCode) => ({
      cityCode,
      children: below('areaCode', 'cityCode', cityCode).map((areaCode) => ({
        areaCode,
        children: below('businessCode', 'areaCode', areaCode).map((businessCode) => ({ businessCode })),
      })),
    }));
  },
  editUnit: ({ params: { unitId, ...changes }, user, firm }) =>
    change(ownBy(campaigns(firm).units, 'unitId', unitId, user), changes),
  deleteUnit: ({ params, user, firm }) =>
    remove(campaigns(firm), { units: ownBy(campaigns(firm).units, 'id', params.ids, user) }),
  // `ownBy` picks the units first, because `syncNames` itself doesn't check whose they are.
  syncHouseByUnit: ({ params, user, firm }) =>
    syncNames(ownBy(campaigns(firm).units, 'unitId', params.unitIds, user), firm),
};
