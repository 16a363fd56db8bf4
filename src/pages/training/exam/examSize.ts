/** The smallest number of questions in an exam. */
export const fewest = 5;

/** The number of questions in an exam, lowered if fewer are left to draw from. */
export function shownSize(size: number | undefined, inBank?: number): number | undefined {
  if (!size || inBank === undefined || size <= inBank) return size;
  return inBank < fewest ? undefined : inBank;
}
