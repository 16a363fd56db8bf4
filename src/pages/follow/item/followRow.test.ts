/*
 * Checks how raw follow-ups become rows and which steps each kind offers. Two helpers build the
 * input: `record` fills in the required fields, and `row` runs the conversion with a small table
 * of names. Rows are made one after another, because each is compared with the one before it.
 */
import type { FollowUpRecord } from '@/api/record/follow/followUp';
import { followFacts } from './followFacts';
import { type FollowRow, toFollowRow } from './followRow';

const record = (fields: Partial<FollowUpRecord> = {}): FollowUpRecord => ({ id: '1', followUpNo: 'FU1', ...fields });
/**
 * `toFollowRow` adds its values to the record it is given and returns nothing, so the same object
 * is handed back under its wider type. `before` must have been converted already, as its `day` is
 * read.
 */
const row = (fields: Partial<FollowUpRecord>, before?: FollowUpRecord) => {
  const made = record(fields);
  toFollowRow(made, { BNH1: { name: '湖滨花园' }, EP2: { name: '田甜' } }, before);
  return made as FollowRow;
};

test('a day is told once, and unknown houses and tags are named so', () => {
  // The modes are a string and then a number that has no tag. Only the second row shares its day
  // with the row above, so only its day is hidden.
  const first = row({ createTime: '2026-03-02 09:05:00', followUpMode: '8' });
  const second = row({ createTime: '2026-03-02 08:00:00', followUpMode: 99 }, first);
  const third = row({ createTime: '2026-03-01 23:59:59', houseJson: '[{"houseId":"BNH1"},{"houseId":"SH7"}]' }, second);
  expect([first, second, third].map(({ hiddenDay, time }) => [hiddenDay, time])).toEqual([
    [false, '09:05:00'],
    [true, '08:00:00'],
    [false, '23:59:59'],
  ]);
  expect([first.tagInfo?.name, second.tagInfo]).toEqual(['申请', undefined]);
  expect(third.houseInfo.map(({ houseName }) => houseName)).toEqual(['湖滨花园', '未知']);
});

test('replies keep their order; broken texts and missing lists are empty', () => {
  // The lone "{" is not valid JSON and has to end up as an empty list instead of throwing.
  const replies = [record({ followUpEmployee: 'EP2' }), record({ followUpNo: 'FU3', houseJson: '{' })];
  expect(row({ subList: replies, visitorInfo: '{', houseJson: null })).toMatchObject({
    houseInfo: [],
    visitors: {},
    replies: [{ empInfo: { name: '田甜' } }, { followUpNo: 'FU3', houseInfo: [] }],
  });
  expect(row({ subList: null }).replies).toEqual([]);
});

// Each case gives a name, the fields, the expected steps in their order, and whether the text is
// shown. The file with a note has no `imgUrl`, so it loses the download but keeps its text.
test.each<[string, Partial<FollowUpRecord>, string[], boolean]>([
  ['a text', { followUpType: 1 }, ['reply', 'edit'], true],
  ['a recorded call that was written down', { radioJson: '1' }, ['translate', 'reply', 'edit'], true],
  ['a file', { followUpType: 5, imgUrl: 'a.pdf' }, ['download', 'reply'], false],
  ['a file with a note that got lost', { followUpType: 5, followUpInfo: '户型图' }, ['reply'], true],
  ['a deletion', { followUpMode: '19' }, [], false],
  ['a viewing', { followUpMode: 13 }, ['reply', 'edit'], false],
])('%s offers what fits it', (_, fields, actions, hasText) => {
  expect(followFacts(record(fields))).toMatchObject({ actions, hasText });
});
