/** Appends the picked rows, without those that are there already. */
export function withPicked<Row extends object>(rows: readonly Row[], picked: readonly Row[], key: keyof Row): Row[] {
  const known = new Set(rows.map((row) => row[key]));
  return [...rows, ...picked.filter((row) => !known.has(row[key]))];
}
