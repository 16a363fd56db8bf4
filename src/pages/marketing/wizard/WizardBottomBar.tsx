/*
 * Draws the wizard's buttons: the back button is left out on step 1, and the right one changes its
 * text on the last step but calls next on every step.
 */
import { Button } from '@/components/ui/button/Button';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { lastStep } from './stepProblem';

interface WizardBottomBarProps {
  step: number;
  /**
   * Blocks the back button and marks the bar as busy.
   */
  disabled: boolean;
  prev(): void;
  next(): void;
}

/** The buttons for the next and the previous step. */
export function WizardBottomBar({ step, disabled, prev, next }: WizardBottomBarProps) {
  return (
    <BottomActions
      hiddenLeftText
      secondLeft={step > 1 && <Button square kind="outline" label="上一步" disabled={disabled} onPress={prev} />}
      rightText={step === lastStep ? '完成' : '下一步'}
      busy={disabled}
      onRight={next}
    />
  );
}
