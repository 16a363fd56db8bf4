export const translateKeys = ['sellStatus', 'areaCode', 'businessCode', 'decorateType'];

/** A price a square metre, short enough for a map: 12345 is 1.23万. */
export const inTenThousands = (price?: number | string) => `${price ? Math.round(Number(price) / 100) / 100 : '—'}万`;
