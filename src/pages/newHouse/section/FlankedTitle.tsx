/*
 * Draws a title between two groups of chevrons that point towards it.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/**
 * Opacities of the left marks from the outside in. The right side takes them as 1, 0.5, 0.25, so
 * the strongest mark is next to the title on both sides. `toReversed` makes a copy, whereas
 * `reverse` would turn this shared array around on every render. The values are also the React
 * keys and must differ.
 */
const fading = [0.25, 0.5, 1];

/** A short heading in the middle, between marks that fade away from it. */
export const FlankedTitle = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <View style={styles.marks}>
      {fading.map((opacity) => (
        <ChevronRight key={opacity} size={12} color={colors.primary} opacity={opacity} style={styles.mark} />
      ))}
    </View>
    <Txt size={16} bold>
      {title}
    </Txt>
    <View style={styles.marks}>
      {fading.toReversed().map((opacity) => (
        <ChevronLeft key={opacity} size={12} color={colors.primary} opacity={opacity} style={styles.mark} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  marks: { flexDirection: 'row' },
  mark: { marginHorizontal: -2 },
});
