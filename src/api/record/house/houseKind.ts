const prefixes = { community: 'RD', newHouse: 'BNH', secondHouse: 'SH' };

export type HouseKind = keyof typeof prefixes;

/** The kind of house shows at the beginning of its number. */
export const houseKindOf = (houseNo = '') =>
  (Object.keys(prefixes) as HouseKind[]).find((kind) => houseNo.startsWith(prefixes[kind]));
