/*
 * Draws one log entry: the time, and below it a bordered card with the person and the remarks. It
 * draws no line or dot of the timeline and doesn't know its place in it, so that is left to
 * whatever holds it.
 */
import { StyleSheet, View } from 'react-native';
import type { HouseLog } from '@/api/record/house/houseLog';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii } from '@/components/ui/theme';

/** What somebody has done to a viewing; stands in a timeline. */
export function TakeLogItem({ log }: { log: HouseLog }) {
  // Without a known person the empty object leaves the name and department to their dashes.
  const { id, createTime, createIdInfo: operator = {}, remarks } = log;
  return (
    <View style={styles.item}>
      <Txt size={12} color="c9">
        {createTime || '—'}
      </Txt>
      <View style={styles.card}>
        <View style={styles.operator}>
          <Avatar size={20} photo={operator.photo} owner={id} />
          <Txt size={12} numberOfLines={1} style={styles.name}>
            {operator.name || '—'}
          </Txt>
          <Txt size={12} color="c9" numberOfLines={1} style={styles.department}>
            {operator.departmentName || '—'}
          </Txt>
        </View>
        <Txt size={12} color="c6">
          {remarks || '—'}
        </Txt>
      </View>
    </View>
  );
}

/**
 * The name takes only the width it needs and the department fills the rest; both are cut to one
 * line.
 */
const styles = StyleSheet.create({
  item: { gap: 6 },
  card: { gap: 6, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  operator: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  department: { flex: 1 },
});
