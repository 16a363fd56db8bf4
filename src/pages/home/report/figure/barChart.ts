import type { BarSeriesOption } from 'echarts/charts';
import { colors } from '@/components/ui/theme';

/** How the bar charts of the report look. */
export const smallText = { color: colors.c9, fontSize: 10 };

export const categoryAxis = (data: string[]) => ({
  type: 'category' as const,
  data,
  axisLabel: smallText,
  axisLine: { show: false },
  axisTick: { show: false },
});

export const valueAxis = {
  type: 'value',
  nameTextStyle: smallText,
  axisLabel: { ...smallText, inside: true },
  axisLine: { show: false },
  axisTick: { show: false },
  splitLine: { lineStyle: { type: 'dashed', color: colors.ce } },
} as const;

export const topLabel = { show: true, position: 'top', ...smallText } as const;

export const barStyle: BarSeriesOption = {
  type: 'bar',
  barGap: '0%',
  itemStyle: { borderRadius: [4, 4, 0, 0] },
  label: topLabel,
};
