/*
 * Shows a person with photo, name, company and department, and to the right either a labelled
 * figure or a link. The person comes from the caller or else from the app's store, and a line with
 * the period follows below if one is given.
 */
import MapPinned from 'lucide-react-native/icons/map-pinned';
import { StyleSheet, View } from 'react-native';
import type { AttendancePeriod } from '@/api/record/attendance/attendance';
import type { NameRecord } from '@/api/record/names';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { notYet } from '@/components/ui/notYet';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { StatPeriodLine } from '../period/StatPeriodLine';

interface AttendanceUserHeaderProps {
  /** Without it the signed-in user is shown. */
  userInfo?: NameRecord;
  /**
   * A dash stands in for a missing or empty value, whereas "0" is shown as it is. Without
   * `rightLabel` it isn't shown at all.
   */
  rightValue?: string;
  /**
   * Decides what stands on the right: missing or empty, it gives way to the link.
   */
  rightLabel?: string;
  /**
   * Even an empty object brings up the line.
   */
  showTime?: Partial<AttendancePeriod>;
}

/** Whose attendance this is, with a figure about it. */
export function AttendanceUserHeader({ userInfo, rightValue, rightLabel, showTime }: AttendanceUserHeaderProps) {
  // Read in any case, since a hook can't be called on a condition.
  const own = useAppInfo((info) => info.userInfo);
  // One record or the other is used as a whole: a missing photo in `userInfo` isn't filled in from
  // the signed-in user.
  const { name, photo, companyAlias, departmentName } = userInfo ?? own;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Avatar photo={photo} size={50} />
        <View style={styles.texts}>
          <Txt size={16} bold numberOfLines={1}>
            {name || '—'}
          </Txt>
          <Txt size={12} color="c9" numberOfLines={1}>
            {`${companyAlias ?? ''} | ${departmentName ?? ''}`}
          </Txt>
        </View>
        {rightLabel ? (
          <View style={styles.figure}>
            <Txt size={16} bold>
              {rightValue || '—'}
            </Txt>
            <Txt size={12} color="c9">
              {rightLabel}
            </Txt>
          </View>
        ) : (
          <MoreLink icon={MapPinned} label="个人轨迹地图" onPress={notYet} />
        )}
      </View>
      {showTime && <StatPeriodLine {...showTime} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 10, paddingHorizontal: spacings.page, paddingVertical: 12, backgroundColor: colors.cf },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
  figure: { alignItems: 'flex-end', gap: 4 },
});
