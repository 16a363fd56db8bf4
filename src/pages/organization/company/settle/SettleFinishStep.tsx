import { CompanyDetailView } from '../detail/CompanyDetailView';
import { SettleFrame } from './SettleFrame';
import { type StepProps, useSettleStep } from './useSettleStep';

/** The company as it was entered, to be looked over. */
export function SettleFinishStep(props: StepProps) {
  const { page } = useSettleStep(props, { read: () => ({}), send: () => ({ settleNode: 5 }), told: '公司入驻完成' });
  return (
    <SettleFrame {...props} {...page}>
      {props.companyId && <CompanyDetailView settle id={props.companyId} />}
    </SettleFrame>
  );
}
