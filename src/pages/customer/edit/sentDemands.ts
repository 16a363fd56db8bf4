import type { Pair } from '@/components/form/text/textChecks';

/** A range as the two fields that the backend keeps of it. */
export function limits<Key extends string>(key: Key, range?: Pair | '') {
  const [low, high] = range || ['', ''];
  return { [`${key}Min`]: low, [`${key}Max`]: high } as Record<`${Key}Min` | `${Key}Max`, string>;
}

export function counts(room = '') {
  const [roomNum, hallNum, toiletNum] = room.split('|').map(Number);
  return { roomNum, hallNum, toiletNum };
}
