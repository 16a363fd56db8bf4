/*
 * Turns the consumption figures into the options of a chart with two categories, 预约/400 and 资源.
 * Two bar series share the left axis for customers, and a line for the cost uses the second axis.
 * Series and categories are matched by position alone, so each data pair must keep the order
 * appointments, then resources.
 */
import type { BarSeriesOption, LineSeriesOption } from 'echarts/charts';
import { ChartWebView } from '@/components/media/ChartWebView';
import { colors } from '@/components/ui/theme';
import type { ConsumptionFigures } from './consumptionFigures';

interface ConsumptionBarChartProps {
  figures: ConsumptionFigures;
  /** Draws the costs too. */
  showMoney: boolean;
}

const small = { color: colors.c9, fontSize: 10 };
/**
 * The axis labels stand inside the plot, which is why the grid gets by with margins of 10 at the
 * sides. The const assertion keeps 'value' a literal, as the option types demand.
 */
const valueAxis = {
  type: 'value',
  nameTextStyle: small,
  axisLabel: { ...small, inside: true },
  axisLine: { show: false },
  axisTick: { show: false },
  splitLine: { lineStyle: { type: 'dashed', color: colors.ce } },
} as const;
const label = { show: true, position: 'top', ...small } as const;
/**
 * With no gap between them, the two bars of a category touch and take 48 together.
 */
const bar: BarSeriesOption = {
  type: 'bar',
  barWidth: 24,
  barGap: '0%',
  itemStyle: { borderRadius: [4, 4, 0, 0] },
  label,
};

/** Customers, repeated ones and what a new one costs, by kind of lead. */
export function ConsumptionBarChart({ figures, showMoney }: ConsumptionBarChartProps) {
  const { appointments, resources, repeatedAppointments, repeatedResources, appointmentCost, resourceCost } = figures;
  // yAxisIndex 1 means the second entry of yAxis, so swapping the axes would measure costs in
  // customers. As the third series it takes the third colour of the list.
  const costs: LineSeriesOption = {
    type: 'line',
    name: '获客成本',
    yAxisIndex: 1,
    label,
    data: [appointmentCost, resourceCost],
  };
  return (
    <ChartWebView
      height={200}
      gap={16}
      options={{
        color: [colors.bg1, '#FFC29E', colors.success],
        legend: { bottom: 0, itemWidth: 10, itemHeight: 10, textStyle: small },
        grid: { left: 10, right: 10, top: 30, bottom: 40 },
        xAxis: {
          type: 'category',
          data: ['预约/400', '资源'],
          axisLabel: small,
          axisLine: { show: false },
          axisTick: { show: false },
        },
        yAxis: [
          { ...valueAxis, name: '客户(组)', minInterval: 1 },
          { ...valueAxis, name: '获客成本:元/组', alignTicks: true },
        ],
        series: [
          { ...bar, name: '客户(组)', data: [appointments, resources] },
          { ...bar, name: '重复客户', data: [repeatedAppointments, repeatedResources] },
          ...(showMoney ? [costs] : []),
        ],
      }}
    />
  );
}
