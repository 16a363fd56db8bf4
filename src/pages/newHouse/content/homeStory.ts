import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import type { Names } from '@/api/record/names';
import type { BuyerShowRecord } from '@/api/record/newHouse/userContent';
import { editedContent } from './edit/sentContent';

/** Gives what a buyer or a visitor wrote the layout of the home that it is about, as long as that exists. */
export const withLayout = <Told extends BuyerShowRecord>(told: Told, names: Names): Told => ({
  ...told,
  roomLayoutNoInfo: names[told.roomLayoutNo ?? ''] as Partial<RoomLayoutRecord> | undefined,
});

/** What its editor opens with. */
export const homeDraftOf = <Told extends BuyerShowRecord>(told: Told, rdId?: string) => ({
  houseId: told.houseNo ?? '',
  initData: editedContent(told),
  rdId,
  roomInfo: told.roomLayoutNoInfo?.room ? told.roomLayoutNoInfo : undefined,
});
