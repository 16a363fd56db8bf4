import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/ui/theme';

interface DashedLineProps {
  /** Runs from left to right. */
  level?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A line of dashes as long as its place, upright unless it is `level`. */
export const DashedLine = ({ level, style }: DashedLineProps) => (
  <View style={[styles.line, level ? styles.flat : styles.thin, style]}>
    <View style={[styles.dashes, level ? styles.across : styles.down]} />
  </View>
);

const styles = StyleSheet.create({
  // Android dashes a border only when it runs all the way round: three sides are cut off.
  line: { overflow: 'hidden' },
  thin: { width: 1 },
  flat: { height: 1 },
  dashes: { borderWidth: 1, borderStyle: 'dashed', borderColor: colors.cd9 },
  down: { flex: 1, width: 3, marginVertical: -1 },
  across: { height: 3, marginHorizontal: -1 },
});
