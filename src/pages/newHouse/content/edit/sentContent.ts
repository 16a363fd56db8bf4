import type { ReplyRecord } from '@/api/record/house/comment';
import type { BuyerShowRecord, DynamicRecord, WatchExperienceRecord } from '@/api/record/newHouse/userContent';
import type { PictureEntry } from '@/components/form/upload/ListUploader';
import { joinedPictures } from '@/components/record/comment/commentDraft';

/** Something written as a form edits it. */
export type Edited<Written extends ReplyRecord> = Omit<Written, 'photo'> & { photo?: readonly PictureEntry[] };

/** What is sent of something about a new house: all that is stored of it, without what only answers carry. */
export function sentContent(
  values: Partial<Edited<DynamicRecord & BuyerShowRecord & WatchExperienceRecord>>,
  houseNo: string,
) {
  const { photo, roomLayoutNoInfo, createIdInfo, otherVo, ...stored } = values;
  return { ...stored, houseNo, photo: joinedPictures(photo) };
}
