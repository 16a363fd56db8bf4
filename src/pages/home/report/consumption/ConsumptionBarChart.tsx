import type { LineSeriesOption } from 'echarts/charts';
import { ChartWebView } from '@/components/media/chart/ChartWebView';
import { colors } from '@/components/ui/theme';
import { barStyle, categoryAxis, lineLabel, smallText, valueAxis } from '../figure/barChart';
import { PictureWait } from '../figure/pictureWaits';
import type { ConsumptionFigures } from './consumptionFigures';

interface ConsumptionBarChartProps {
  figures: ConsumptionFigures;
  /** Draws the costs too. */
  showMoney: boolean;
  /** The space between the chart and each side of the screen. */
  gap: number;
}

/** Room for the counts of large firms side by side. */
const barWidth = 28;

/** A chart by kind of lead: customers, repeated customers, and the cost of a new one. */
export function ConsumptionBarChart({ figures, showMoney, gap }: ConsumptionBarChartProps) {
  const { appointments, resources, repeatedAppointments, repeatedResources, appointmentCost, resourceCost } = figures;
  const costs: LineSeriesOption = {
    type: 'line',
    name: '获客成本',
    yAxisIndex: 1,
    label: { ...lineLabel, color: colors.success },
    data: [appointmentCost, resourceCost],
  };
  return (
    <ChartWebView
      height={200}
      gap={gap}
      loading={<PictureWait />}
      options={{
        color: [colors.bg1, '#FFC29E', colors.success],
        legend: { bottom: 0, itemWidth: 10, itemHeight: 10, textStyle: smallText },
        grid: { left: 10, right: 10, top: 30, bottom: 40 },
        xAxis: categoryAxis(['预约/400', '资源']),
        yAxis: [
          { ...valueAxis, name: '客户(组)', minInterval: 1 },
          { ...valueAxis, name: '获客成本:元/组', alignTicks: true },
        ],
        series: [
          { ...barStyle, barWidth, name: '客户(组)', data: [appointments, resources] },
          { ...barStyle, barWidth, name: '重复客户', data: [repeatedAppointments, repeatedResources] },
          ...(showMoney ? [costs] : []),
        ],
      }}
    />
  );
}
