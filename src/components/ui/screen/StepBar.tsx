/*
 * Draws steps as a row of arrows whose colours come from `lit`, and reports a pressed step's key.
 * The caller owns all progress: what is lit, disabled or current arrives through props.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors } from '../theme';

interface StepBarProps<Key extends string> {
  steps: readonly { key: Key; label: string; lit: boolean; disabled: boolean }[];
  /**
   * Affects accessibility, not the look; a current step that should stand out must also be `lit`.
   */
  current: Key;
  onPress(step: Key): void;
}

/** The steps of a longer piece of work; each but the last points to the next. */
export function StepBar<Key extends string>({ steps, current, onPress }: StepBarProps<Key>) {
  return (
    <View style={styles.bar}>
      {steps.map(({ key, label, lit, disabled }, i) => (
        <Touch
          key={key}
          accessibilityRole="tab"
          accessibilityState={{ selected: key === current }}
          disabled={disabled}
          // The tip of each lies over the next one.
          style={[styles.step, i > 0 && styles.next, lit && styles.lit, { zIndex: steps.length - i }]}
          onPress={() => onPress(key)}
        >
          <Txt size={12} color={lit ? 'cf' : 'primary'} numberOfLines={1}>
            {label}
          </Txt>
          {i < steps.length - 1 && <View style={[styles.tip, lit && styles.lit]} />}
        </Touch>
      ))}
    </View>
  );
}

const height = 36;
/**
 * The tip is a square turned by 45 degrees, so its diagonal must equal the bar's height: 36 / √2 ≈
 * 25.5. Squeezed to half, it is 18 wide and centred on the step's right edge, so 9 stick out over
 * the next step, which `next` offsets with a left padding of 36 / 4 = 9.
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
