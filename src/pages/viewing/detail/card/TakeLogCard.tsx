/*
 * Draws a card of a viewing's log entries as a timeline, with a link that pushes the page of the
 * whole log. The caller loads the log and hands it in, so the card asks for nothing itself.
 * Without data it shows an offer to load again, but not while a load is under way.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { HouseLog } from '@/api/record/house/houseLog';
import type { PageOf } from '@/api/record/page';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import type { LoadedRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { TakeLogItem } from '../../trace/TakeLogItem';

/** What was last done to a viewing. */
export function TakeLogCard({ lookId, log }: { lookId: string; log: LoadedRecord<PageOf<HouseLog>> }) {
  const navigation = useNavigation<Navigation>();
  const { data, loading, refresh } = log;
  // Until there is data the list is empty and the link has no count; with data, a missing total
  // reads as 0.
  const records = data?.records ?? [];
  return (
    <DetailCard
      title="操作分析"
      right={
        <MoreLink
          label={data ? `查看更多(${data.total ?? 0})` : '查看更多'}
          onPress={() => navigation.push('TakeOperate', { lookId })}
        />
      }
    >
      {!data && !loading && <LoadAgain onPress={refresh} />}
      <View>
        {records.map((step, i) => (
          <TakeLogItem key={step.id} log={step} isFirst={!i} isLast={i === records.length - 1} marginH={0} />
        ))}
      </View>
    </DetailCard>
  );
}
