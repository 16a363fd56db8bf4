import { anonymities, type CommentRecord } from '@/api/record/house/comment';
import type { PictureEntry } from '@/components/form/upload/ListUploader';

/** A comment or a reply as a form edits it. */
export interface CommentDraft extends Partial<Omit<CommentRecord, 'anonymity' | 'photo' | 'budget'>> {
  anonymity?: boolean;
  photo?: readonly PictureEntry[];
  budget?: string;
}

export const photosOf = ({ photo }: Pick<CommentRecord, 'photo'>) => photo?.split('|').filter(Boolean) ?? [];

/** Its region reads city "|" area. */
export const draftOf = (comment: CommentRecord): CommentDraft => ({
  ...comment,
  cityCode: [comment.cityCode, comment.areaCode].filter(Boolean).join('|'),
  anonymity: comment.anonymity === anonymities.anonymous,
  photo: photosOf(comment).map((uri) => ({ uri })),
  budget: String(comment.budget ?? ''),
});

/** What every editor of comments sends in the place of its switch and pictures. */
export const savedOf = ({ anonymity, photo = [] }: CommentDraft) => ({
  anonymity: anonymity ? anonymities.anonymous : anonymities.named,
  photo: photo.map(({ uri }) => uri).join('|'),
});
