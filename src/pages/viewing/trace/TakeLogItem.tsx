/*
 * Draws one entry of a viewing's log as a point on a timeline: the time on top, then a card with
 * the person and the remarks. It holds no state; the list around it says whether the entry is
 * first or last.
 */
import { StyleSheet, View } from 'react-native';
import type { HouseLog } from '@/api/record/house/houseLog';
import { TimelinePoint } from '@/components/list/timeline/TimelinePoint';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';

interface TakeLogItemProps {
  log: HouseLog;
  isFirst: boolean;
  isLast: boolean;
  marginH?: number;
}

/** What somebody did to a viewing. */
export function TakeLogItem({ log, isFirst, isLast, marginH = spacings.page }: TakeLogItemProps) {
  // The person may be absent, hence the optional reads below. The dashes come from `||` and not
  // `??`, so an empty text shows a dash as well.
  const { createTime, createIdInfo: person, remarks } = log;
  return (
    <View style={{ marginHorizontal: marginH }}>
      <TimelinePoint isFirst={isFirst} isLast={isLast}>
        <Txt size={12} color="c9">
          {createTime || '—'}
        </Txt>
        <View style={styles.card}>
          <View style={styles.person}>
            <Avatar size={20} photo={person?.photo} />
            <Txt numberOfLines={1} style={styles.name}>
              {person?.name || '—'}
            </Txt>
            <Txt size={12} color="c9" numberOfLines={1} style={styles.department}>
              {person?.departmentName || '—'}
            </Txt>
          </View>
          <Txt size={12} color="c6">
            {remarks || '—'}
          </Txt>
        </View>
      </TimelinePoint>
    </View>
  );
}

/**
 * In the row of the person, the name doesn't shrink but ends at 60% of the width; the department
 * gives way instead and is cut first.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginTop: 8,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 0, maxWidth: '60%' },
  department: { flexShrink: 1 },
});
