/*
 * Draws a line chart of three fixed series over the hours of a day, in a card with a note that
 * marks it as a sample. Nothing is passed in: the arrays go straight to the chart.
 */
import { StyleSheet } from 'react-native';
import { LineChart } from '@/components/media/chart/LineChart';
import { Card } from '@/components/ui/Card';
import { SampleNote } from '@/components/ui/tag/SampleNote';
import { spacings } from '@/components/ui/theme';

/**
 * Seven labels for the seven values of a series, matched by position: the 13_400 of the first
 * series belongs to 04:00. The last step is three hours, not four.
 */
const hours = ['0:00', '04:00', '08:00', '12:00', '16:00', '20:00', '23:00'];

// Sample data: the backend doesn't send figures by hour yet.
const series = [
  { name: '今日', data: [10_000, 13_400, 5000, 10_000, 15_000, 15_000, 20_000] },
  { name: '昨日', data: [5000, 18_000, 10_000, 15_000, 15_000, 5000, 5000] },
  { name: '共享退款额', data: [0, 0, 3000, 0, 0, 0, 0] },
].map((one) => ({ ...one, type: 'line' as const }));

/** How an advertisement does in the course of the day. */
export const TrendChartCard = () => (
  <Card apart style={styles.card}>
    <SampleNote style={styles.note} />
    <LineChart height={160} gap={spacings.page} labels={hours} series={series} />
  </Card>
);

/**
 * The card has no padding, so the note brings its own margin.
 */
const styles = StyleSheet.create({
  card: { padding: 0, alignItems: 'center', overflow: 'hidden' },
  note: { alignSelf: 'flex-start', margin: spacings.card, marginBottom: 0 },
});
