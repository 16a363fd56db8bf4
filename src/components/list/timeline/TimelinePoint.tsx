/*
 * Sets a column with a dot between two dashed lines beside the content. The row takes its height
 * from the content, and the lower line stretches to fill what the dot leaves.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';
import { DashedLine } from './DashedLine';

interface TimelinePointProps {
  /**
   * Makes the upper line transparent but keeps its place, so that the first dot stands as low in
   * its row as the others.
   */
  isFirst: boolean;
  isLast: boolean;
  children: ReactNode;
}

/** One moment of a timeline: a dot, which dashed lines join to those before and after it. */
export const TimelinePoint = ({ isFirst, isLast, children }: TimelinePointProps) => (
  <View style={styles.row}>
    <View style={styles.column}>
      <DashedLine style={[styles.above, isFirst && styles.none]} />
      <View style={styles.ring}>
        <View style={styles.dot} />
      </View>
      <DashedLine style={[styles.below, isLast && styles.none]} />
    </View>
    <View style={styles.content}>{children}</View>
  </View>
);

/**
 * The upper line's 14 and half of the ring's 12 put the centre of each dot 20 below the top of its
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  column: { alignItems: 'center' },
  above: { height: 14 },
  below: { flex: 1 },
  none: { opacity: 0 },
  ring: {
    width: 12,
    height: 12,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bg4,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.bg1 },
  content: { flex: 1, paddingVertical: 10 },
});
