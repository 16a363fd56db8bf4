const prefixes = { community: 'RD', newHouse: 'BNH', secondHouse: 'SH' };

export type HouseKind = keyof typeof prefixes;

export const houseKindNames: Record<HouseKind, string> = { community: '小区', newHouse: '新房', secondHouse: '二手房' };

/** The kind of house shows at the beginning of its number. */
export const houseKindOf = (houseNo = '') =>
  (Object.keys(prefixes) as HouseKind[]).find((kind) => houseNo.startsWith(prefixes[kind]));
