/*
 * Fetches the recorded positions of a viewing, turns them into stops and shows them on a map with
 * a timeline beside it. Data goes from `useRecord` through `stops` to `StopsMap`, which hands each
 * stop back to be drawn as a `TraceRow`.
 */
import { pointAt } from '@/components/media/stops/mapStops';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { FloatingBack } from '@/components/ui/screen/leave/FloatingBack';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { StopsMap } from './StopsMap';
import { TraceRow } from './TraceRow';

/** The positions of the people on a viewing, from its start to its end. */
export function TakeTrace({ route, navigation }: ScreenProps<'TakeTrace'>) {
  const record = useRecord({
    fetchName: 'employeeTrack',
    params: route.params.params,
    translateKeys: ['employeeId'],
  });
  // This also runs before there is data, when the list is simply empty. Each stop carries its
  // `point`, so a row can show what the map has no use for. The last row is found by index: of
  // three points, the one at index 2.
  const stops = (record.data ?? []).map((point) => ({
    id: point.id,
    at: pointAt(point.latitude, point.longitude),
    person: point.employeeId,
    photo: point.employeeIdInfo?.photo,
    point,
  }));
  return (
    <Page immersion>
      {/* The map opens where the first point is, so it waits for it. */}
      <WhenLoaded record={record}>
        <StopsMap
          stops={stops}
          renderStop={({ point }, index, isActive, select) => (
            <TraceRow
              point={point}
              isFirst={!index}
              isLast={index === stops.length - 1}
              isActive={isActive}
              onPress={select}
            />
          )}
        />
      </WhenLoaded>
      <FloatingBack goBack={navigation.goBack} />
    </Page>
  );
}
