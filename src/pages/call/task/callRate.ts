import type { Amount } from '@/api/record/amount';

/** How many of the calls were answered, "33.33%"; nothing as long as none was. */
export function callRate(answered: Amount | undefined, made: Amount | undefined, digits: number): string | undefined {
  const [part, whole] = [Number(answered), Number(made)];
  return part > 0 && whole > 0 ? `${Number(((part / whole) * 100).toFixed(digits))}%` : undefined;
}
