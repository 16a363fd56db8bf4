import type { Amount } from '@/api/record/amount';

/** What is left of a price, out of ten and to one decimal: 8.5 of 10 after a reduction by 15 %. */
export function tenthsOf(price?: Amount, before?: Amount): number | undefined {
  const [now, was] = [Number(price), Number(before)];
  return now && was ? Math.round((now * 100) / was) / 10 : undefined;
}

/** `tenthsOf` for a price that was reduced, and nothing for one that wasn't. */
export function discountOf(price?: Amount, before?: Amount): number | undefined {
  const tenths = tenthsOf(price, before);
  return tenths === 10 ? undefined : tenths;
}
