import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/ui/theme';

/** An upright line of dashes, as high as its place. */
export const DashedLine = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]}>
    <View style={styles.dashes} />
  </View>
);

const styles = StyleSheet.create({
  // Android dashes a border only when it runs all the way round: three sides are cut off.
  line: { width: 1, overflow: 'hidden' },
  dashes: { flex: 1, width: 3, marginVertical: -1, borderWidth: 1, borderStyle: 'dashed', borderColor: colors.cd9 },
});
