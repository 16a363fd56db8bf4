/*
 * Shows a popup with a bar chart of customer counts per channel for a chosen span of time. The
 * chosen time goes through useStatQuery into the query, useRecord fetches with that query, and its
 * data goes to the chart as counts. The popup wraps an inner component that holds all the state,
 * so the exported one only passes on visibility and closing.
 */
import { StyleSheet, View } from 'react-native';
import { justToday, type StatTime } from '@/components/filter/statistics/datePresets';
import { StatDateFilter } from '@/components/filter/statistics/StatDateFilter';
import { useStatQuery } from '@/components/filter/statistics/useStatQuery';
import { useRecord } from '@/components/record/useRecord';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import { Txt } from '@/components/ui/Txt';
import { OriginBarChart } from './OriginBarChart';

interface ResourceOriginStatisticsProps {
  visible: boolean;
  onClose(): void;
}

/** Through which channels customers came, at first those of today. */
export const ResourceOriginStatistics = ({ visible, onClose }: ResourceOriginStatisticsProps) => (
  <Popup visible={visible} hiddenTitle onClose={onClose}>
    <Statistics onClose={onClose} />
  </Popup>
);

/** A component of its own, so that the filters are reset each time the sheet opens. */
function Statistics({ onClose }: { onClose(): void }) {
  // This value is also the second argument of useStatQuery below, so this hook has to run first.
  const [start, setStart] = useKeptState('time', justToday);
  const { time, query, changeTime } = useStatQuery({}, start);
  const { data, loading, error, refresh } = useRecord({ fetchName: 'resourceOriginStatistics', params: query });
  // A new time has to go to both places: the kept state, and the query that useRecord fetches
  // with. With the first call alone the query wouldn't be told of the change.
  const choose = (next: StatTime) => {
    setStart(next);
    changeTime(next);
  };
  // The retry line replaces the chart only if there is an error and no data at all; after a
  // failure with data at hand, the chart stays. Before the first answer the chart gets an empty
  // object together with the loading flag.
  return (
    <>
      <View style={styles.head}>
        <View style={styles.side}>
          <StatDateFilter time={time} onChange={choose} />
        </View>
        <Txt size={16} bold accessibilityRole="header">
          客户来源统计
        </Txt>
        <View style={styles.side} />
        <CloseMark onPress={onClose} />
      </View>
      {error !== undefined && !data ? retryLine(refresh) : <OriginBarChart counts={data ?? {}} loading={loading} />}
    </>
  );
}

/**
 * Both sides of the head take equal width, so the title stays in the middle although only the left
 * one has content.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', height: 56 },
  side: { flex: 1, flexDirection: 'row' },
});
