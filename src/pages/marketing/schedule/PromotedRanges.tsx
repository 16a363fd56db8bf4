/*
 * Turns a weekday's paused hours into the ranges that remain, or a note if none remains.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { promotedRanges } from './promotionTime';

/** The hours of a weekday in which advertisements are shown; lines break only between ranges. */
export function PromotedRanges({ paused }: { paused?: readonly number[] }) {
  // Ranges of one day never share a start, so the text of each can serve as its key.
  const ranges = promotedRanges(paused);
  return (
    <View style={styles.ranges}>
      {ranges.map((range, i) => (
        <Txt key={range} size={12} color="c9" style={styles.range}>
          {range}
          {i < ranges.length - 1 && '；'}
        </Txt>
      ))}
      {!ranges.length && (
        <Txt size={12} color="c9" style={styles.range}>
          不推广
        </Txt>
      )}
    </View>
  );
}

/**
 * Two lines of 18 fill the height of 36 that the hour sheet reserves.
 */
const styles = StyleSheet.create({
  ranges: { flexDirection: 'row', flexWrap: 'wrap' },
  range: { lineHeight: 18 },
});
