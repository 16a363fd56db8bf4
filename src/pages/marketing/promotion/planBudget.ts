import type { PlanChange } from '@/api/record/marketing/plan';
import type { FormFieldSchema } from '@/components/form/schema';

export const leastBudget = 50;

/** What is wrong with the daily budget of a plan; an empty one has no limit. */
const budgetProblem = (text: string) => {
  if (!/^[1-9]\d*$/.test(text)) return '请输入合法的预算';
  return Number(text) < leastBudget ? `预算不得低于${leastBudget}` : '';
};

export const budgetRow: FormFieldSchema<Pick<PlanChange, 'budget'>> = {
  type: 'cardTextInput',
  key: 'budget',
  label: '计划每日预算(元)',
  placeholder: '不限定',
  keyboardType: 'numeric',
  validate: budgetProblem,
};
