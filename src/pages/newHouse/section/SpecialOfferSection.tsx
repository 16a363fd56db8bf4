import { useNavigation } from '@react-navigation/native';
import { useRecord } from '@/components/record/useRecord';
import type { Navigation } from '@/components/ui/screen/route';
import { useRefreshListener } from '@/store/useRefreshListener';
import { SpecialPrices } from '../room/RoomRecordFacts';
import { NewestRoomRecord, type RoomSectionProps } from './NewestRoomRecord';

/** The newest special offer of a project. */
export function SpecialOfferSection({ id, rId, community }: RoomSectionProps) {
  const navigation = useNavigation<Navigation>();
  const record = useRecord({
    fetchName: 'specialList',
    params: { houseNo: id, current: 1, size: 1 },
    translateKeys: ['updateId'],
  });
  useRefreshListener('special', record.refresh);
  return (
    <NewestRoomRecord
      title="特价房"
      empty="暂无特价信息~"
      record={record}
      community={community}
      openAll={rId ? () => navigation.push('CheapHouse', { id, rId }) : undefined}
      renderFacts={(special) => <SpecialPrices special={special} />}
    />
  );
}
