import type { ReactNode } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { useWebPage } from '@/platform/webPage/useWebPage';
import type { ChartOptions } from './Chart';

interface ChartWebViewProps {
  options: ChartOptions;
  height?: number;
  /** Room on either side of the chart. */
  gap?: number;
  /** In its place until it can be drawn. */
  loading?: ReactNode;
  /** Called with the name of a chart item that was tapped. */
  handlePress?(name: string): void;
}

const Chart = lazyComponent(() => import('./Chart').then((m) => m.default));

/** Any chart, as wide as the window; new options change the chart in place. */
export function ChartWebView({ options, height = 300, gap = 0, loading, handlePress }: ChartWebViewProps) {
  const { width } = useWindowDimensions();
  const { page, ending } = useWebPage();
  const chart = (
    <LoadBoundary name="chart" loading={loading}>
      <Chart
        key={page}
        options={JSON.stringify(options)}
        onPick={async (name) => handlePress?.(name)}
        // Android would otherwise leave a touch on the chart to it alone, and scroll nothing around it.
        dom={{ ...ending, scrollEnabled: false, nestedScrollEnabled: false }}
      />
    </LoadBoundary>
  );
  return (
    <View style={[styles.chart, { height, width: width - 2 * gap }]}>
      {Platform.OS === 'ios' ? (
        // iPhones paint of a web page only what the nearest scroll area shows: without one of its own, a chart off the
        // screen would be missing in a saved picture.
        <ScrollView scrollEnabled={false} scrollsToTop={false} contentContainerStyle={{ height }}>
          {chart}
        </ScrollView>
      ) : (
        chart
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // An opacity below 1 gives the web page a layer of its own: without it Android may crash as the screen slides.
  chart: { paddingHorizontal: 10, opacity: 0.99 },
});
