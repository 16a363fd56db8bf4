/*
 * Draws six facts about the calls as three rows of two cells. The first and last times arrive as
 * finished text, while the lengths come from the worked-out figures in seconds and are put into
 * words here. Whatever is empty shows a dash.
 */
import { StyleSheet, View } from 'react-native';
import { toTime } from '@/api/value/format';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { CallSummary } from './callFigures';

const units = { hour: '小时', minute: '分', second: '秒' };
/**
 * The dash replaces an empty text from `toTime`, where the ranking's `talkTime` writes "0秒".
 */
const duration = (seconds: number) => toTime(seconds, units) || '—';

interface CallTimeSummaryProps {
  figures: CallSummary;
  /** When the first and the last call were. */
  first?: string;
  last?: string;
}

/** When calls were made, and how long they took. */
export function CallTimeSummary({ figures, first, last }: CallTimeSummaryProps) {
  // `as const` keeps each pair a tuple, so label and value can be taken apart below. The labels
  // are also the React keys and must differ.
  const rows = [
    [
      ['首通通话时间', first || '—'],
      ['最后通话时间', last || '—'],
    ],
    [
      ['通话总时长', duration(figures.seconds)],
      ['平均通话时长', duration(figures.average)],
    ],
    [
      ['最长通话时间', duration(figures.longest)],
      ['平均通话次数', `${figures.averageTimes}次`],
    ],
  ] as const;
  // Only the middle row is tinted, which sets the three apart without lines.
  return (
    <View style={styles.band}>
      {rows.map((cells, i) => (
        <View key={cells[0][0]} style={[styles.row, i === 1 && styles.tinted]}>
          {cells.map(([label, value]) => (
            <View key={label} style={styles.cell}>
              <Txt size={10} color="c9">
                {label}
              </Txt>
              <Txt size={12}>{value}</Txt>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: colors.cf6 },
  row: { flexDirection: 'row', paddingVertical: 8 },
  tinted: { backgroundColor: colors.cf9 },
  cell: { flex: 1, minWidth: 0, paddingHorizontal: 8, gap: 4 },
});
