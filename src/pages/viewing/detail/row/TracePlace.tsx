/*
 * Draws one position of a trace as three texts: the time, the address and the person. With
 * `isActive` the address takes the primary colour.
 */
import { StyleSheet, View } from 'react-native';
import type { TracePoint } from '@/api/record/viewing/trace';
import { readJson } from '@/api/value/readJson';
import { Txt } from '@/components/ui/Txt';

/** Where somebody was at a moment of a viewing; stands in a timeline. */
export function TracePlace({ point, isActive }: { point: TracePoint; isActive?: boolean }) {
  // `position` is a JSON text of which only the address is used. Without an employee the last line
  // reads "— —/—".
  const { startTime, position, employeeIdInfo: employee = {} } = point;
  return (
    <View style={styles.place}>
      <Txt size={12} color="c9">
        {startTime || '—'}
      </Txt>
      <Txt color={isActive ? 'primary' : 'c3'} numberOfLines={2}>
        {readJson<{ address: string }>(position).address || '—'}
      </Txt>
      <Txt size={12} color="c9" numberOfLines={1}>
        {employee.name || '—'} {employee.companyAlias || '—'}/{employee.departmentName || '—'}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({ place: { gap: 4 } });
