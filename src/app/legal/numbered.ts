/** Items one below the other, counted on without a gap where one is left out. */
export const numbered = (...items: (string | false)[]): string =>
  items
    .filter(Boolean)
    .map((item, i) => `${i + 1}、${item}`)
    .join('\n');
