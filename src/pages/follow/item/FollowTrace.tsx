/*
 * Draws one row with the device and network, the place, and on demand a mark for frozen feedback.
 * It keeps no state: a tap on the place gives the whole trace back to `onLocate`, and the caller
 * decides how to show it.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Snowflake from 'lucide-react-native/icons/snowflake';
import { StyleSheet, View } from 'react-native';
import type { WriterTrace } from '@/api/record/follow/followUp';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface FollowTraceProps {
  trace: WriterTrace;
  /**
   * Called even for a trace without an address, which reads "未知" here, so the receiver has to cope
   * with missing fields.
   */
  onLocate(trace: WriterTrace): void;
  showFreeze?: boolean;
}

/** The device and the place from which a follow-up was written. */
export function FollowTrace({ trace, onLocate, showFreeze }: FollowTraceProps) {
  const { equipment, netType, addressName } = trace;
  // Empty parts are dropped before joining, so a trace with only the `netType` "4G" reads "4G"
  // without a stray space, and one with neither part reads "—".
  return (
    <View style={styles.row}>
      <View style={[styles.part, styles.narrow]}>
        <Smartphone size={12} color={colors.caf} />
        <Txt size={10} color="c9" numberOfLines={1} style={styles.narrow}>
          {[equipment, netType].filter(Boolean).join(' ') || '—'}
        </Txt>
      </View>
      <Touch style={[styles.part, styles.narrow]} hitSlop={8} onPress={() => onLocate(trace)}>
        <MapPin size={12} color={colors.caf} />
        <Txt size={10} color="c9" numberOfLines={1} style={[styles.narrow, styles.address]}>
          {addressName || '未知'}
        </Txt>
      </Touch>
      {showFreeze && (
        <View style={styles.part}>
          <Snowflake size={12} color={colors.caf} />
          <Txt size={10} color="c9">
            反馈冻结
          </Txt>
        </View>
      )}
    </View>
  );
}

/**
 * Views don't shrink by default in React Native. `narrow` is therefore set on both the part and
 * its text; without it a long address would push its neighbours out of the row instead of being
 * cut.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  part: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  narrow: { flexShrink: 1 },
  address: { textDecorationLine: 'underline' },
});
