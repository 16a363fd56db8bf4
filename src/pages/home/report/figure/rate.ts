/** `part` divided by `whole`, times `factor`; 0 if either is missing. */
const quotient = (part: number, whole: number, factor: number, decimals: number) =>
  part && whole ? Number(((part / whole) * factor).toFixed(decimals)) : 0;

export const percentOf = (part: number, whole: number, decimals = 1) => quotient(part, whole, 100, decimals);
export const timesOf = (part: number, whole: number) => quotient(part, whole, 1, 1);
