/*
 * Shows a header for one employee above the timeline of that employee's punches, both fed by the
 * same query built from the route parameters. Whatever the parameters leave out is filled in from
 * the app's own employee id and from today.
 */
import { useState } from 'react';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { boundsOf, dateTypes, periodAt } from '../period/period';
import { AttendanceUserHeader } from './AttendanceUserHeader';
import { PunchTimeline, punchQuery } from './PunchTimeline';

/** One employee's punches in the period that the opening screen names. */
export function PersonAttendanceDetail({ route, navigation }: ScreenProps<'PersonAttendanceDetail'>) {
  const { userInfo, rightValue, rightLabel, ...asked } = route.params ?? {};
  const own = useAppInfo((info) => info.eId);
  // Built once and kept, because a new query object would start the timeline again on a render.
  // The order of the spreads matters: what the route asks for comes last and so wins over the own
  // id and today's bounds.
  const [query] = useState(() => punchQuery({ employeeId: own ?? '', ...boundsOf(periodAt(dateTypes.day)), ...asked }));
  return (
    <Page>
      <Header hiddenTitle goBack={navigation.goBack} />
      <AttendanceUserHeader userInfo={userInfo} rightValue={rightValue} rightLabel={rightLabel} showTime={query} />
      <PunchTimeline query={query} />
    </Page>
  );
}
