import type { Amount } from '@/api/record/amount';
import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import { amountIn, amountText } from '@/components/form/text/amounts';

/** Yuan for a square metre, and units of ten thousand yuan for the smallest home. */
interface Prices {
  averagePrice?: Amount;
  referencePrice?: Amount;
}

const tenThousand = 10_000;

const total = (averagePrice: Amount | undefined, area: number) =>
  amountText(((amountIn(averagePrice) ?? 0) * area) / tenThousand);
const average = (referencePrice: Amount | undefined, area: number) =>
  amountText(((amountIn(referencePrice) ?? 0) * tenThousand) / area);

/** Whether both prices of a project follow from one another, so that its editor starts with them locked. */
export function startsLocked({ averagePrice, referencePrice, houseAreaMin }: NewHouseDetail): boolean {
  const area = Number(houseAreaMin);
  const known = Number(averagePrice) && Number(referencePrice) && area;
  return !known || Number(total(Number(averagePrice), area)) === Number(referencePrice);
}

/**
 * What the other price becomes when one is changed while they are locked; empty when it can't be worked out. Without
 * an area they have nothing to do with one another.
 */
export function lockedChange(
  changed: keyof Prices,
  prices: Prices,
  houseAreaMin?: Amount,
): { [Price in keyof Prices]: string } {
  const area = Number(houseAreaMin);
  if (!area) return {};
  return changed === 'averagePrice'
    ? { referencePrice: total(prices.averagePrice, area) }
    : { averagePrice: average(prices.referencePrice, area) };
}

/** Which price holds when they are locked: the total one only where there is no average price. */
export function lockedTo(prices: Prices): keyof Prices | undefined {
  if (amountIn(prices.averagePrice)) return 'averagePrice';
  return amountIn(prices.referencePrice) ? 'referencePrice' : undefined;
}
