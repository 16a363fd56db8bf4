/**
 * Moves one row in `now`, the rows as they are stored at this moment. It is the row at `place` in `dropped`, the order
 * that the user has made; it goes behind the row that it follows there, or the nearest one before that still exists.
 */
export function dropOnto<Row>(
  now: readonly Row[],
  dropped: readonly Row[],
  place: number,
  keyOf: (row: Row) => string,
) {
  const [moved, ...before] = dropped
    .slice(0, place + 1)
    .map(keyOf)
    .reverse();
  const row = now.filter((one) => keyOf(one) === moved);
  const others = now.filter((one) => keyOf(one) !== moved);
  const keys = others.map(keyOf);
  const neighbour = before.find((key) => keys.includes(key)) ?? '';
  const at = keys.indexOf(neighbour) + 1;
  return [...others.slice(0, at), ...row, ...others.slice(at)];
}
