/*
 * Draws the title, the connection rate and three progress bars for one way of calling. The first
 * bar measures this way against all calls, the other two measure people dialled and calls
 * connected against this way's own calls. The rate and its colon disappear together when the rate
 * is 0.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { percentOf } from '../figure/rate';
import { StatProgressBars } from '../figure/StatProgressBars';
import type { CallSummary } from './callFigures';

interface CallWayRateProps {
  title: string;
  /**
   * All ways have the same shape, so the type of `manual` fits the others. With 6 of 9 calls, 1
   * dialled and 2 connected, the bars stand at about 67, 17 and 33 percent.
   */
  way: CallSummary['ways']['manual'];
  /** The calls of all ways together. */
  total: number;
  /** The word for those who are called, such as "客户". */
  word: string;
}

/** How many people one way of calling has reached. */
export const CallWayRate = ({ title, way, total, word }: CallWayRateProps) => (
  <View>
    <View style={styles.titleRow}>
      <View style={styles.mark} />
      <Txt bold>{way.rate ? `${title}：` : title}</Txt>
      {way.rate > 0 && (
        <Txt bold color="primary">
          {way.rate}%
        </Txt>
      )}
    </View>
    <StatProgressBars
      bars={[
        { label: '通话总数', value: way.calls, percent: percentOf(way.calls, total) },
        {
          label: `拨打${word}数`,
          value: way.dialled,
          percent: percentOf(way.dialled, way.calls),
          color: colors.warning,
        },
        { label: '接通数', value: way.connected, percent: percentOf(way.connected, way.calls), color: colors.success },
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', height: 32 },
  mark: { width: 3, height: 14, borderRadius: 2, marginRight: 6, backgroundColor: colors.primary },
});
