/** Data that is just a text or a number, as text; empty for the empty list that `request` makes of missing data. */
export const textAnswer = (data: unknown): string =>
  typeof data === 'string' || typeof data === 'number' ? String(data) : '';
