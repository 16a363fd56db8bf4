/*
 * Pins down how a comment draft becomes the object sent to the backend, by comparing the result of
 * sentComment with a full expected object for each draft.
 */
import type { CommentDraft } from '@/components/record/comment/commentDraft';
import { sentComment } from './sentComment';

/**
 * What an empty draft yields; the cases override only what their draft changes.
 */
const fresh = { anonymity: 1, photo: '', score: 0, cityCode: '', areaCode: '' };

// In the last case the area comes from the second half of cityCode, 320571, and replaces the
// draft's own 320505.
test.each<[string, CommentDraft, object]>([
  ['a comment with its text alone', { identity: '1', content: '好' }, { ...fresh, identity: '1', content: '好' }],
  ['a city without an area', { cityCode: '320500' }, { ...fresh, cityCode: '320500', areaCode: undefined }],
  [
    'a changed one, without what the backend keeps',
    {
      id: '7',
      commonNo: 'CM7',
      createId: 'EP1',
      parentNo: '0',
      shield: 2,
      otherVo: { replyCount: 3 },
      cityCode: '320500|320571',
      areaCode: '320505',
      anonymity: true,
      score: 4.5,
      photo: [{ uri: 'a.jpg' }, { uri: 'b.jpg' }],
    },
    {
      id: '7',
      commonNo: 'CM7',
      cityCode: '320500',
      areaCode: '320571',
      anonymity: 2,
      score: 4.5,
      photo: 'a.jpg|b.jpg',
    },
  ],
])('sends %s', (_, draft, sent) => expect(sentComment(draft)).toEqual(sent));
