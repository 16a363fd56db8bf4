/*
 * Shows the figures of one period, with a menu to change the period. Both the record and the time
 * belong to the parent, so a choice in the menu goes up through changeTime and comes back as new
 * props.
 */
import { StyleSheet, View } from 'react-native';
import type { Figures } from '@/api/record/marketing/promotion';
import { toMoney } from '@/api/value/format';
import type { StatTime } from '@/components/filter/statistics/datePresets';
import { StatTimeMenu } from '@/components/filter/statistics/StatTimeMenu';
import { Figure } from '@/components/record/detail/Figure';
import type { LoadedRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import { colors } from '@/components/ui/theme';
import { clickPrice, clickRate } from '../figures';

interface ReportDataCardProps {
  figures: LoadedRecord<Figures>;
  time: StatTime;
  changeTime(time: StatTime): void;
  /** Only administrators see what was spent. */
  isAdmin: boolean;
}

/** How often advertisements were shown and clicked in a period, and what was spent. */
export function ReportDataCard({ figures, time, changeTime, isAdmin }: ReportDataCardProps) {
  const { data, loading, refresh } = figures;
  // The menu stays outside the condition, so another period can be chosen even when loading has
  // failed. Missing counts read 0 once data is there. The average price is masked along with the
  // cost, because multiplied by the clicks it would give the cost away: 2.5 for each of 4 clicks
  // is 10.
  return (
    <Card apart style={styles.card}>
      <View style={styles.time}>
        <StatTimeMenu title="统计日期" time={time} onChange={changeTime} />
      </View>
      {data || loading ? (
        <>
          <View style={styles.row}>
            <Figure label="展现(次)" value={data && String(data.impression || 0)} />
            <Figure label="点击(次)" value={data && String(data.click || 0)} />
          </View>
          <View style={styles.row}>
            <Figure label="消费(元)" value={isAdmin ? data && toMoney(data.cost) : '*****'} />
            <Figure label="点击率" value={data && clickRate(data)} />
            <Figure label="平均点击(元)" value={isAdmin ? data && clickPrice(data) : '***'} />
          </View>
        </>
      ) : (
        retryLine(refresh)
      )}
    </Card>
  );
}

/**
 * alignSelf keeps the border as narrow as the menu instead of stretching it over the card.
 */
const styles = StyleSheet.create({
  card: { gap: 16, paddingBottom: 16 },
  time: {
    alignSelf: 'flex-start',
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: 15,
  },
  row: { flexDirection: 'row', gap: 8 },
});
