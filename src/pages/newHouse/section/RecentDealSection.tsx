import { DealFacts } from '../room/RoomRecordFacts';
import { NewestRoomRecord, type RoomSectionProps } from './NewestRoomRecord';

/** The home of a project that was sold last. */
export const RecentDealSection = (place: RoomSectionProps) => (
  <NewestRoomRecord
    {...place}
    title="最近成交记录"
    empty="暂无成交信息~"
    fetchName="dealList"
    signal="deal"
    path="Deal"
    more="查看更多"
    renderFacts={(deal) => <DealFacts deal={deal} />}
  />
);
