import type { MarketingPlan, PlanChange } from '@/api/record/marketing/plan';
import { readFirst } from '@/store/readFirst';
import type { WriteOptions } from '@/store/useWrite';

/**
 * The write for a field of plans that is a list, such as regions. For one plan, `change` gets the plan as it is `now`,
 * so that it can keep what colleagues have changed meanwhile. For several plans, all get what was chosen.
 */
export function planEntries(planIds: string[], change: (now?: MarketingPlan) => PlanChange): WriteOptions<'editPlan'> {
  const [planId = '', ...others] = planIds;
  if (others.length) return { fetchName: 'editPlan', params: { planIds, ...change() } };
  return { fetchName: 'editPlan', params: { planIds }, readFirst: readFirst('planDetail', { planId }, change) };
}
