import type { MarketingPlan, PlanChange } from '@/api/record/marketing/plan';
import { readFirst } from '@/store/readFirst';
import type { WriteOptions } from '@/store/useWrite';

/**
 * Writes what a plan has several of. One plan keeps what others have added and removed meanwhile: `change` gets it as it
 * is `now`. Several plans get all that was chosen for them.
 */
export function planEntries(planIds: string[], change: (now?: MarketingPlan) => PlanChange): WriteOptions<'editPlan'> {
  const [planId = '', ...others] = planIds;
  if (others.length) return { fetchName: 'editPlan', params: { planIds, ...change() } };
  return { fetchName: 'editPlan', params: { planIds }, readFirst: readFirst('planDetail', { planId }, change) };
}
