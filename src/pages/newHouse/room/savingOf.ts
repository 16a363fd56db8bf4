import type { SpecialRecord } from '@/api/record/newHouse/roomRecord';
import { amountIn, amountText } from '@/components/form/text/amounts';

/** What a special offer saves; empty unless it costs less than before. */
export function savingOf(offer: Pick<SpecialRecord, 'originalPrice' | 'currentPrice'>): string {
  const [before, now] = [amountIn(offer.originalPrice), amountIn(offer.currentPrice)];
  return before && now && before > now ? amountText(before - now) : '';
}
