/*
 * Draws the letter for an option's position in a round badge, outlined when plain and filled
 * otherwise.
 */
import { StyleSheet } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { letterOf } from './questions';

/**
 * Each name is also a key of `styles` below, so a new look needs a style of the same name.
 */
export type OptionLook = 'plain' | 'lit' | 'wrong';

/** The letter of an option in its circle. */
export const OptionLetter = ({ place, look }: { place: number; look: OptionLook }) => (
  <Txt size={12} color={look === 'plain' ? 'c6' : 'cf'} allowFontScaling={false} style={[styles.letter, styles[look]]}>
    {letterOf(place)}
  </Txt>
);

/**
 * The line height of 22 is the height of 24 without its two borders, which centres the letter.
 */
const styles = StyleSheet.create({
  letter: { width: 24, height: 24, borderWidth: 1, borderRadius: 12, lineHeight: 22, textAlign: 'center' },
  plain: { borderColor: colors.cc },
  lit: { borderColor: colors.primary, backgroundColor: colors.primary },
  wrong: { borderColor: colors.red, backgroundColor: colors.red },
});
