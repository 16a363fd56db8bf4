import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import type { Names } from '@/api/record/names';
import type { BuyerShowRecord } from '@/api/record/newHouse/userContent';
import { editedContent } from './edit/sentContent';

/** Adds the home's layout to what a buyer or a visitor wrote, unless the layout was deleted. */
export const withLayout = <Told extends BuyerShowRecord>(told: Told, names: Names): Told => ({
  ...told,
  roomLayoutNoInfo: names[told.roomLayoutNo ?? ''] as Partial<RoomLayoutRecord> | undefined,
});

/** The values with which the editor of such a text opens. */
export const homeDraftOf = <Told extends BuyerShowRecord>(told: Told, rdId?: string) => ({
  houseId: told.houseNo ?? '',
  initData: editedContent(told),
  rdId,
  roomInfo: told.roomLayoutNoInfo?.room ? told.roomLayoutNoInfo : undefined,
});
