import type { Amount } from '@/api/record/amount';
import { isSet } from '@/components/record/secondHouse/listingTexts';

export const yesOrNo = (flag?: Amount) => (isSet(flag) ? '是' : '否');

/** "210万元", or nothing: records keep 0 where there is no amount. */
export const withUnit = (amount: Amount | undefined, unit: string) =>
  Number(amount) ? `${Number(amount)}${unit}` : undefined;
