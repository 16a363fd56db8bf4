/*
 * Draws two tabs side by side and reports the pressed one; the parent holds the current step. The
 * first tab ends in an arrow tip, made of a turned square in the tab's own colour that reaches
 * over the second tab.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

export type Step = 'basic' | 'contact';

interface AddSecondHouseStepBarProps {
  step: Step;
  disabled: boolean;
  onPress(step: Step): void;
}

const steps = [
  { step: 'basic', label: '基本信息' },
  { step: 'contact', label: '联系人信息' },
] as const;

/** The two steps in which a listing is entered; the first one points to the second. */
export const AddSecondHouseStepBar = ({ step: current, disabled, onPress }: AddSecondHouseStepBarProps) => (
  <View style={styles.bar}>
    {steps.map(({ step, label }) => {
      // The current tab can't be pressed, so onPress is only called with the other step.
      const isCurrent = step === current;
      const colour = isCurrent ? styles.current : styles.other;
      return (
        <Touch
          key={step}
          accessibilityRole="tab"
          accessibilityState={{ selected: isCurrent }}
          disabled={disabled || isCurrent}
          onPress={() => onPress(step)}
          style={[styles.step, colour, step === 'basic' && styles.first]}
        >
          <Txt color={isCurrent ? 'cf' : 'primary'}>{label}</Txt>
          {step === 'basic' && <View style={[styles.tip, colour]} />}
        </Touch>
      );
    })}
  </View>
);

const height = 40;
/**
 * A square turned by 45° is as high as its diagonal, side × √2. With a height of 40 the side is
 * about 28.3, so the tip fills the bar exactly. Its centre lies on the tab's right edge, and 20 of
 * its width stick out.
 */
const side = height / Math.SQRT2;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height, overflow: 'hidden' },
  step: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Its tip lies over the next one.
  first: { zIndex: 1 },
  tip: {
    position: 'absolute',
    top: (height - side) / 2,
    right: -side / 2,
    width: side,
    height: side,
    transform: [{ rotate: '45deg' }],
    zIndex: -1,
  },
  current: { backgroundColor: colors.primary },
  other: { backgroundColor: colors.bg4 },
});
