import { CardHouse } from '@/components/form/choice/CardHouse';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { CardTextArea } from '@/components/form/text/CardTextArea';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import { FollowBudgetFields } from './FollowBudgetFields';
import { FollowPricingFields } from './FollowPricingFields';
import { FollowVisitorFields } from './FollowVisitorFields';
import type { FollowUpVisitForm } from './visitForm';

export interface VisitFieldsProps {
  form: FollowUpVisitForm;
  change(changed: Partial<FollowUpVisitForm>): void;
}

/** Reports on a viewing. */
export function FollowVisitFields({ form, change }: VisitFieldsProps) {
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
