import { useState } from 'react';
import { wasInterrupted } from '@/components/form/editor/useSave';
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
 * Brings a company onto the platform. Each step is an editor of its own and saved by itself, so that the rest can wait
 * for another day.
 */
export function SettleCompany({ route, navigation, title }: ScreenProps<'SettleCompany'>) {
  const [companyId, setCompanyId] = useState(route.params?.id);
  const nameOf = (step: number) => `${route.name}${step}`;
  // What was typed in later steps waits behind an earlier one; a step that was saved opens anew.
  const [[current, ...waiting], setOpened] = useState(() => {
    const interrupted = steps.findIndex((_, step) => wasInterrupted(nameOf(step), companyId));
    return [interrupted < 0 ? Math.min(route.params?.settleNode ?? 0, last) : interrupted] as [number, ...number[]];
  });
  const open = (step: number) => setOpened([step, ...[current, ...waiting].filter((one) => one > step)]);

  const goOn = (saved?: string) => {
    // Without its number a new company can only be found in the list.
    if (current === last || !saved) return navigation.goBack();
    setCompanyId(saved);
    open(current + 1);
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      {[current, ...waiting].map((step) => {
        const Step = steps[step] ?? SettleBasicStep;
        return (
          <Step
            key={step}
            name={nameOf(step)}
            step={step}
            companyId={companyId}
            hidden={step !== current}
            open={open}
            goOn={goOn}
          />
        );
      })}
    </Page>
  );
}
