/*
 * Judges whether a wizard step may be left: stepProblem looks at the part of the form that belongs
 * to the step and returns the message to show, or an empty text when nothing is wrong. The smaller
 * checks follow the same convention, so their results can be put in one list and filtered.
 */
import { checkTextInput } from '@/components/form/text/textChecks';
import { leastBudget } from '../promotion/planBudget';
import { accountsOf, type CampaignEntry, type MarketingForm } from './marketingForm';

/**
 * checkTextInput reports a problem, hence the negation.
 */
const isAmount = (text: string) => !checkTextInput({ isDouble: true }, text);

/** What is wrong with a daily budget; an empty one has no limit. */
export function budgetProblem(device: 'pc' | '移动', budget: string): string {
  if (!budget) return '';
  if (!isAmount(budget)) return `请输入合法的${device}预算`;
  return Number(budget) < leastBudget ? `${device}预算不得低于${leastBudget}` : '';
}

function planProblems(plan: CampaignEntry): string[] {
  const name = plan.campaignName.trim() ? '' : '计划名不得为空';
  // The mere presence of a `disabled` key, whatever its value, limits the check to the name; such
  // a plan's budgets are not looked at.
  return 'disabled' in plan ? [name] : [name, budgetProblem('pc', plan.pcBudget), budgetProblem('移动', plan.budget)];
}

function bidProblem(bid: string): string {
  if (!bid) return '请输入单元出价';
  return isAmount(bid) ? '' : '请输入合法的单元出价';
}

/**
 * Steps are counted from 1, so step 1 is steps[0] and lastStep is 5.
 */
export const steps = ['推广域名', '选择房源', '计划', '关键词', '创意'] as const;
export const lastStep = steps.length;

/** Why a step can't be left yet; keywords and creatives needn't be chosen. */
export function stepProblem(step: number, form: MarketingForm): string {
  if (step === 1) return accountsOf(form).length ? '' : '请至少选择一个推广账号';
  if (step === 2) return form.houses?.length ? '' : '请选择至少一套推广房源';
  if (step !== 3) return '';
  const plans = accountsOf(form).flatMap(({ account }) => account.campaignInfo ?? []);
  // Empty texts are filtered out before joining: no region and no bid give '请选择推广地域、请输入单元出价'.
  return [form.citys?.length ? '' : '请选择推广地域', bidProblem(form.unitPrice), ...plans.flatMap(planProblems)]
    .filter(Boolean)
    .join('、');
}
