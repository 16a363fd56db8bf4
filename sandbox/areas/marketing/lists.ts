import type { FigureOrder, InnerQuery, PromotionQuery } from '@/api/record/marketing/promotion';
import type { PageOf } from '@/api/record/page';
import { type Filters, page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { campaigns, type Plan, type Unit } from './campaigns';

/** The plans of the user's firm under the domain, account and plan name in a query, by `planId`. */
export function plansFor(params: PromotionQuery, user: Employee, firm: Firm): Map<string, Plan> {
  const { domain, account, campaignName } = params;
  const found = campaigns(firm).plans.filter(
    (plan) =>
      plan.companyId === user.companyId &&
      (!domain || plan.domain === domain) &&
      (!account || plan.account === account) &&
      (!campaignName || plan.campaignName === campaignName),
  );
  return new Map(found.map((plan) => [plan.planId, plan]));
}

/** The units that a query asks for, each with its plan, by `unitId`. */
export function unitsFor(params: InnerQuery, user: Employee, firm: Firm): Map<string, { unit: Unit; plan: Plan }> {
  const plans = plansFor(params, user, firm);
  const found = campaigns(firm).units.flatMap((unit) => {
    const plan = plans.get(unit.planId);
    const isAsked =
      (!params.planId || unit.planId === params.planId) && (!params.unitId || unit.unitId === params.unitId);
    return plan && isAsked ? [[unit.unitId, { unit, plan }] as const] : [];
  });
  return new Map(found);
}

const shared = '-1';

/** A state is a number; -1 asks for what is shared with other firms. */
export const hasState = (row: { validStatus?: unknown; isShare?: unknown }, status?: string) =>
  !status || (String(status) === shared ? Number(row.isShare) === 1 : String(row.validStatus) === String(status));

/** Ordered by a figure where one is asked for. */
export function figurePage<Row extends object>(
  rows: Row[],
  params: FigureOrder & InnerQuery,
  filters: Filters<Row>,
): PageOf<Row> {
  const { descCost, descClick, status, campaignName, domain, account, ...asked } = params;
  const by = (field: string, isDescending?: boolean) =>
    isDescending === undefined ? undefined : `${field}:${isDescending ? 'desc' : 'asc'}`;
  const sort = by('cost', descCost) ?? by('click', descClick);
  return page(rows, { ...asked, ...(sort && { sort }) }, filters);
}
