import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import type { Names } from '@/api/record/names';
import type { BuyerShowRecord } from '@/api/record/newHouse/userContent';

/** What a buyer or a visitor wrote, with the layout of the home that it is about, as long as that exists. */
export const withLayout = <Kept extends BuyerShowRecord>(written: Kept, names: Names): Kept => ({
  ...written,
  roomLayoutNoInfo: names[written.roomLayoutNo ?? ''] as Partial<RoomLayoutRecord> | undefined,
});
