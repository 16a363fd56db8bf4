/*
 * Shows a team's attendance figures as tiles for a chosen period and scope. The period becomes a
 * pair of bounds, which go through teamQuery into the request together with the scope, and the
 * answer fills the tiles. Opening a tile pushes the detail screen with the same bounds and scope,
 * so its lists cover the same days and people as the figures.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type Scope, ScopeFilter } from '@/components/filter/single/ScopeFilter';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import type { Navigation } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { PeriodBar } from '../period/PeriodBar';
import { boundsOf } from '../period/period';
import { usePeriod } from '../period/usePeriod';
import { FigureTiles } from './FigureTiles';
import { SelectedPersonsBar } from './SelectedPersonsBar';
import { teamQuery } from './teamQuery';
import { dayTiles, rangeTiles } from './teamTiles';

/** The figures of a department or of some employees. */
export function TeamAttendanceView() {
  const navigation = useNavigation<Navigation>();
  const { period, choose } = usePeriod();
  const [scope, setScope] = useState<Scope>();
  const bounds = boundsOf(period);
  // A scope with employees sends their ids and drops the department; without a scope the dates go
  // out with the type alone.
  const record = useRecord({
    fetchName: 'groupAttendStatistics',
    params: { ...teamQuery(bounds, scope), type: period.dateType },
  });

  // Index 0 is the PeriodBar, which stays on top while the rest scrolls. The pull indicator needs
  // earlier data, so a first load doesn't show it. Equal start and end choose the tiles of a
  // single day.
  return (
    <ScrollView
      stickyHeaderIndices={[0]}
      refreshControl={<PullRefresh refreshing={record.loading && Boolean(record.data)} onRefresh={record.refresh} />}
    >
      <PeriodBar period={period} onChange={choose}>
        <ScopeFilter scope={scope} placeholder="部门/人员" onChange={setScope} />
      </PeriodBar>
      {Boolean(scope?.employees.length) && <SelectedPersonsBar employees={scope?.employees ?? []} />}
      <WhenLoaded record={record}>
        <FigureTiles
          tiles={period.startTime === period.endTime ? dayTiles : rangeTiles}
          figures={record.data}
          loadedAt={record.loadedAt}
          onOpen={(initTab) =>
            navigation.push('AttendanceDetail', { isTeam: true, ...bounds, initTab, deptInfo: scope })
          }
        />
      </WhenLoaded>
    </ScrollView>
  );
}
