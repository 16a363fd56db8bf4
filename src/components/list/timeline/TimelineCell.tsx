/*
 * Wraps a `TimelinePoint` in a strip of background, and rounds and spaces only the outer ends of
 * the timeline, so that separately rendered rows join into one card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, radii, spacings } from '@/components/ui/theme';
import { TimelinePoint } from './TimelinePoint';

interface TimelineCellProps {
  isFirst: boolean;
  /**
   * A single row is both first and last and gets all four round corners.
   */
  isLast: boolean;
  children: ReactNode;
}

/** One moment of a timeline that is a `List`: together its rows look like one card. */
export const TimelineCell = ({ isFirst, isLast, children }: TimelineCellProps) => (
  <View style={[styles.row, isFirst && styles.first, isLast && styles.last]}>
    <TimelinePoint isFirst={isFirst} isLast={isLast}>
      {children}
    </TimelinePoint>
  </View>
);

/**
 * Rows between the ends have no vertical margin: a gap would split the card and break the dashed
 * line.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: spacings.page, paddingHorizontal: 12, backgroundColor: colors.cf },
  first: { marginTop: spacings.card, borderTopLeftRadius: radii.card, borderTopRightRadius: radii.card },
  last: { marginBottom: spacings.card, borderBottomLeftRadius: radii.card, borderBottomRightRadius: radii.card },
});
