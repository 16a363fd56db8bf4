import { useState } from 'react';
import { wasInterrupted } from '@/components/form/editor/drafts';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { SettleBasicStep } from './SettleBasicStep';
import { SettleBusinessStep } from './SettleBusinessStep';
import { SettleClientStep } from './SettleClientStep';
import { SettleFinishStep } from './SettleFinishStep';
import { last } from './SettleFrame';
import { SettlePermissionStep } from './SettlePermissionStep';

const steps = [SettleBasicStep, SettlePermissionStep, SettleBusinessStep, SettleClientStep, SettleFinishStep];

/**
 * The onboarding of a company (入驻, `settle` in names). Each step is an editor of its own and saved by itself, so that
 * the rest can wait for another day.
 */
export function SettleCompany({ route, navigation, title }: ScreenProps<'SettleCompany'>) {
  const [companyId, setCompanyId] = useState(route.params?.id);
  const nameOf = (step: number) => `${route.name}${step}`;
  // The open steps, of which the earliest is shown. Later ones stay hidden behind it with what was typed there.
  const [opened, setOpened] = useState(() => {
    const interrupted = steps.findIndex((_, step) => wasInterrupted(nameOf(step), companyId));
    return [interrupted < 0 ? Math.min(route.params?.settleNode ?? 0, last) : interrupted];
  });
  const current = Math.min(...opened);
  const open = (step: number) => setOpened([step, ...opened.filter((one) => one > step)]);

  const goOn = (saved?: string) => {
    // Without the new company's number the next step has nothing to edit: back to the list.
    if (current === last || !saved) return navigation.goBack();
    setCompanyId(saved);
    open(current + 1);
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      {steps.map(
        (Step, step) =>
          opened.includes(step) && (
            <Step
              key={nameOf(step)}
              name={nameOf(step)}
              step={step}
              companyId={companyId}
              hidden={step !== current}
              open={open}
              goOn={goOn}
            />
          ),
      )}
    </Page>
  );
}
