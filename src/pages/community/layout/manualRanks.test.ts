/*
 * Checks which layouts get a new rank after a reordering, and which are left out because theirs
 * already fits.
 */
import { manualRanks } from './manualRanks';

const updateTime = '2026-12-01 10:00:00';
const layouts = (...ranks: (number | undefined)[]) =>
  ranks.map((rank, i) => ({ id: i + 1, roomLayoutNo: `HX${i + 1}`, updateTime, rank }));

// Each row holds the old ranks, the new order as ids, and the expected pairs of id and rank. In
// "of one rank", 1, 3, 3, 3, 4 first become 1, 3, 4, 5, 6.
test.each([
  [
    'the last to the top',
    [1, 2, 3],
    [3, 1, 2],
    [
      [3, 1],
      [1, 2],
      [2, 3],
    ],
  ],
  [
    'what lies around the move stays',
    [2, 5, 6, 9],
    [1, 3, 2, 4],
    [
      [3, 5],
      [2, 6],
    ],
  ],
  [
    'of one rank',
    [1, 3, 3, 3, 4],
    [1, 2, 4, 3, 5],
    [
      [4, 4],
      [3, 5],
      [5, 6],
    ],
  ],
  [
    'never ordered',
    [undefined, undefined],
    [2, 1],
    [
      [2, 1],
      [1, 2],
    ],
  ],
  [
    'partly ordered',
    [undefined, 1, 2],
    [1, 3, 2],
    [
      [1, 1],
      [2, 3],
    ],
  ],
])('%s', (_, ranks, order, stored) => {
  const before = layouts(...ranks);
  const after = order.flatMap((id) => before[id - 1] ?? []);
  expect(manualRanks(before, after)).toEqual(stored.map(([id, rank]) => ({ id, updateTime, rank })));
});
