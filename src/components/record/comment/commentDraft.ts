import { anonymities, type CommentRecord, type ReplyRecord } from '@/api/record/house/comment';
import type { PictureEntry } from '@/components/form/upload/ListUploader';

/** A comment or a reply as a form edits it. */
export interface CommentDraft extends Partial<Omit<CommentRecord, 'anonymity' | 'photo' | 'budget'>> {
  anonymity?: boolean;
  photo?: readonly PictureEntry[];
  budget?: string;
}

export const photosOf = ({ photo }: Pick<ReplyRecord, 'photo'>) => photo?.split('|').filter(Boolean) ?? [];

/** The pictures of something written, as a form edits them. */
export const picturesOf = (written: Pick<ReplyRecord, 'photo'>): PictureEntry[] =>
  photosOf(written).map((uri) => ({ uri }));
export const joinedPictures = (pictures: readonly PictureEntry[] = []) => pictures.map(({ uri }) => uri).join('|');

const editedOf = (written: ReplyRecord) => ({
  anonymity: Number(written.anonymity) === anonymities.anonymous,
  photo: picturesOf(written),
});

export const replyDraftOf = (reply: ReplyRecord): CommentDraft => ({ ...reply, ...editedOf(reply) });

/** A comment as its form edits it, with the region as city "|" area. */
export const draftOf = (comment: CommentRecord): CommentDraft => ({
  ...comment,
  ...editedOf(comment),
  cityCode: [comment.cityCode, comment.areaCode].filter(Boolean).join('|'),
  budget: String(comment.budget ?? ''),
});

/** What every editor of comments sends in place of its switch and pictures. */
export const savedOf = ({ anonymity, photo }: CommentDraft) => ({
  anonymity: anonymity ? anonymities.anonymous : anonymities.named,
  photo: joinedPictures(photo),
});
