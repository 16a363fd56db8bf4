/*
 * Draws one recorded position as a timeline point with its time, address and person. Pressing it
 * calls `onPress`, and the active row is highlighted.
 */
import { StyleSheet } from 'react-native';
import type { TracePoint } from '@/api/record/viewing/trace';
import { officeOf } from '@/api/value/officeOf';
import { readJson } from '@/api/value/readJson';
import { TimelinePoint } from '@/components/list/timeline/TimelinePoint';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

interface TraceRowProps {
  point: TracePoint;
  isFirst: boolean;
  isLast: boolean;
  /** The map shows this position. */
  isActive?: boolean;
  /**
   * Without it the row is plain text: it is disabled and isn't announced as a button. The active
   * row is disabled too, since it is already chosen.
   */
  onPress?(): void;
}

/** Where somebody was at a time. */
export function TraceRow({ point, isFirst, isLast, isActive, onPress }: TraceRowProps) {
  const { startTime, position, employeeIdInfo: person } = point;
  // `position` is a JSON text, of which the address alone is used here.
  const { address } = readJson<{ address: string }>(position);
  return (
    <TimelinePoint isFirst={isFirst} isLast={isLast}>
      <Touch
        accessibilityRole={onPress ? 'button' : undefined}
        disabled={isActive || !onPress}
        style={[styles.point, isActive && styles.active]}
        onPress={onPress}
      >
        <Txt size={12} color="c9">
          {startTime || '—'}
        </Txt>
        <Txt color={isActive ? 'primary' : 'c3'} numberOfLines={2}>
          {address || '—'}
        </Txt>
        <Txt size={12} color="c6" numberOfLines={1}>
          {person?.name || '—'}
          {`\u00A0\u00A0${officeOf(person)}`}
        </Txt>
      </Touch>
    </TimelinePoint>
  );
}

/**
 * The margin of -6 cancels the padding of 6 above and below, so the highlight reaches past the
 * text without spreading the rows apart.
 */
const styles = StyleSheet.create({
  point: { gap: 4, marginVertical: -6, padding: 6, borderRadius: radii.card },
  active: { backgroundColor: colors.bg3 },
});
