import { SpecialPrices } from '../room/RoomRecordFacts';
import { NewestRoomRecord, type RoomSectionProps } from './NewestRoomRecord';

/** The newest special offer of a project. */
export const SpecialOfferSection = (place: RoomSectionProps) => (
  <NewestRoomRecord
    {...place}
    title="特价房"
    empty="暂无特价信息~"
    fetchName="specialList"
    signal="special"
    path="CheapHouse"
    renderFacts={(special) => <SpecialPrices special={special} />}
  />
);
