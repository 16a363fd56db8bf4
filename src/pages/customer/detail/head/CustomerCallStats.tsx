/*
 * Draws two rows for the head of a customer's page: the call figures, and the cadence of calls to
 * a new customer. Both only lay things out. `callFigures` turns the calls into labelled values,
 * and it is called even while `calls` is undefined, so it has to cope with that. `CallCadence`
 * gets the whole customer and works out its marks itself.
 */
import { StyleSheet, View } from 'react-native';
import type { CustomerCalls, CustomerDetail } from '@/api/record/customer/customerDetail';
import { CallCadence } from '@/components/record/customer/CallCadence';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import { Tip } from '@/components/ui/tip/Tip';
import { callFigures } from './callFigures';

/** How much the customer was called. */
export const CustomerCallStats = ({ calls }: { calls?: CustomerCalls }) => (
  <View style={[styles.row, styles.figures]}>
    {callFigures(calls).map(({ label, tip, value }) => (
      <View key={label} style={styles.cell}>
        <Txt numberOfLines={1}>{value}</Txt>
        <View style={styles.label}>
          <Txt size={10} color="c6">
            {label}
          </Txt>
          <Tip message={tip} size={10} />
        </View>
      </View>
    ))}
  </View>
);

/** Whether the customer was called as soon and as often as new customers should be. */
export const CallAnalysisRow = ({ customer }: { customer: CustomerDetail }) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <Txt size={12}>通话分析</Txt>
      <Tip message="客户进入系统后在对应的时间拨打对应的次数，满足对应拨打条件会亮起，未完成灰掉" size={12} />
    </View>
    <CallCadence info={customer} large whiteLine />
  </View>
);

/**
 * `row` serves both parts; `figures` adds wrapping, so that cells which don't fit move to a second
 * line. The labels double as React keys and must differ from each other.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacings.page,
    paddingBottom: 12,
  },
  figures: { flexWrap: 'wrap', gap: 6 },
  cell: { alignItems: 'center', gap: 4 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
