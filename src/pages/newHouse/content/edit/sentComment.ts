import type { CommentChange } from '@/api/record/house/comment';
import { type CommentDraft, savedOf } from '@/components/record/comment/commentDraft';

/** Fields that aren't sent, since the backend fills them in. */
const filledByBackend = new Set([
  'createId',
  'createIdInfo',
  'createIdName',
  'createTime',
  'isDelete',
  'otherVo',
  'parentNo',
  'shield',
  'updateId',
  'updateTime',
  'validStatus',
]);

/** What is sent of a comment. */
export function sentComment(draft: CommentDraft): CommentChange {
  const [cityCode = '', areaCode] = draft.cityCode?.split('|') ?? [];
  return {
    ...Object.fromEntries(Object.entries(draft).filter(([field]) => !filledByBackend.has(field))),
    ...savedOf(draft),
    score: draft.score ?? 0,
    cityCode,
    areaCode: cityCode ? areaCode : '',
  };
}
