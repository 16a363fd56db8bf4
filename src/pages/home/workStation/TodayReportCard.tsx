import { useEffect } from 'react';
import { reportSubjects } from '@/api/record/home/report';
import { useStatQuery } from '@/components/filter/statistics/useStatQuery';
import { useAppInfo } from '@/store/useAppInfo';
import { ConsumptionOverview } from '../report/consumption/ConsumptionStatistics';
import type { ReportScope } from '../report/Report';

interface TodayReportCardProps {
  /** A change loads the figures again. */
  refreshed: number;
  showChart: boolean;
}

/** What the user's company spent on leads today, and how many customers it got. */
export function TodayReportCard({ refreshed, showChart }: TodayReportCardProps) {
  const cId = useAppInfo((info) => info.cId) ?? '';
  const showMoney = useAppInfo(({ isAdmin, isSolo }) => Boolean(isAdmin || isSolo));
  const { query, refresh } = useStatQuery<ReportScope>({ idType: reportSubjects.company, ids: cId });
  useEffect(() => {
    if (refreshed) refresh();
  }, [refreshed, refresh]);

  return <ConsumptionOverview params={query} showMoney={showMoney} showChart={showChart} companyName="本公司" />;
}
