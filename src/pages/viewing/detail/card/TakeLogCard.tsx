import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { TakeLogItem } from '../../trace/TakeLogItem';
import { useViewingChange } from '../useViewing';

/** What was last done to a viewing. */
export function TakeLogCard({ lookId }: { lookId: string }) {
  const navigation = useNavigation<Navigation>();
  const { data, loading, refresh } = useRecord({
    fetchName: 'takeLookLog',
    params: { lookId, size: 3 },
    translateKeys: ['createId'],
  });
  useViewingChange(refresh);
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
        {records.map((log, i) => (
          <TakeLogItem key={log.id} log={log} isFirst={!i} isLast={i === records.length - 1} marginH={0} />
        ))}
      </View>
    </DetailCard>
  );
}
