import { StyleSheet, View } from 'react-native';
import { type CalledParty, calledParties } from '@/api/record/home/report';
import { ChartWebView } from '@/components/media/chart/ChartWebView';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { barStyle, categoryAxis, lineLabel, smallText, valueAxis } from '../figure/barChart';
import { cardGap } from '../figure/cardGap';
import { PictureWait } from '../figure/pictureWaits';
import type { CallSummary } from './callFigures';

function titleOf(target?: CalledParty) {
  if (target === calledParties.customers) return '公私客拨打情况';
  return target === calledParties.owners ? '公私盘拨打情况' : '公私客/盘拨打情况';
}

/** The numbers of the axis stand outside the plot, as the wide bars would cover them. */
const outerAxis = { ...valueAxis, axisLabel: { ...smallText, margin: 4 } };

/** Calls about customers and houses of a single agent, and about those that all agents share. */
export const PublicPrivateCallChart = ({ target, figures }: { target?: CalledParty; figures: CallSummary }) => (
  <View style={styles.block}>
    <Txt bold>{titleOf(target)}</Txt>
    <ChartWebView
      height={200}
      gap={cardGap}
      loading={<PictureWait />}
      options={{
        color: [colors.bg1, colors.warning],
        grid: { left: 30, right: 34, top: 40, bottom: 30 },
        xAxis: categoryAxis(['私客', '公客', '私盘', '公盘']),
        yAxis: [
          { ...outerAxis, name: '(通话量:个)', minInterval: 1 },
          // The number over the highest point stays below the names of the axes.
          { ...outerAxis, name: '(通话时间:s)', alignTicks: true, boundaryGap: [0, '20%'] },
        ],
        series: [
          {
            ...barStyle,
            barMaxWidth: 50,
            name: '(通话量:个)',
            data: figures.callsByKind,
          },
          {
            type: 'line',
            name: '(通话时间:s)',
            yAxisIndex: 1,
            label: { ...lineLabel, color: colors.warning, formatter: '{c}s' },
            data: figures.secondsByKind,
          },
        ],
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8, paddingTop: 12, borderTopWidth: 1, borderColor: colors.cf6 },
});
