/*
 * Words a flag as 是 where `isSet` accepts it, otherwise 否.
 */
import type { Amount } from '@/api/record/amount';
import { isSet } from '@/components/record/secondHouse/listingTexts';

export const yesOrNo = (flag?: Amount) => (isSet(flag) ? '是' : '否');
