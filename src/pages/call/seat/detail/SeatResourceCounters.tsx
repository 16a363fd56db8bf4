/*
 * Draws one box for each entry of a fixed table, with the count that the seat holds under that
 * key. A missing count is shown as 0. Without bordered the row brings its own outer margins; with
 * it the margins go and each box gets a border instead.
 */
import { StyleSheet, View } from 'react-native';
import type { SeatDetail } from '@/api/record/call/seat';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

interface SeatResourceCountersProps {
  info: SeatDetail;
  /** Draws borders, for use inside a card. */
  bordered?: boolean;
}

/**
 * The literal keys let info[key] be checked against SeatDetail; the order here is the order on
 * screen.
 */
const counters = [
  { label: 'DID', key: 'did' },
  { label: '分机号', key: 'extNum' },
  { label: '小号', key: 'pnNum' },
  { label: 'AI小号', key: 'waNum' },
] as const;

/** How many direct numbers, extensions, virtual numbers and AI numbers a seat has. */
export const SeatResourceCounters = ({ info, bordered }: SeatResourceCountersProps) => (
  <View style={[styles.row, !bordered && styles.apart]}>
    {counters.map(({ label, key }) => (
      <View key={key} style={[styles.box, bordered && styles.bordered]}>
        <Txt size={18} bold>
          {info[key] || 0}
        </Txt>
        <Txt size={12} color="c9">
          {label}
        </Txt>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  apart: { marginHorizontal: spacings.page, marginTop: spacings.card },
  box: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 10,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  bordered: { borderWidth: 1, borderColor: colors.ce },
});
