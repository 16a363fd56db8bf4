/*
 * Shows the numbers involved in a call, two to a row, or nothing if there are none.
 */
import { StyleSheet, View } from 'react-native';
import type { FollowUpRecord } from '@/api/record/follow/followUp';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** The numbers of a call. */
export function FollowPhones({ info }: { info: FollowUpRecord }) {
  const { phoneA, phoneB, phoneX, phoneType } = info;
  // One number is enough for the box; the other two lines then read "—".
  if (!phoneA && !phoneB && !phoneX) return null;
  // The suffix is added only to an existing `phoneX`: "123" with a `phoneType` reads "123(临时)",
  // while a missing number stays empty and becomes "—" below.
  const lines = [
    ['经纪人号码', phoneA],
    ['客户号码', phoneB],
    ['小号', phoneX && `${phoneX}${phoneType ? '(临时)' : ''}`],
  ];
  return (
    <View style={styles.box}>
      {lines.map(([label, phone]) => (
        <Txt key={label} size={12} color="c6" numberOfLines={1} style={styles.phone}>
          {label}：{phone || '—'}
        </Txt>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 6, padding: 8, borderRadius: 6, backgroundColor: colors.cf9 },
  phone: { width: '50%' },
});
