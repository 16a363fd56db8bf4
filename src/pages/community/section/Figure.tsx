/*
 * Draws a value over its label, with an optional small unit behind the value and an optional arrow
 * beside the label. The value is turned into text first, because the font size depends on how many
 * characters it has.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors, type FontSize } from '@/components/ui/theme';

export interface FigureProps {
  value?: string | number | null;
  unit?: string;
  label: string;
  color?: string;
  /** There is more to it. */
  more?: boolean;
}

/** One of several figures side by side, over what it says. */
export function Figure({ value, unit, label, color = colors.c3, more }: FigureProps) {
  // Null, undefined, an empty string and the number 0 all become a dash, while the string '0' is
  // kept. The unit doesn't count towards the size: '1234567' has seven characters and gets 18,
  // '1234.567' has eight and gets 14.
  const text = String(value || '—');
  return (
    <View style={styles.figure}>
      <Txt size={sizeOf(text)} bold numberOfLines={1} style={[styles.value, { color }]}>
        {text}
        {unit && <Txt size={10} style={[styles.unit, { color }]}>{`\u00A0${unit}`}</Txt>}
      </Txt>
      <View style={styles.label}>
        <Txt size={12} color="c9" numberOfLines={1} style={styles.text}>
          {label}
        </Txt>
        {more && <ChevronRight size={12} color={colors.c9} />}
      </View>
    </View>
  );
}

/** Words are longer than figures. */
const sizeOf = ({ length }: string): FontSize => (length > 7 ? 14 : 18);

/**
 * The fixed height of the value keeps labels level when neighbours use different font sizes. The
 * label's text may shrink, so a long one is cut and the arrow stays visible.
 */
const styles = StyleSheet.create({
  figure: { flex: 1, minWidth: 0, alignItems: 'center', gap: 4 },
  value: { height: 24, lineHeight: 24 },
  unit: { fontWeight: 'normal' },
  label: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});
