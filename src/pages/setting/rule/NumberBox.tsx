/*
 * Draws one labelled row of a rule's settings, with a narrow numeric input at its right end. The
 * number lives with the caller: typed text goes through `checkTextInput` as an integer, and
 * `onChange` hears of it when that check returns nothing truthy. Refused typing thus leaves the
 * caller's value as it was.
 */
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';
import { checkTextInput } from '@/components/form/text/textChecks';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface NumberBoxProps {
  label: string;
  /**
   * Undefined draws nothing after the box, while an empty string still draws the 14 wide text, so
   * that boxes of neighbouring rows line up.
   */
  unit?: string;
  value?: Amount;
  /**
   * Gets the text as typed; turning it into a number is left to the caller.
   */
  onChange(typed: string): void;
}

/** A field for a number of a rule, which takes digits only. */
export const NumberBox = ({ label, unit, value, onChange }: NumberBoxProps) => (
  <FieldFrame
    hiddenCard
    label={label}
    right={
      <View style={styles.right}>
        <FieldInput
          accessibilityLabel={label}
          keyboardType="numeric"
          placeholder="0"
          value={value}
          onChangeText={(typed) => !checkTextInput({ isInt: true }, typed) && onChange(typed)}
          style={styles.box}
        />
        {unit !== undefined && <Txt style={styles.unit}>{unit}</Txt>}
      </View>
    }
  />
);

const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 'auto' },
  box: {
    width: 65,
    height: 34,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: colors.cf6,
    textAlign: 'right',
  },
  unit: { width: 14 },
});
