/*
 * Draws one entry of the log of phone number lookups: the employee with department and time, the
 * contact with the number, a map of the place, and last the device, network and city. Two flags
 * fit the card into other surroundings, one by dropping its outer spacing, the other by dropping
 * the line with contact and number.
 */
import { StyleSheet, View } from 'react-native';
import type { FullPhoneLog } from '@/api/record/customer/phoneLog';
import { MapPreview } from '@/components/form/place/MapPreview';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';
import { SexMark } from '../SexMark';

interface FullPhoneLogItemProps {
  /**
   * Missing employee name, department, time or city show as a dash; a missing contact, number,
   * device or network just leaves its place empty.
   */
  info: FullPhoneLog;
  /** Stands inside another card. */
  avoidPad?: boolean;
  /** Leaves out whose number it was. */
  hiddenTips?: boolean;
}

/** Who looked up an unmasked phone number, when, and where. */
export function FullPhoneLogItem({ info, avoidPad, hiddenTips }: FullPhoneLogItemProps) {
  // The default covers an entry without employee details, whose four fields then come out
  // undefined. It applies to undefined, not to null.
  const { createIdInfo: { photo, name, gender, departmentName } = {} } = info;
  // Two things hang on `avoidPad`: the spacing in `apart`, and the `gutter` of the map, which is
  // 40 with that spacing and 52 without it.
  return (
    <View style={[styles.card, !avoidPad && styles.apart]}>
      <View style={styles.row}>
        <Avatar size={40} photo={photo} />
        <View style={styles.texts}>
          <View style={styles.row}>
            <Txt size={16} numberOfLines={1} style={styles.shrink}>
              {name || '—'}
            </Txt>
            <SexMark sex={gender} />
          </View>
          <Ends size={10} left={departmentName || '—'} right={info.createTime || '—'} />
        </View>
      </View>
      {!hiddenTips && <Ends size={14} left={`联系人：${info.contactName ?? ''}`} right={`号码：${info.phone ?? ''}`} />}
      <MapPreview x={info.longitude} y={info.latitude} height={80} gutter={avoidPad ? 52 : 40} marginTop={0} />
      <Ends
        size={10}
        left={`${info.equipment ?? ''} ${info.netType ?? ''}`}
        right={`IP所属城市：${info.addressName || '—'}`}
      />
    </View>
  );
}

/** Two texts at the ends of a line; the first gives way. */
const Ends = ({ size, left, right }: { size: 10 | 14; left: string; right: string }) => (
  <View style={styles.ends}>
    <Txt size={size} color="c6" numberOfLines={1} style={styles.shrink}>
      {left}
    </Txt>
    <Txt size={size} color="c6" style={styles.whole}>
      {right}
    </Txt>
  </View>
);

/**
 * `shrink` and `whole` work as a pair: the left text is cut so that the right one, such as the
 * time or the phone number, keeps its full width.
 */
const styles = StyleSheet.create({
  card: { gap: 8, borderRadius: radii.card, backgroundColor: colors.cf },
  apart: { marginTop: 10, marginHorizontal: spacings.page, padding: spacings.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 4 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  shrink: { flexShrink: 1 },
  whole: { flexShrink: 0 },
});
