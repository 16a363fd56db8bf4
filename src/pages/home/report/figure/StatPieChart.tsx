import { useWindowDimensions } from 'react-native';
import { ChartWebView } from '@/components/media/chart/ChartWebView';
import { colors } from '@/components/ui/theme';
import { cardGap } from './cardGap';
import { PictureWait } from './pictureWaits';

export interface Slice {
  name: string;
  value: number;
}

interface StatPieChartProps {
  title: string;
  slices: readonly Slice[];
  height?: number;
}

const palette = ['#5B8FF9', '#5AD8A6', '#F6BD16', '#F08BB4', '#6DC8EC', '#9270CA', '#FF9D4D', '#269A99', '#E8684A'];
const markSize = 10;

/** A ring chart with its legend beside it. */
export function StatPieChart({ title, slices, height = 140 }: StatPieChartProps) {
  const { width } = useWindowDimensions();
  const radius = Math.min(height / 2, (width - 60) / 4);
  // A chart of zeros only would show equal slices.
  const isEmpty = slices.every(({ value }) => !value);
  return (
    <ChartWebView
      height={height}
      gap={cardGap}
      loading={<PictureWait />}
      options={{
        title: { text: title, left: '50%', top: 10, padding: [5, 0], textStyle: { fontSize: 12, color: colors.c3 } },
        legend: {
          orient: 'vertical',
          left: '50%',
          top: 'middle',
          padding: 0,
          icon: 'circle',
          itemWidth: markSize,
          itemHeight: markSize,
          // Thousands of calls with their share still fit beside the ring on a narrow phone.
          textStyle: { fontSize: 11, color: colors.c6 },
        },
        series: [
          {
            type: 'pie',
            // Colours of the whole chart would be merged one by one with the previous ones.
            color: isEmpty ? [colors.ce] : palette,
            center: [radius, '50%'],
            radius: [radius - 40, radius - 10],
            itemStyle: isEmpty ? {} : { borderRadius: 4, borderColor: colors.cf, borderWidth: 2 },
            label: { show: false },
            data: [...slices],
          },
        ],
      }}
    />
  );
}
