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

/** Puts the counts at the feet of the bars, where the line chart doesn't cover them. */
const footLabel = { show: true, position: 'insideBottom', distance: 5, ...smallText, color: colors.c3 } as const;

/** Keeps the numbers of the line above the counts in the bars, even where the line is at the bottom. */
export const lineLabel = {
  show: true,
  position: 'top',
  distance: 16,
  ...smallText,
  // Readable on a bar too.
  textBorderColor: colors.cf,
  textBorderWidth: 2,
} as const;

export const barStyle: BarSeriesOption = {
  type: 'bar',
  barGap: '0%',
  itemStyle: { borderRadius: [4, 4, 0, 0] },
  label: footLabel,
};
