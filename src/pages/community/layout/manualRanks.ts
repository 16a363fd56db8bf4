import type { RoomLayoutRank, RoomLayoutRecord } from '@/api/record/community/roomLayout';

/**
 * The ranks to store after layouts were put in another order: those that have moved take the rank of their new place.
 * Places that share a rank, or have none, get rising ones first: layouts of equal rank could never change places.
 */
export function manualRanks(before: readonly RoomLayoutRecord[], after: readonly RoomLayoutRecord[]): RoomLayoutRank[] {
  let last = Number.NEGATIVE_INFINITY;
  const ranks = before.map(({ rank }) => {
    last = Math.max(rank ?? 1, last + 1);
    return last;
  });
  return after.flatMap(({ id, updateTime, rank }, place) =>
    rank === ranks[place] ? [] : { id, updateTime, rank: ranks[place] },
  );
}
