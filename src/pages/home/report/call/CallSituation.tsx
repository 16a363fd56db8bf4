/*
 * Shows the call part of the report in one card: totals, a rate for each way of calling, times and
 * three charts. The tabs set the called party, which goes into the query as `type`; the answer
 * passes through `callFigures`, and the parts below draw from that one result. Only the first and
 * last call times are read from the raw answer.
 */
import PhoneCall from 'lucide-react-native/icons/phone-call';
import { useState } from 'react';
import { type CalledParty, calledParties, type ReportFilter } from '@/api/record/home/report';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { ReportCard } from '../figure/ReportCard';
import { StatFigureGrid } from '../figure/StatFigureGrid';
import { StatPieChart } from '../figure/StatPieChart';
import { useFigures } from '../figure/useFigures';
import { CallTargetTabs } from './CallTargetTabs';
import { CallTimeSummary } from './CallTimeSummary';
import { CallWayRate } from './CallWayRate';
import { callFigures } from './callFigures';
import { PublicPrivateCallChart } from './PublicPrivateCallChart';

/**
 * Shared by the two pie charts, so that they stay the same size.
 */
const ringHeight = 200;

/** How many calls were made, in which ways, and how they went. */
export function CallSituation({ params }: { params: ReportFilter }) {
  // Starts undefined, which is the tab without a limit.
  const [target, setTarget] = useState<CalledParty>();
  const record = useFigures('callSituation', params, { type: target });
  // Works without data too, so the card can be laid out with zeros before the first answer.
  const figures = callFigures(record.data);
  // A rate of 0 is left out of the grid: 3 connected calls of 9 read "3/33.33%", while none
  // connected reads just "0".
  const { calls, dialled, connected, rate, ways } = figures;
  // Without a target the word is the one for customers, the same as on the customers tab.
  const word = target === calledParties.owners ? '业主' : '客户';

  return (
    <ReportCard
      Icon={PhoneCall}
      title="通话情况"
      right={<LearnGuideButton type="callReport" height={28} />}
      record={record}
      head={<CallTargetTabs target={target} onChange={setTarget} />}
    >
      <StatFigureGrid
        columns={2}
        figures={[
          { label: '通话总数', value: calls },
          { label: `拨打${word}数`, value: dialled },
          { label: '接通数/接通率', value: rate ? `${connected}/${rate}%` : connected },
          { label: '拨打平均间隔时长', value: '—', tip: `转${word}到首次拨打的时间平均值` },
        ]}
      />
      <CallWayRate title="手动拨打通话率" way={ways.manual} total={calls} word={word} />
      <CallWayRate title="群呼通话率" way={ways.group} total={calls} word={word} />
      <CallWayRate title="AI拨打通话率" way={ways.ai} total={calls} word={word} />
      <CallTimeSummary figures={figures} first={record.data?.startCallTime} last={record.data?.endCallTime} />
      <StatPieChart title="通话时长" slices={figures.lengths} height={ringHeight} />
      <PublicPrivateCallChart target={target} figures={figures} />
      <StatPieChart title="通话频次" slices={figures.frequencies} height={ringHeight} />
    </ReportCard>
  );
}
