/*
 * Fills in the look of a line chart and leaves the drawing to `ChartWebView`. The options travel
 * as JSON, so a function inside `series` would be lost on the way.
 */
import type { LineSeriesOption } from 'echarts/charts';
import { colors } from '@/components/ui/theme';
import { ChartWebView } from './ChartWebView';

interface LineChartProps {
  /** The categories of the horizontal axis. */
  labels?: string[];
  /**
   * Passed on unchanged; a line's own colour goes before the palette.
   */
  series?: LineSeriesOption[];
  height?: number;
  gap?: number;
}

/**
 * ECharts hands these out in order and starts over after the last, so a twelfth line looks like
 * the first.
 */
const palette = '#8ECAFF #FFC29E #00E154 #d48265 #91c7ae #749f83 #ca8622 #bda29a #6e7074 #546570 #c4ccd3'.split(' ');
const small = { color: colors.c9, fontSize: 10 };
/**
 * Shared by both axes: neither draws its line or its ticks.
 */
const bare = { axisLine: { show: false }, axisTick: { show: false } };

/** Lines in the app's own style. */
export function LineChart({ labels = [], series = [], height, gap }: LineChartProps) {
  return (
    <ChartWebView
      height={height}
      gap={gap}
      options={{
        legend: { top: 0, left: 20, itemGap: 30, padding: [10, 0], textStyle: small },
        grid: { left: 26, top: 46, right: 16, bottom: 30 },
        tooltip: {},
        color: palette,
        xAxis: { type: 'category', data: labels, ...bare, axisLabel: { ...small, align: 'center', padding: [4, 0] } },
        yAxis: {
          type: 'value',
          min: 0,
          minInterval: 1,
          ...bare,
          axisLabel: { ...small, margin: 4, align: 'center', verticalAlign: 'middle', formatter: '{tenThousands}' },
          splitLine: { lineStyle: { type: 'dashed', color: colors.cf6 } },
        },
        series,
      }}
    />
  );
}
