import { useNavigation } from '@react-navigation/native';
import { useRecord } from '@/components/record/useRecord';
import type { Navigation } from '@/components/ui/screen/route';
import { useRefreshListener } from '@/store/useRefreshListener';
import { DealFacts } from '../room/RoomRecordFacts';
import { NewestRoomRecord, type RoomSectionProps } from './NewestRoomRecord';

/** The home of a project that was sold last. */
export function RecentDealSection({ id, rId, community }: RoomSectionProps) {
  const navigation = useNavigation<Navigation>();
  const record = useRecord({
    fetchName: 'dealList',
    params: { houseNo: id, current: 1, size: 1 },
    translateKeys: ['updateId'],
  });
  useRefreshListener('deal', record.refresh);
  return (
    <NewestRoomRecord
      title="最近成交记录"
      empty="暂无成交信息~"
      record={record}
      community={community}
      more="查看更多"
      openAll={rId ? () => navigation.push('Deal', { id, rId }) : undefined}
      renderFacts={(deal) => <DealFacts deal={deal} />}
    />
  );
}
