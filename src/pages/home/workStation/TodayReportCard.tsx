import { useFocusEffect } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useCallback, useEffect, useState } from 'react';
import type { ReportFilter } from '@/api/record/home/report';
import { endOfDay, startOfDay } from '@/components/filter/filterQuery';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { useAppInfo } from '@/store/useAppInfo';
import { ConsumptionOverview } from '../report/consumption/ConsumptionStatistics';

interface TodayReportCardProps {
  /** Another number asks again. */
  refreshed: number;
  showChart: boolean;
}

/** What the user's company spent and got today. */
export function TodayReportCard({ refreshed, showChart }: TodayReportCardProps) {
  const cId = useAppInfo((info) => info.cId) ?? '';
  const showMoney = useAppInfo(({ isAdmin, isSolo }) => Boolean(isAdmin || isSolo));
  const [params, setParams] = useState(() => today(cId));

  // The day may have changed meanwhile.
  const renew = useCallback(() => {
    const now = today(cId);
    setParams((shown) => (shown.startTime === now.startTime && shown.ids === cId ? shown : now));
  }, [cId]);
  useFocusEffect(renew);
  useAppActive(renew);
  useEffect(() => {
    if (refreshed) setParams(today(cId));
  }, [refreshed, cId]);

  return <ConsumptionOverview params={params} showMoney={showMoney} showChart={showChart} companyName="本公司" />;
}

function today(cId: string): ReportFilter {
  const day = dayjs().format('YYYY-MM-DD');
  return { idType: 1, ids: cId, startTime: startOfDay(day), endTime: endOfDay(day) };
}
