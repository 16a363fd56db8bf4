/*
 * Draws the steps as a row of equal arrows, each with a tip that reaches into its neighbour. The
 * component holds no state: the caller gives the current index and is told through `prev` which
 * earlier step was pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface StepBarProps {
  steps: readonly { key: string; label: string }[];
  /** From 0. */
  currentStep: number;
  disabled?: boolean;
  /**
   * Gets an index below `currentStep`, as the current step and later ones can't be pressed.
   */
  prev(step: number): void;
}

/** The steps of a longer piece of work: those up to the current one are lit and lead back. */
export function StepBar({ steps, currentStep, disabled, prev }: StepBarProps) {
  return (
    <View style={styles.bar}>
      {steps.map(({ key, label }, i) => {
        // With `currentStep` 2, steps 0 to 2 are lit, but the last of these is disabled.
        const isLit = i <= currentStep;
        return (
          <Touch
            key={key}
            accessibilityRole="tab"
            accessibilityState={{ selected: i === currentStep }}
            disabled={disabled || i >= currentStep}
            // The tip of each lies over the next one.
            style={[styles.step, i > 0 && styles.next, isLit && styles.lit, { zIndex: steps.length - i }]}
            onPress={() => prev(i)}
          >
            <Txt size={12} color={isLit ? 'cf' : 'primary'} numberOfLines={1}>
              {label}
            </Txt>
            {i < steps.length - 1 && <View style={[styles.tip, isLit && styles.lit]} />}
          </Touch>
        );
      })}
    </View>
  );
}

const height = 36;
/**
 * Side of a square whose diagonal is the bar's height: 36 / √2 is about 25.5. Turned by 45° it
 * spans the bar from top to bottom, and squeezed to half its width it is 18 wide. Being centred on
 * the right edge, it sticks out by 9, the same as the `height / 4` of padding in `next`.
 */
const side = height / Math.SQRT2;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height, overflow: 'hidden' },
  step: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.bg4 },
  next: { paddingLeft: height / 4 },
  lit: { backgroundColor: colors.primary },
  tip: {
    position: 'absolute',
    top: (height - side) / 2,
    right: -side / 2,
    width: side,
    height: side,
    borderTopWidth: 1,
    borderRightWidth: 1,
    borderColor: colors.cf,
    backgroundColor: colors.bg4,
    // Half as wide as it is high.
    transform: [{ scaleX: 0.5 }, { rotate: '45deg' }],
    zIndex: -1,
  },
});
