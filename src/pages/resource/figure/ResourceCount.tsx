/*
 * Joins the filters, the date range and a refresh button to the columns of counts. `useStatQuery`
 * holds time and scope; from them the screen builds the query that `PlaceColumns` sends. The
 * columns are keyed by that query and a reload counter, so any change of either starts them
 * afresh.
 */
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useState } from 'react';
import { platformCompanyId } from '@/api/appConfig';
import type { CornucopiaQuery } from '@/api/record/resource/leadQuery';
import { justToday } from '@/components/filter/statistics/datePresets';
import { useStatQuery } from '@/components/filter/statistics/useStatQuery';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { PlaceColumns } from './PlaceColumns';
import { type CountFilters, ResourceCountFilters } from './ResourceCountFilters';

/**
 * Used while no kind is chosen: the ids of all three kinds in the filter, joined by "|".
 */
const countedKinds = '1-2|2-0|4-0';

/** How many leads there are in each city, district and business area, and of which houses. */
export function ResourceCount({ navigation, title }: ScreenProps<'ResourceCount'>) {
  const cId = useAppInfo((info) => info.cId);
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const { time, query, changeTime, changeScope } = useStatQuery<CountFilters>({ companyId: cId, trueFlag: '1' });
  // Counted up only to change the key of `PlaceColumns`. A new key remounts it, which loads again
  // and also drops the chosen places, as a changed filter does.
  const [reloads, setReloads] = useState(0);

  // The default applies when `aggsKeyType` is undefined, so clearing that filter brings all kinds
  // back. Times and company are taken out here because they are added below in another form; the
  // rest passes through unchanged.
  const { startTime, endTime, companyId, aggsKeyType = countedKinds, ...filters } = query;
  const asked: CornucopiaQuery = {
    ...filters,
    aggsKeyType,
    // The platform's own company stands for all companies.
    companyId: isPlatform && companyId === platformCompanyId ? undefined : companyId,
    accessTime: `${startTime}|${endTime}`,
    // The backend wants a time that the user has chosen in these fields as well.
    ...(time !== justToday && { startTime, endTime }),
  };

  return (
    <Page>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={<HeaderAction hiddenLabel icon={RefreshCw} label="刷新" onPress={() => setReloads(reloads + 1)} />}
      />
      <ResourceCountFilters filters={query} change={changeScope} time={time} changeTime={changeTime} />
      <PlaceColumns key={`${reloads}${JSON.stringify(asked)}`} query={asked} />
    </Page>
  );
}
