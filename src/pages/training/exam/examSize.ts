/** Questions that an exam has at least. */
export const fewest = 5;

/** How many questions an exam has, as far as the bank still holds them. */
export function shownSize(size: number | undefined, inBank?: number): number | undefined {
  if (!size || inBank === undefined || size <= inBank) return size;
  return inBank < fewest ? undefined : inBank;
}
