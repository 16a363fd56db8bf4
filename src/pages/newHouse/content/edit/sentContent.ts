import type { ReplyRecord } from '@/api/record/house/comment';
import type { BuyerShowRecord, DynamicRecord, WatchExperienceRecord } from '@/api/record/newHouse/userContent';
import type { PictureEntry } from '@/components/form/upload/ListUploader';
import { joinedPictures, picturesOf } from '@/components/record/comment/commentDraft';

/** Something written as a form edits it. */
export type Edited<Written extends ReplyRecord> = Omit<Written, 'photo'> & { photo: readonly PictureEntry[] };

export const editedContent = <Written extends ReplyRecord>(written: Written): Edited<Written> => ({
  ...written,
  photo: picturesOf(written),
});

/** What is sent of something about a new house: all that is stored of it, without what only answers carry. */
export function sentContent(
  values: Partial<Edited<DynamicRecord & BuyerShowRecord & WatchExperienceRecord>>,
  houseNo: string,
) {
  const { photo, roomLayoutNoInfo: layout, createIdInfo, otherVo, ...stored } = values;
  return { ...stored, ...(layout && { roomLayoutNo: layout.roomLayoutNo }), houseNo, photo: joinedPictures(photo) };
}
