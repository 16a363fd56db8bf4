/*
 * Draws two buttons, one above the other, that ask the owner to zoom the map in or out by one
 * step. It holds no zoom level itself: a press just passes 1 or -1 to zoomBy, so the current zoom
 * and its limits are left to the caller.
 */
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { colors, radii } from '@/components/ui/theme';

export const MapZoomControl = ({ zoomBy }: { zoomBy(step: 1 | -1): void }) => (
  <View style={styles.column}>
    <Touch repeats accessibilityLabel="放大" style={styles.button} onPress={() => zoomBy(1)}>
      <Plus size={20} color={colors.c3} />
    </Touch>
    <View style={styles.rule} />
    <Touch repeats accessibilityLabel="缩小" style={styles.button} onPress={() => zoomBy(-1)}>
      <Minus size={20} color={colors.c3} />
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  column: {
    alignSelf: 'flex-end',
    borderRadius: radii.card,
    backgroundColor: colors.cf,
    boxShadow: '0 1px 8px rgba(0, 0, 0, 0.15)',
  },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  rule: { height: 1, marginHorizontal: 10, backgroundColor: colors.cf6 },
});
