import { useNavigation } from '@react-navigation/native';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import { StyleSheet, View } from 'react-native';
import { type ReportFilter, reportSubjects } from '@/api/record/home/report';
import { daysText } from '@/components/filter/statistics/datePresets';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { cardGap } from '../figure/cardGap';
import { ReportCard, WithFigures } from '../figure/ReportCard';
import { StatFigureGrid } from '../figure/StatFigureGrid';
import { useFigures } from '../figure/useFigures';
import { ConsumptionBarChart } from './ConsumptionBarChart';
import { type ConsumptionFigures, consumptionFigures } from './consumptionFigures';
import { LeadFigures } from './LeadFigures';

interface ConsumptionProps {
  /** The company and time; a new object loads the figures again. */
  params: ReportFilter;
  /** The company's name, for the advertising report that a tap opens. */
  companyName: string;
  /** Without it, what was spent and what a customer costs are hidden. */
  showMoney: boolean;
}

/** What a firm spent on leads, how many customers it got for that, and what became of them. */
export function ConsumptionStatistics(props: ConsumptionProps) {
  const record = useFigures('consumptionStatistics', props.params);
  const figures = consumptionFigures(record.data);
  return (
    <ReportCard Icon={ChartColumn} title="消费统计" record={record}>
      <SpendingGrid {...props} figures={figures} />
      <ConsumptionBarChart figures={figures} showMoney={props.showMoney} gap={cardGap} />
      <LeadFigures figures={figures} params={props.params} />
    </ReportCard>
  );
}

/** The first figures and the chart, for the workstation. Without `showChart` the chart's place stays empty. */
export function ConsumptionOverview({ showChart, ...props }: ConsumptionProps & { showChart: boolean }) {
  const navigation = useNavigation<Navigation>();
  const record = useFigures('consumptionStatistics', props.params);
  const figures = consumptionFigures(record.data);
  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <Txt size={16} bold>
          消费统计
        </Txt>
        <MoreLink label="查看更多" onPress={() => navigation.push('Report')} />
      </View>
      <WithFigures record={record}>
        <SpendingGrid {...props} figures={figures} />
        <View style={styles.chart}>
          {showChart && <ConsumptionBarChart figures={figures} showMoney={props.showMoney} gap={spacings.page} />}
        </View>
      </WithFigures>
    </View>
  );
}

function SpendingGrid({ figures, params, companyName, showMoney }: ConsumptionProps & { figures: ConsumptionFigures }) {
  const navigation = useNavigation<Navigation>();
  const money = (value: string | number) => (showMoney ? value : '*****');
  return (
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
  );
}

/** The advertising report of the same company and time. */
function spendingReport(params: ReportFilter, name: string) {
  const { idType, ids, startTime, endTime } = params;
  return {
    screen: 'Report' as const,
    params: {
      initCompany: idType === reportSubjects.company ? { name, id: ids } : undefined,
      initTime: { key: 'custome', value: `${startTime}|${endTime}`, origin: daysText(params) },
    },
  };
}

const styles = StyleSheet.create({
  card: { marginTop: 16, padding: spacings.page, backgroundColor: colors.cf },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 12 },
  chart: { height: 200, marginTop: 12 },
});
