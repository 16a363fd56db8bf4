/*
 * Fetches the employees' call times and draws them in the report as a total with a ranked list
 * below. The list is cut to a number of places and handed to `Portions` in groups of 20. The query
 * hook and the total are exported, so that the page with the full ranking uses the same data and
 * the same sum.
 */
import { StyleSheet, View } from 'react-native';
import type { CallTime, ReportFilter } from '@/api/record/home/report';
import type { StatRange } from '@/components/filter/statistics/datePresets';
import { EmptyLine } from '@/components/list/EmptyLine';
import { Portions } from '@/components/list/Portions';
import { FitTxt } from '@/components/ui/FitTxt';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import { PictureWait } from '../figure/pictureWaits';
import { WithFigures } from '../figure/ReportCard';
import { useFigures } from '../figure/useFigures';
import { CallRankRow } from './CallRankRow';
import { ranked, talkTime } from './callRank';

/**
 * Takes a bare time range as well as a report filter, so both rankings ask for the same figures.
 * The rows read `employeeIdInfo`, which goes with the key named here.
 */
export const useCallTimes = (params: StatRange | ReportFilter) =>
  useFigures('allCallStatistics', params, undefined, ['employeeId']);

/** How many employees are drawn at a time. */
export const portion = 20;

/** The employees by their time on the phone, in a card of the report. */
export function CallTimeRanking({ params, places }: { params: ReportFilter; places: number }) {
  // The total uses the whole answer, the list only its top: with 300 employees and 50 places, all
  // 300 are summed and 50 are drawn.
  const record = useCallTimes(params);
  return (
    <View>
      <WithFigures record={record}>
        <CallTimeTotal title="通话总时长" times={record.data ?? []} />
        {!record.loading && !record.data?.length && <EmptyLine text="暂无通话" />}
        <Portions
          items={ranked(record.data ?? []).slice(0, places)}
          size={portion}
          missing={<PictureWait />}
          renderPortion={(rows) => rows.map((row) => <CallRankRow key={row.employeeId} info={row} />)}
        />
      </WithFigures>
    </View>
  );
}

/**
 * A missing time counts as 0, so 60, nothing and 30 make 90 seconds. The starting 0 lets `reduce`
 * accept an empty list, which it would otherwise throw on.
 */
export const CallTimeTotal = ({ title, times }: { title: string; times: readonly CallTime[] }) => (
  <View style={styles.total}>
    <Txt size={12} color="c6">
      {title}
    </Txt>
    <FitTxt size={20} bold style={styles.time}>
      {talkTime(times.reduce((sum, { callTime }) => sum + Number(callTime ?? 0), 0))}
    </FitTxt>
  </View>
);

const styles = StyleSheet.create({
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    height: 48,
    paddingHorizontal: spacings.card,
  },
  time: { flexShrink: 1 },
});
