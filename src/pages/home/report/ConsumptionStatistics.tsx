/*
 * Shows a card with spending, customers and cost per customer for the chosen filter, and a bar
 * chart below. useConsumption requests the figures whenever params changes and gives them to the
 * grid and the chart alike. Without showMoney the amounts are masked, the link to the advertising
 * report is gone and the chart gets no cost line.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReportFilter } from '@/api/record/home/report';
import { type CancelFlag, request } from '@/api/request';
import { MoreLink } from '@/components/ui/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { ConsumptionBarChart } from './ConsumptionBarChart';
import { consumptionFigures } from './consumptionFigures';
import { StatFigureGrid } from './StatFigureGrid';
import { StatLoadingMask } from './StatLoadingMask';

interface ConsumptionStatisticsProps {
  /** A new record asks again. */
  params: ReportFilter;
  /** What the company is called in the advertising report. */
  companyName: string;
  /** Others see neither what was spent nor what a customer costs. */
  showMoney: boolean;
  /** Its place stays free until then. */
  showChart: boolean;
}

/** What a firm spent on leads and how many customers it got for that. */
export function ConsumptionStatistics({ params, companyName, showMoney, showChart }: ConsumptionStatisticsProps) {
  const navigation = useNavigation<Navigation>();
  const { figures, loading } = useConsumption(params);
  // Any new amount on this card has to pass through here, or it would show to users without
  // showMoney.
  const money = (value: string | number) => (showMoney ? value : '*****');
  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <Txt size={16} bold>
          消费统计
        </Txt>
        <MoreLink label="查看更多" onPress={() => navigation.push('Report')} />
      </View>
      <StatFigureGrid
        figures={[
          {
            label: '总消费(元)',
            value: money(figures.money),
            onPress: showMoney ? () => navigation.push('Marketing', spendingReport(params, companyName)) : undefined,
          },
          { label: '客户(组)/重复客', value: `${figures.customers}/${figures.repeated}` },
          { label: '获客成本(元/组)', value: money(figures.cost), tip: '总消费÷(客户-重复客户)' },
        ]}
      />
      <View style={styles.chart}>{showChart && <ConsumptionBarChart figures={figures} showMoney={showMoney} />}</View>
      {loading && <StatLoadingMask />}
    </View>
  );
}

/**
 * Starts from the figures of an empty answer, so the card can be drawn before the first reply.
 * While a later request runs, the former figures stay under the loading mask; a failed one leaves
 * them standing, as only success replaces them.
 */
function useConsumption(params: ReportFilter) {
  const [figures, setFigures] = useState(() => consumptionFigures({}));
  const [loading, setLoading] = useState(true);
  // Depends on the identity of params, not its content: a caller that builds a new object on each
  // render would ask again each time.
  useEffect(() => {
    const cancelFlag: CancelFlag = {};
    setLoading(true);
    request({
      fetchName: 'consumptionStatistics',
      params,
      cancelFlag,
      // An answer of null or undefined is read as an empty one.
      success: (answer) => setFigures(consumptionFigures(answer ?? {})),
      final: () => setLoading(false),
    });
    // Calls off the old request when the filter changes or the card goes, so a late answer can't
    // overwrite newer figures. The flag starts empty, so cancel may not be there yet.
    return () => cancelFlag.cancel?.();
  }, [params]);
  return { figures, loading };
}

/** The advertising report of the same company and time. */
function spendingReport({ idType, ids, startTime, endTime }: ReportFilter, name: string) {
  // Keeps the first ten characters, the date part of a time like YYYY-MM-DD HH:mm:ss. The label
  // joins the two days with 至, while value carries both full times with a bar between them.
  const days = [startTime, endTime].map((time) => time.slice(0, 10));
  return {
    screen: 'Report' as const,
    params: {
      initCompany: idType === 1 ? { name, id: ids } : undefined,
      initTime: { key: 'custome', value: `${startTime}|${endTime}`, origin: days.join('至') },
    },
  };
}

/**
 * The chart's box is as high as the chart itself, 200, so nothing moves when the chart appears.
 */
const styles = StyleSheet.create({
  card: { marginTop: 16, padding: spacings.page, backgroundColor: colors.cf },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 12 },
  chart: { height: 200, marginTop: 12 },
});
