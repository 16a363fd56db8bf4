/*
 * Shows the money and timing fields of a viewing report in one frame; each edit passes just its
 * own field to `change`, and the values stay with the caller.
 */
import { FieldFrame } from '@/components/form/FieldFrame';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import type { VisitFieldsProps } from './FollowVisitFields';

export function FollowBudgetFields({ form, change }: VisitFieldsProps) {
  // `as const` keeps 'numeric' a literal; otherwise `keyboardType` would widen to string.
  const amount = { isDouble: true, keyboardType: 'numeric', hiddenCard: true, underLine: true } as const;
  return (
    <FieldFrame hiddenHeader>
      <CardTextInput {...amount} label="首付" value={form.payment} changeValue={(payment) => change({ payment })} />
      <CardTextInput
        {...amount}
        label="总价预算(万元)"
        value={form.totalBudget}
        changeValue={(totalBudget) => change({ totalBudget })}
      />
      <CardTextInput
        label="预计购房周期"
        hiddenCard
        value={form.purchasePeriod}
        changeValue={(purchasePeriod) => change({ purchasePeriod })}
      />
    </FieldFrame>
  );
}
