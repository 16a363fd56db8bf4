/*
 * Asks where the people on a viewing were and previews the first three points, with the first one
 * on the map. The query is kept beside its points, so the page behind the link gets the very query
 * that brought them. A changed viewing or a press on the retry asks again.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { approvalStatuses, type TakeLookDetail } from '@/api/record/viewing/takeLook';
import type { TracePoint, TraceQuery } from '@/api/record/viewing/trace';
import { type CancelFlag, request } from '@/api/request';
import { MapPreview } from '@/components/form/place/MapPreview';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { TraceRow } from '../../trace/TraceRow';
import { companionsOf } from './companions';

/** Asks for the positions of everybody on a viewing, from its start until its approval. */
function traceQuery(viewing: TakeLookDetail): TraceQuery {
  // Either id field may be missing: without `employeeId` the list holds the companions only, and
  // without those it can be empty.
  const { employeeId, keepEmployeeId, createTime = '', updateTime, approvalStatus } = viewing;
  // An approved viewing ends at its last update. In all other cases, also when an approved one has
  // no `updateTime`, the span runs until now.
  const isApproved = approvalStatus === approvalStatuses.approved;
  return {
    employeeIds: [...(employeeId ? [employeeId] : []), ...companionsOf(keepEmployeeId)],
    startTime: createTime,
    endTime: (isApproved && updateTime) || dayjs().format('YYYY-MM-DD HH:mm:ss'),
  };
}

/** The first positions of the people on a viewing. */
export function TakeTraceCard({ viewing }: { viewing: TakeLookDetail }) {
  const navigation = useNavigation<Navigation>();
  // Undefined until an answer arrives; an answer without points is stored too, and leaves the card
  // with its title only.
  const [trace, setTrace] = useState<{ query: TraceQuery; points: TracePoint[] }>();
  const [failed, setFailed] = useState(false);
  // Only the change of this number matters: it makes the effect run again.
  const [attempt, setAttempt] = useState(0);
  // The state is never set, so the same object lasts as long as the card, and the cleanup reaches
  // the request that was started with it.
  const [loading] = useState<CancelFlag>({});
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again
  useEffect(() => {
    // Built in the effect and not while rendering, because its end may be the present second,
    // which would make a new query in each render.
    const query = traceQuery(viewing);
    request({
      fetchName: 'employeeTrack',
      params: query,
      translateKeys: ['employeeId'],
      cancelFlag: loading,
      success: (points) => setTrace({ query, points: points.slice(0, 3) }),
      final: (ok) => setFailed(!ok),
    });
    // Runs before the next request and when the card goes away, so that an older request is
    // cancelled first.
    return () => loading.cancel?.();
  }, [viewing, loading, attempt]);

  const [first] = trace?.points ?? [];
  // The retry is offered only while there is no point to show; points that are already here stay
  // on screen.
  if (!trace || !first)
    return <DetailCard title="带看轨迹">{failed && <LoadAgain onPress={() => setAttempt(attempt + 1)} />}</DetailCard>;
  const { query, points } = trace;
  return (
    <DetailCard title="带看轨迹" right={<MoreLink onPress={() => navigation.push('TakeTrace', { params: query })} />}>
      <MapPreview x={first.longitude} y={first.latitude} marginTop={0} />
      <View>
        {points.map((point, i) => (
          <TraceRow key={point.id} point={point} isFirst={!i} isLast={i === points.length - 1} />
        ))}
      </View>
    </DetailCard>
  );
}
