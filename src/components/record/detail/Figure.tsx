import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, type FontSize } from '@/components/ui/theme';

export interface FigureProps {
  value?: string | number | null;
  unit?: string;
  label: string;
  color?: string;
  /** Adds an arrow: a tap shows more about it. */
  more?: boolean;
  /** Makes the value a link to what lies behind it. */
  onPress?(): void;
}

/** One of several figures side by side, each above its label. */
export function Figure({ value, unit, label, more, onPress, ...look }: FigureProps) {
  const text = String(value || '—');
  const color = look.color ?? (onPress ? colors.primary : colors.c3);
  const content = (
    <>
      <FitTxt style={styles.value}>
        <Txt size={sizeOf(text)} bold style={[{ color }, onPress && styles.link]}>
          {text}
        </Txt>
        {unit && <Txt size={10} style={{ color }}>{`\u00A0${unit}`}</Txt>}
      </FitTxt>
      <View style={styles.label}>
        <FitTxt size={12} color="c9" style={styles.text}>
          {label}
        </FitTxt>
        {more && <ChevronRight size={12} color={colors.c9} />}
      </View>
    </>
  );
  if (!onPress) return <View style={styles.figure}>{content}</View>;
  return (
    <Touch accessibilityRole="link" style={styles.figure} onPress={onPress}>
      {content}
    </Touch>
  );
}

/** Words are longer than figures, and lists of them longer still. */
function sizeOf({ length }: string): FontSize {
  if (length > 10) return 12;
  return length > 7 ? 14 : 18;
}

const styles = StyleSheet.create({
  figure: { flex: 1, minWidth: 0, alignItems: 'center', gap: 4, paddingHorizontal: 3 },
  value: { lineHeight: 24 },
  link: { textDecorationLine: 'underline' },
  label: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});
