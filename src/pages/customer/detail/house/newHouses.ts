/** Of the dictionary of promotion states: the firm has a contract to sell the project. */
export const signedProjects = 'KV603955092076363776490';

export const translateKeys = ['sellStatus', 'areaCode', 'businessCode', 'decorateType'];

/** A price a square metre, short enough for a map: 12345 is 1.23万. */
export const inTenThousands = (price?: number | string) => `${price ? Math.round(Number(price) / 100) / 100 : '—'}万`;
