/*
 * Lays out the report on a viewing, from down payment to closing remarks. It keeps no state: each
 * field reads its part of `form` and sends only that part to `change`. Visitors and price
 * calculations are edited by their own components, which return their whole value at once.
 */
import { CardHouse } from '@/components/form/choice/CardHouse';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { FieldFrame } from '@/components/form/FieldFrame';
import { CardTextArea } from '@/components/form/text/CardTextArea';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import { FollowPricingFields } from './FollowPricingFields';
import { FollowVisitorFields } from './FollowVisitorFields';
import type { FollowUpVisitForm } from './visitForm';

interface VisitFieldsProps {
  form: FollowUpVisitForm;
  /**
   * Gets only the edited fields; the receiver must merge them into the form, or the others are
   * lost.
   */
  change(changed: Partial<FollowUpVisitForm>): void;
}

/** Reports on a viewing. */
export function FollowVisitFields({ form, change }: VisitFieldsProps) {
  // Builds a text area for one text field of the form. `key` serves for reading, for writing and
  // for the required mark, so area('traffic', …) reads form.traffic and sends { traffic: text }.
  // The union limits it to these five fields.
  const area = (
    key: 'purchaseReason' | 'companyAddress' | 'traffic' | 'notPurchaseReason' | 'opinion',
    label: string,
  ) => (
    <CardTextArea
      label={label}
      required={key === 'purchaseReason' || key === 'traffic'}
      multiline
      value={form[key]}
      changeValue={(text) => change({ [key]: text })}
    />
  );
  // In `downPaymentsState` 0 means that the down payment is there and 1 that it isn't, the reverse
  // of the usual truth values. A missing state shows the switch as off, but 1 is stored only once
  // the user has switched it.
  return (
    <>
      <CardSwitch
        label="首付是否已到位"
        required
        value={form.downPaymentsState === 0}
        changeValue={(isThere) => change({ downPaymentsState: isThere ? 0 : 1 })}
      />
      <FollowBudgetFields form={form} change={change} />
      {area('purchaseReason', '购房原因')}
      <FollowVisitorFields value={form.visitorInfo} changeValue={(visitorInfo) => change({ visitorInfo })} />
      <CardTextInput label="工作单位" value={form.workplace} changeValue={(workplace) => change({ workplace })} />
      {area('companyAddress', '单位地址')}
      {area('traffic', '交通工具/车牌')}
      <CardHouse
        label="比较满意的楼盘"
        value={form.satisfiedHouse}
        changeValue={(satisfiedHouse) => change({ satisfiedHouse })}
      />
      {area('notPurchaseReason', '未购买原因')}
      <FollowPricingFields value={form.pricingInfo} changeValue={(pricingInfo) => change({ pricingInfo })} />
      {area('opinion', '看完后的意见反馈/总结')}
    </>
  );
}

function FollowBudgetFields({ form, change }: VisitFieldsProps) {
  // Shared by the two amounts; the purchase period is free text and goes without.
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
