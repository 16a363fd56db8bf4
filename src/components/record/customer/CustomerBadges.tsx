/*
 * Draws the row of small badges on a customer card, followed by the name of the customer's status.
 * Each badge depends on its own field of the record and is left out if that doesn't call for it,
 * while the status is there in any case, as a dash if it has no name. `AttributeBadge` can also be
 * used by itself.
 */
import Footprints from 'lucide-react-native/icons/footprints';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { type CustomerRecord, customerAttributes, customerLevels, numberKnown } from '@/api/record/customer/customer';
import { Txt } from '@/components/ui/Txt';
import { Badge } from '@/components/ui/tag/Badge';
import { colors } from '@/components/ui/theme';

/**
 * The `undefined` in the type makes the reader of this table allow for a level that isn't listed;
 * such a customer gets no level badge.
 */
const levels: Record<string, [letter: string, color: string] | undefined> = {
  [customerLevels.a]: ['A', '#FF5A5A'],
  [customerLevels.b]: ['B', '#FF9F2E'],
  [customerLevels.c]: ['C', '#7B8CFF'],
};

/** What kind of customer it is, at a glance. */
export function CustomerBadges({ info }: { info: CustomerRecord }) {
  // Turned into a number, so that an id sent as text still equals the constants under `===`. An
  // undefined id becomes NaN, which equals nothing, so neither of the two attribute badges
  // appears.
  const attribute = Number(info.attributeId);
  const isPrivate = attribute === customerAttributes.private;
  const level = levels[info.levelId ?? ''];
  return (
    <View style={styles.row}>
      {(isPrivate || attribute === customerAttributes.public) && <AttributeBadge isPrivate={isPrivate} />}
      {Number(info.isRealNumber) === numberKnown && (
        <Badge color="#2EBD85" label="有全号">
          <Phone size={10} color={colors.cf} />
        </Badge>
      )}
      {info.finalTraceTime && (
        <Badge color="#A77BF3" label="有轨迹">
          <Footprints size={11} color={colors.cf} />
        </Badge>
      )}
      {level && (
        <Badge color={level[1]} label={`${level[0]}级`}>
          {level[0]}
        </Badge>
      )}
      <Txt size={10} numberOfLines={1} style={styles.status}>
        {info.statusIdName || '—'}
      </Txt>
    </View>
  );
}

/** Whether one agent keeps the customer, or all may look after them. */
export const AttributeBadge = ({ isPrivate }: { isPrivate: boolean }) =>
  isPrivate ? (
    <Badge color="#FF9248" label="私客">
      私
    </Badge>
  ) : (
    <Badge color="#4A9BFF" label="公客">
      公
    </Badge>
  );

/**
 * The status may shrink and is cut to one line, so a long name doesn't push the row wider.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  status: {
    flexShrink: 1,
    paddingHorizontal: 6,
    lineHeight: 16,
    borderRadius: 4,
    color: '#09A723',
    backgroundColor: '#E6F9E9',
    overflow: 'hidden',
  },
});
