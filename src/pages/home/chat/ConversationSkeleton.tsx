/*
 * Draws ten placeholder rows, each a square for the picture and two bars for name and text. The
 * pulse is applied to their container, so one animation moves them all in step.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { usePulse } from '@/components/list/skeleton/usePulse';
import { colors, spacings } from '@/components/ui/theme';

/** Grey rows in the place of the conversations while they load. */
export function ConversationSkeleton() {
  const pulse = usePulse();
  return (
    <Animated.View accessibilityLabel="加载中" style={[styles.rows, pulse]}>
      {Array.from({ length: 10 }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows are all alike
        <View key={row} style={styles.row}>
          <View style={[styles.block, { width: 48, height: 48 }]} />
          <View style={styles.texts}>
            <View style={[styles.block, { width: 104, height: 20 }]} />
            <View style={[styles.block, { width: 240, height: 16 }]} />
          </View>
        </View>
      ))}
    </Animated.View>
  );
}

/**
 * Ten rows of 68 make 680 points; on a lower screen the surplus is cut off, as the container fills
 * the space and hides its overflow.
 */
const styles = StyleSheet.create({
  rows: { flex: 1, overflow: 'hidden', paddingHorizontal: spacings.page },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 68 },
  texts: { flex: 1, gap: 8, overflow: 'hidden' },
  block: { borderRadius: 4, backgroundColor: colors.ce },
});
