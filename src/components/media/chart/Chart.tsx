'use dom';

// The bundler doesn't leave out unused exports: `echarts/charts` would bring in every kind of chart.
import 'echarts/lib/chart/bar';
import 'echarts/lib/chart/line';
import 'echarts/lib/chart/pie';
import 'echarts/lib/component/grid';
import 'echarts/lib/component/legend';
import 'echarts/lib/component/title';
import 'echarts/lib/component/tooltip';
import type { BarSeriesOption, LineSeriesOption, PieSeriesOption } from 'echarts/charts';
import type {
  GridComponentOption,
  LegendComponentOption,
  TitleComponentOption,
  TooltipComponentOption,
} from 'echarts/components';
import * as echarts from 'echarts/core';
import { SVGRenderer } from 'echarts/renderers';
import type { DOMProps } from 'expo/dom';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { filling } from '../filling';

echarts.use(SVGRenderer);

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
  /** Called with the name of an item that was tapped. */
  onPick(name: string): Promise<void>;
  dom?: DOMProps;
}

/** Runs in a page of its own on phones. */
export default function Chart({ options, onPick }: ChartProps) {
  const host = useRef<HTMLDivElement>(null);
  const [chart, setChart] = useState<echarts.ECharts>();
  const pick = useEffectEvent(onPick);

  // The observer gives the chart its size: to measure itself, it would have the browser lay out the whole page.
  useEffect(() => {
    let made: echarts.ECharts | undefined;
    const fit = (width: number, height: number) => {
      if (made) return made.resize({ width, height });
      if (!width || !height) return;
      made = echarts.init(host.current, null, { renderer: 'svg', width, height });
      made.on('click', ({ name }) => void pick(name));
      setChart(made);
    };
    // The web view that came with Android 8 lacks the observer. There the page is as large as the chart.
    const fitPage = () => fit(innerWidth, innerHeight);
    const sizing =
      'ResizeObserver' in window
        ? new ResizeObserver(([change]) => change && fit(change.contentRect.width, change.contentRect.height))
        : undefined;
    if (host.current) sizing?.observe(host.current);
    if (!sizing) {
      fitPage();
      addEventListener('resize', fitPage);
    }
    return () => {
      sizing?.disconnect();
      removeEventListener('resize', fitPage);
      made?.dispose();
    };
  }, []);

  useEffect(() => {
    const given = JSON.parse(options, (_, value) => formatters[value] ?? value);
    // `replaceMerge` removes the series that the new options no longer have.
    chart?.setOption(given, { replaceMerge: ['series', 'xAxis'] });
  }, [chart, options]);

  return <div ref={host} style={filling} />;
}
