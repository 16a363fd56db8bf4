import type { Amount } from '@/api/record/amount';
import { amountIn, amountText } from '@/components/form/text/amounts';

/** How many of the units of a total make one of those for a square metre: sales are told in tens of thousands. */
const scales = { sale: 10_000, rent: 1 };

/**
 * What the price for a square metre (`average`) becomes when the one for the whole home (`total`) is typed, or the other
 * way round; nothing as long as what was typed is no amount, or the area isn't known.
 */
export function otherPrice(
  of: keyof typeof scales,
  typed: 'total' | 'average',
  price: Amount | undefined,
  houseArea: Amount | undefined,
): string | undefined {
  const [amount, area] = [amountIn(price), Number(houseArea)];
  if (!amount || !area) return;
  return amountText(typed === 'total' ? (amount * scales[of]) / area : (amount * area) / scales[of]);
}

/** A total and the average that goes with it, by the fields that keep them. */
type PricePair<Field> = readonly [total: Field, average: Field];

/** What follows, as the editors of a listing keep it, when one of these fields has changed. */
export function followingPrice<Field extends string>(
  of: keyof typeof scales,
  pairs: readonly PricePair<Field>[],
  changed: string,
  prices: { [Price in Field]?: string },
  houseArea: Amount | undefined,
): { [Price in Field]?: string } {
  const [total, average] = pairs.find((pair) => pair.some((field) => field === changed)) ?? [];
  if (!total || !average) return {};
  const [typed, field, follower] =
    changed === total ? (['total', total, average] as const) : (['average', average, total] as const);
  const price = otherPrice(of, typed, prices[field], houseArea);
  return (price === undefined ? {} : { [follower]: price }) as { [Price in Field]?: string };
}

/** Of a new listing, whose area can still change. */
export interface NewPrices {
  area?: string;
  totalPrice?: string;
  avgPrice?: string;
}

/**
 * What follows when one of them changes: the price that was typed last stays, and the other one is worked out. Where
 * that one was emptied, or neither was typed, the average counts before the total.
 */
export function newPrices(prices: NewPrices, typedLast?: 'totalPrice' | 'avgPrice'): NewPrices {
  const base = ([typedLast, 'avgPrice', 'totalPrice'] as const).find((price) => price && amountIn(prices[price]));
  const area = amountIn(prices.area);
  const other =
    base === 'totalPrice'
      ? otherPrice('sale', 'total', prices.totalPrice, area)
      : otherPrice('sale', 'average', prices.avgPrice, area);
  if (other === undefined) return {};
  return base === 'totalPrice' ? { avgPrice: other } : { totalPrice: other };
}
