/** The text or number that is a whole answer; one without data comes as an empty list. */
export const textAnswer = (data: unknown): string =>
  typeof data === 'string' || typeof data === 'number' ? String(data) : '';
