/*
 * Shows a number between a minus and a plus button and keeps no state of its own. A press only
 * hands the next number to `onChange`; what is shown changes once the parent passes it back as
 * `value`.
 */
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { Touch } from './Touch';
import { Txt } from './Txt';
import { colors } from './theme';

interface NumberStepperProps {
  value?: number;
  onChange(value: number): void;
  step?: number;
  minValue?: number;
  maxValue?: number;
}

/** Only whole numbers from 0 up bound a value. */
const isBound = (value: number | undefined): value is number => Number.isInteger(value) && Number(value) >= 0;

/** A number set in steps. */
export function NumberStepper({ onChange, step = 1, minValue, maxValue, ...given }: NumberStepperProps) {
  // Stored ones may be texts: a step up from "10" isn't "101".
  const value = given.value === undefined ? undefined : Number(given.value);
  // The check for `undefined` matters: without it a missing `value` would equal a missing
  // `minValue` and disable the button.
  const isLowest = value !== undefined && value === minValue;
  const isHighest = value !== undefined && value === maxValue;
  // A missing value counts as 0. With `minValue` 1 the first press on minus works out -1, which
  // the bound raises to 1.
  const less = (value ?? 0) - step;
  // May lie past the bound until the press cuts it: 997 and a step of 5 make 1002, so `onChange`
  // gets 999 if that is `maxValue`.
  const more = (value ?? 0) + step;
  return (
    <View style={styles.stepper}>
      <Touch
        repeats
        accessibilityLabel="减少"
        disabled={isLowest}
        style={styles.button}
        onPress={() => onChange(isBound(minValue) ? Math.max(less, minValue) : less)}
      >
        <Minus size={16} color={isLowest ? colors.cc : colors.c6} />
      </Touch>
      <Txt style={styles.value}>{value}</Txt>
      <Touch
        repeats
        accessibilityLabel="增加"
        disabled={isHighest}
        style={styles.button}
        onPress={() => onChange(isBound(maxValue) ? Math.min(more, maxValue) : more)}
      >
        <Plus size={16} color={isHighest ? colors.cc : colors.c6} />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    height: 30,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.cc,
    borderRadius: 4,
  },
  button: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  value: { width: 46, textAlign: 'center' },
});
