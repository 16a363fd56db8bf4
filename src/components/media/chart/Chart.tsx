'use dom';

import {
  BarChart,
  type BarSeriesOption,
  LineChart,
  type LineSeriesOption,
  PieChart,
  type PieSeriesOption,
} from 'echarts/charts';
import {
  GridComponent,
  type GridComponentOption,
  LegendComponent,
  type LegendComponentOption,
  TitleComponent,
  type TitleComponentOption,
  TooltipComponent,
  type TooltipComponentOption,
} from 'echarts/components';
import * as echarts from 'echarts/core';
import { SVGRenderer } from 'echarts/renderers';
import type { DOMProps } from 'expo/dom';
import { useEffect, useEffectEvent, useRef } from 'react';
import { filling } from '../filling';

echarts.use([
  BarChart,
  LineChart,
  PieChart,
  GridComponent,
  LegendComponent,
  TitleComponent,
  TooltipComponent,
  SVGRenderer,
]);

/** What a chart shows. Plain data: a formatter is a template of ECharts, or the name of one of those below. */
export type ChartOptions = echarts.ComposeOption<
  | BarSeriesOption
  | LineSeriesOption
  | PieSeriesOption
  | GridComponentOption
  | LegendComponentOption
  | TitleComponentOption
  | TooltipComponentOption
>;

const formatters: Record<string, (value: number) => string> = {
  /** 0, 1.23W, 2W */
  '{tenThousands}': (value) => (value ? `${Number((value / 10_000).toFixed(2))}W` : '0'),
};

interface ChartProps {
  /** `ChartOptions` as JSON, so that options of the same content count as the same. */
  options: string;
  /** Told the name of an item that was tapped. */
  onPick(name: string): Promise<void>;
  dom?: DOMProps;
}

/** Runs in a page of its own on phones. */
export default function Chart({ options, onPick }: ChartProps) {
  const host = useRef<HTMLDivElement>(null);
  const chart = useRef<echarts.ECharts>(undefined);
  const pick = useEffectEvent(onPick);

  useEffect(() => {
    const made = echarts.init(host.current, null, { renderer: 'svg' });
    chart.current = made;
    made.on('click', ({ name }) => void pick(name));
    const resizing = new ResizeObserver(() => made.resize());
    if (host.current) resizing.observe(host.current);
    return () => {
      resizing.disconnect();
      made.dispose();
    };
  }, []);

  useEffect(() => {
    const given = JSON.parse(options, (_, value) => formatters[value] ?? value);
    // Fewer series than before leave none behind.
    chart.current?.setOption(given, { replaceMerge: ['series', 'xAxis'] });
  }, [options]);

  return <div ref={host} style={filling} />;
}
