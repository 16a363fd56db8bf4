/*
 * Joins a period, a type filter and two displays: the punches of a day, or figures for anything
 * longer. `query` is state that the handlers for period and type build anew, so each of them must
 * pass all it consists of. `PunchTimeline` is rendered in both cases and gets the figures through
 * `instead`.
 */
import { useState } from 'react';
import { OptionFilter } from '@/components/filter/single/OptionFilter';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { PersonStatTiles } from '../figures/PersonStatTiles';
import { PeriodBar } from '../period/PeriodBar';
import { boundsOf, dateTypes, periodAt } from '../period/period';
import { usePeriod } from '../period/usePeriod';
import { AttendanceUserHeader } from './AttendanceUserHeader';
import { PunchTimeline, punchQuery } from './PunchTimeline';

/** The signed-in user's punches of a day, or figures of a longer period. */
export function PersonAttendance() {
  const employeeId = useAppInfo((info) => info.eId) ?? '';
  const [exceptionType, setExceptionType] = useState<string>();
  const [query, setQuery] = useState(() => punchQuery({ employeeId, ...boundsOf(periodAt(dateTypes.day)) }));
  // Works with `next`, as `period` is still the former one here. The chosen type is carried over.
  const { period, choose } = usePeriod((next) =>
    setQuery(punchQuery({ employeeId, ...boundsOf(next), exceptionType })),
  );
  const isDay = period.dateType === dateTypes.day;
  const bounds = boundsOf(period);
  // On a day no request is named, since the figures aren't shown then.
  const figures = useRecord({
    fetchName: isDay ? undefined : 'personalAttendStatistics',
    params: { employeeId, ...bounds },
  });

  useRefreshListener('punch', figures.refresh);

  const changeType = (type?: string) => {
    setExceptionType(type);
    // Takes `type` directly, because `exceptionType` changes only with the next render.
    setQuery(punchQuery({ employeeId, ...bounds, exceptionType: type }));
  };

  // `loading` is reported only once there are figures; the first load is left to `WhenLoaded`.
  const tiles = {
    loading: figures.loading && Boolean(figures.data),
    refresh: figures.refresh,
    content: (
      <WhenLoaded record={figures}>
        <PersonStatTiles figures={figures.data} loadedAt={figures.loadedAt} period={bounds} />
      </WhenLoaded>
    ),
  };
  return (
    <PunchTimeline
      query={query}
      header={<AttendanceUserHeader />}
      bar={
        <PeriodBar marked period={period} onChange={choose}>
          <OptionFilter
            title="类型"
            placeholder="类型"
            disabled={!isDay}
            options={punchTypeOptions}
            value={exceptionType ?? 'none'}
            onChange={changeType}
          />
        </PeriodBar>
      }
      instead={isDay ? undefined : tiles}
    />
  );
}

/**
 * The id is the position in the list, from "0" for 正常打卡 to "7" for 旷工, so an entry put in between
 * would shift those behind it. The filter's "none" matches no id.
 */
const punchTypeOptions = ['正常打卡', '午休打卡', '打卡早退', '打卡迟到', '请假', '缺卡', '外勤', '旷工'].map(
  (name, type) => ({ id: String(type), name }),
);
