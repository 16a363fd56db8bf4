/** Numbers the items, one to a line. Those left out (false) leave no gap in the numbers. */
export const numbered = (...items: (string | false)[]): string =>
  items
    .filter(Boolean)
    .map((item, i) => `${i + 1}、${item}`)
    .join('\n');
