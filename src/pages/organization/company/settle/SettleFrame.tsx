/*
 * Lays out a step of the onboarding: the step bar above, the step's content once its record has
 * loaded, and the buttons below. The step passes in its own props together with the `page` that
 * `useSettleStep` gives it. While a save runs, the content takes no touches and the ways to other
 * steps are closed.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { type RecordState, WhenLoaded } from '@/components/record/WhenLoaded';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { StepBar } from '@/components/ui/screen/StepBar';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';
import type { StepProps } from './useSettleStep';

/** In the order of `onboardingSteps`. */
const steps = [
  { key: 'basic', label: '基本信息' },
  { key: 'permission', label: '开通权限' },
  { key: 'business', label: 'B端开通' },
  { key: 'client', label: 'C端相关' },
  { key: 'finish', label: '完成入驻' },
] as const;
/**
 * An index, 4 for the five steps. `SettleCompany` caps the step it opens with it and leaves after
 * saving that one.
 */
export const last = steps.length - 1;

interface SettleFrameProps extends StepProps {
  goBack(): void;
  save(): void;
  saving: boolean;
  record?: RecordState;
  children: ReactNode;
}

/** One step of the onboarding, with the buttons to the next and the previous one. */
export function SettleFrame({ step, hidden, open, goBack, save, saving, ...props }: SettleFrameProps) {
  // An existing company can't be saved before its record has data; a new one has no id and nothing
  // to wait for.
  const { companyId, record, children } = props;
  const isLast = step === last;
  const confirm = () => {
    Keyboard.dismiss();
    save();
  };
  // A hidden step is still mounted, which is what keeps its typed values. In the bar, step 2
  // lights 0 to 2, but just 0 and 1 can be pressed.
  return (
    <View style={hidden ? styles.hidden : styles.whole}>
      <StepBar
        steps={steps.map((one, i) => ({ ...one, lit: i <= step, disabled: saving || i >= step }))}
        current={steps[step]?.key ?? 'basic'}
        onPress={(chosen) => open(steps.findIndex(({ key }) => key === chosen))}
      />
      <View style={styles.whole} pointerEvents={saving ? 'none' : 'auto'}>
        <WhenLoaded record={record}>
          {isLast ? children : <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>}
        </WhenLoaded>
      </View>
      <BottomActions
        hiddenLeftText={step === 0}
        leftText="上一步"
        leftTextColor={saving ? colors.cc : undefined}
        rightText={isLast ? '完成' : '下一步'}
        disabled={Boolean(companyId) && !record?.data}
        busy={saving}
        onLeft={saving ? undefined : goBack}
        onRight={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  hidden: { display: 'none' },
  content: { paddingTop: 10, paddingBottom: 40 },
});
