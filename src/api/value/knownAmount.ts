import type { Amount } from '../record/amount';

/**
 * An amount as people write it: "98.50" reads 98.5, and the 28.299999999999997 of a sum 28.3. Nothing where it is
 * missing or 0, which the backend also writes as "0" and "0.00".
 */
export const knownAmount = (amount?: Amount | null): number | undefined =>
  Number(Number(amount ?? 0).toPrecision(14)) || undefined;

/** The same with its unit: "98.5㎡". */
export function measured(amount: Amount | null | undefined, unit = ''): string | undefined {
  const known = knownAmount(amount);
  return known === undefined ? undefined : `${known}${unit}`;
}

/** The same as forms take it: empty where it isn't known. */
export const typedAmount = (amount?: Amount | null): string => String(knownAmount(amount) ?? '');
