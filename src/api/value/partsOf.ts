/** The parts of a text that is joined by "|"; an empty one has none. The backend may send a single code as a number. */
export const partsOf = (text: string | number | undefined): string[] => (text ? String(text).split('|') : []);
