import { useState } from 'react';
import type { SettlementStep } from '@/api/record/organization/companyDetail';
import { Toast } from '@/api/toast';
import { useSave } from '@/components/form/editor/useSave';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { StepBar } from '@/components/ui/screen/StepBar';
import { colors } from '@/components/ui/theme';
import { type Drafts, SettleStep } from './SettleStep';

/** In the order of `settleSteps`. */
const steps = [
  { key: 'basic', label: '基本信息' },
  { key: 'permission', label: '开通权限' },
  { key: 'business', label: 'B端开通' },
  { key: 'client', label: 'C端相关' },
  { key: 'finish', label: '完成入驻' },
] as const;
const last = steps.length - 1;

/** Brings a company onto the platform. Each step is saved by itself, so that the rest can wait for another day. */
export function SettleCompany({ route, navigation, title }: ScreenProps<'SettleCompany'>) {
  // The parameters with which the list of companies would open the screen now.
  const [settled, setSettled] = useState(route.params);
  const [step, setStep] = useState(Math.min(settled?.settleNode ?? 0, last));
  const { unsaved, keep, save, saving, leave } = useSave<Drafts>({ name: route.name, params: settled, stays: true });
  const [drafts, setDrafts] = useState(unsaved ?? {});
  const { key } = steps[step] ?? steps[0];

  const change = (draft: Drafts) => {
    const all = { ...drafts, ...draft };
    setDrafts(all);
    keep(all);
  };
  const saveStep = (params: SettlementStep) =>
    save(drafts, {
      fetchName: 'companySettled',
      params,
      success(saved) {
        const companyId = saved.companyId ?? settled?.id;
        Toast.show(step === last ? '公司入驻完成' : '操作成功');
        // Without its number a new company can only be found in the list.
        if (step === last || !companyId) return leave(navigation.goBack);
        setDrafts(Object.fromEntries(Object.entries(drafts).filter(([typedIn]) => typedIn !== key)));
        setSettled({ id: companyId, settleNode: step + 1 });
        setStep(step + 1);
      },
    });

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <StepBar
        steps={steps.map((one, i) => ({ ...one, lit: i <= step, disabled: saving || i >= step }))}
        current={key}
        onPress={(chosen) => setStep(steps.findIndex((one) => one.key === chosen))}
      />
      <SettleStep
        key={key}
        step={key}
        companyId={settled?.id}
        drafts={drafts}
        saving={saving}
        keep={change}
        save={saveStep}
        goBack={() => setStep(step - 1)}
      />
    </Page>
  );
}
