/*
 * Shows a single forward button in the first step, and back and finish in the second. The handlers
 * come from the parent, which checks the input. During a save the back button is greyed and has no
 * handler.
 */
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { colors } from '@/components/ui/theme';

export type Step = 'basic' | 'contact';

interface AddSecondHouseFooterProps {
  step: Step;
  saving: boolean;
  goTo(step: Step): void;
  add(): void;
}

/** The buttons to the next and the previous step. */
export function AddSecondHouseFooter({ step, saving, goTo, add }: AddSecondHouseFooterProps) {
  if (step === 'basic') return <BottomActions hiddenLeftText rightText="下一步" onRight={() => goTo('contact')} />;
  return (
    <BottomActions
      leftText="上一步"
      leftTextColor={saving ? colors.cc : undefined}
      rightText="完成"
      busy={saving}
      onLeft={saving ? undefined : () => goTo('basic')}
      onRight={add}
    />
  );
}
