import type { Amount } from '@/api/record/amount';
import { amountIn, amountText } from '@/components/form/text/amounts';

/** Yuan in one unit of the total price: sales are given in units of ten thousand yuan, rents in yuan. */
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

/** When one price of a pair has changed, the other one, under the field that keeps it. */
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

/** Area and prices while a new listing is entered. */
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
  if (changed !== 'area' && !prices[changed]) return { typedPrice: prices[other] ? other : null };
  const typedPrice = changed === 'area' ? prices.typedPrice : changed;
  if (!typedPrice) return {};
  return {
    typedPrice,
    ...followingPrice('sale', [['totalPrice', 'avgPrice']], typedPrice, prices, amountIn(prices.area)),
  };
}
