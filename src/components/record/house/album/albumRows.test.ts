/*
 * Checks the running offsets over groups with odd numbers of media.
 */
import { albumRows } from './albumRows';

const group = (id: string, ...uids: string[]) => ({ id, imageInfo: uids.map((uid) => ({ uid, src: uid })) });

test('media stand two by two below the title of their group, and each row starts where the last one ends', () => {
  const rows = albumRows([group('living', 'a', 'b', 'c'), group('kitchen', 'd')], 119);
  // A row is 119 + 50 = 169 long, the last of a group 10 more: 40 + 169 = 209, 209 + 179 = 388.
  expect(rows.map(({ offset, media }) => [offset, media?.map(({ uid }) => uid).join()])).toEqual([
    [0, undefined],
    [40, 'a,b'],
    [209, 'c'],
    [388, undefined],
    [428, 'd'],
  ]);
});
