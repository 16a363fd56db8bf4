/*
 * Puts a label and two days on one line, with a dash for a day that is missing or empty. The cut
 * drops the century and the time, so "2025-03-03 00:00:00" is shown as "25-03-03".
 */
import { StyleSheet, View } from 'react-native';
import type { AttendancePeriod } from '@/api/record/attendance/attendance';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** The days that figures and lists are about. */
export const StatPeriodLine = ({ startTime, endTime }: Partial<AttendancePeriod>) => (
  <View style={styles.line}>
    <Txt size={12} color="c9">
      统计时间：
    </Txt>
    <Txt size={12}>{startTime?.slice(2, 10) || '—'}</Txt>
    <View style={styles.rule} />
    <Txt size={12}>{endTime?.slice(2, 10) || '—'}</Txt>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  rule: { width: 20, height: 1, marginHorizontal: 6, backgroundColor: colors.cd9 },
});
