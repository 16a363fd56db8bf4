/*
 * Draws a phone number as eleven boxes, while the typing goes into a single input that holds just
 * the seven visible digits. The boxes are derived from the text on each render, and the text
 * belongs to the parent. Whether a change is accepted is therefore the parent's decision.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { UnseenInput } from '@/components/ui/UnseenInput';

interface MaskedPhoneInputProps {
  /** The first three and the last four digits. */
  phone: string;
  /**
   * Gets the full text of the input after each change, without stars, or an empty string on
   * clearing.
   */
  onChange(phone: string): void;
}

/** Eleven places, of which the four in the middle stay covered. */
export function MaskedPhoneInput({ phone, onChange }: MaskedPhoneInputProps) {
  const [focused, setFocused] = useState(false);
  // Padding with spaces keeps the number of places at eleven while digits are missing: 1381 gives
  // 1, 3, 8, four stars, 1 and three blanks. This holds for up to seven digits, which the input's
  // maximum length ensures.
  const places = [...phone.slice(0, 3).padEnd(3), ...'****', ...phone.slice(3).padEnd(4)];
  // As the stars aren't part of the input's value, typing and deleting pass from the third digit
  // to the fourth without a stop at the covered places.
  return (
    <View style={[styles.entry, focused && styles.focused]}>
      <View style={styles.places}>
        {places.map((character, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the places never move
          <View key={at} style={styles.place}>
            <Txt size={16}>{character}</Txt>
          </View>
        ))}
        <UnseenInput
          value={phone}
          onChangeText={onChange}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          accessibilityLabel="号码前三位和后四位"
          keyboardType="numeric"
          maxLength={7}
        />
      </View>
      <View style={styles.clear}>
        {phone !== '' && (
          <Touch hitSlop={10} accessibilityLabel="清除号码" onPress={() => onChange('')}>
            <CircleX size={16} color={colors.caf} />
          </Touch>
        )}
      </View>
    </View>
  );
}

/**
 * Without focus the border is transparent instead of absent, and the clear mark's width is
 * reserved even while it is hidden. So neither focusing nor the first digit shifts the places.
 */
const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 6,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 8,
  },
  focused: { borderColor: colors.cc },
  places: { flex: 1, flexDirection: 'row', gap: 4 },
  place: {
    flex: 1,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.cf6,
  },
  clear: { width: 16 },
});
