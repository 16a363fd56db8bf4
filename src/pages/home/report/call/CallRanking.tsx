import Trophy from 'lucide-react-native/icons/trophy';
import { useState } from 'react';
import type { ReportFilter } from '@/api/record/home/report';
import { Toggle } from '@/components/form/choice/Toggle';
import { ReportCard } from '../figure/ReportCard';
import { CallTimeRanking } from './CallTimeRanking';

interface CallRankingProps {
  params: ReportFilter;
  /** How many employees are drawn: the thousands of a large firm would keep the phone busy. */
  places: number;
}

/** The ranking of employees by their time on the phone; it can be folded. */
export function CallRanking({ params, places }: CallRankingProps) {
  const [shown, setShown] = useState(true);
  return (
    <ReportCard
      Icon={Trophy}
      title="通话排行榜"
      right={<Toggle label="显示通话排行榜" value={shown} onChange={setShown} />}
    >
      {shown && <CallTimeRanking params={params} places={places} />}
    </ReportCard>
  );
}
