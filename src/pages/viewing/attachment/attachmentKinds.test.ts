/*
 * Checks how stored attachment JSON is grouped, filtered and ordered, using one fixture for both
 * readers and comparing only keys and uids.
 */
import { attachmentKindGroups, keptKinds, storedFiles } from './attachmentKinds';

const file = (uid: string) => ({ uid, src: uid });
/**
 * Holds the awkward cases: an empty list, a kind without `imageInfo`, an unknown id, and
 * `lookPhoto` stored last although it is shown first.
 */
const attachment = JSON.stringify([
  { id: 'idCard', imageInfo: [file('a')] },
  { id: 'lookVideo', imageInfo: [file('b'), file('c')] },
  { id: 'smsRecord', imageInfo: [] },
  { id: 'numberPlate' },
  { id: 'somethingNew', imageInfo: [file('d')] },
  { id: 'lookPhoto', imageInfo: [file('e')] },
]);

test.each([
  [0, ['lookPhoto e', 'lookVideo b,c', 'idCard a']],
  [1, []],
  [2, ['lookPhoto e', 'lookVideo b,c']],
  [4, ['idCard a']],
])('group %i shows its known kinds that have files, in their order', (group, kept) => {
  expect(keptKinds(attachment, group).map(({ key, files }) => `${key} ${files.map(({ uid }) => uid)}`)).toEqual(kept);
});

// `a` is stored first but comes last, because its group is 4 and the others are in group 2.
test('all files stand by group, and within a group as they are stored', () =>
  expect(storedFiles(attachment).map(({ uid }) => uid)).toEqual(['b', 'c', 'e', 'a']));

test('every kind stands in one group besides that of all', () => {
  const [all, ...groups] = attachmentKindGroups.map(({ categories }) => categories);
  expect(groups.flat()).toEqual(all);
});
