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
  /** The price that was typed last: it stays, and the other one is worked out. */
  typedPrice?: 'totalPrice' | 'avgPrice' | null;
}

/** What follows when the area or a price has changed. A price that was emptied stays so until the area changes. */
export function newPrices(changed: 'area' | 'totalPrice' | 'avgPrice', prices: NewPrices): NewPrices {
  const other = changed === 'totalPrice' ? 'avgPrice' : 'totalPrice';
  if (changed !== 'area' && !prices[changed]) return { typedPrice: other };
  const typedPrice = changed === 'area' ? prices.typedPrice : changed;
  if (!typedPrice) return {};
  return {
    typedPrice,
    ...followingPrice('sale', [['totalPrice', 'avgPrice']], typedPrice, prices, amountIn(prices.area)),
  };
}
