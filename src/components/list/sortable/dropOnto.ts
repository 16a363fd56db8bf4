/**
 * The rows as they are by `now`, in which the one at `place` of a dropped order follows the same row as there, or the
 * nearest before it that is left.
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
