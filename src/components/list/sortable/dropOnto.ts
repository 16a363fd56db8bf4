/**
 * Moves one row in `now`, the rows as they are stored at this moment. `order` holds the keys of all rows as the user has
 * arranged them. The row with the key `moved` goes behind the one that it follows there, or the nearest one before that
 * still exists.
 */
export function dropOnto<Row>(
  now: readonly Row[],
  order: readonly string[],
  moved: string,
  keyOf: (row: Row) => string,
) {
  const row = now.filter((one) => keyOf(one) === moved);
  const others = now.filter((one) => keyOf(one) !== moved);
  const keys = others.map(keyOf);
  const neighbour = order.slice(0, order.indexOf(moved)).findLast((key) => keys.includes(key)) ?? '';
  const at = keys.indexOf(neighbour) + 1;
  return [...others.slice(0, at), ...row, ...others.slice(at)];
}
