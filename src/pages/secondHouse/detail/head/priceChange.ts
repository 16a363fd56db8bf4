import type { SecondHouseLog } from '@/api/record/secondHouse/secondHouseLog';

/** By how much a price has last changed; 0 where that isn't known. */
export function priceChange({ beforeValue, afterValue }: Partial<SecondHouseLog> = {}): number {
  if (!beforeValue || !afterValue) return 0;
  return Math.round((Number(afterValue) - Number(beforeValue)) * 100) / 100 || 0;
}
