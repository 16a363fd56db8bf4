import type { Amount } from '@/api/record/amount';
import type { NewHouseDetail, NewHouseHead } from '@/api/record/newHouse/newHouseDetail';
import { typedAmount } from '@/api/value/knownAmount';
import { lockedChange, lockedTo, startsLocked } from './priceLock';

/** What stands at the head of a project, as its editor holds it. */
export interface EditedHead {
  averagePrice: string;
  referencePrice: string;
  /** When one price is typed, the other one is worked out. */
  lock: boolean;
  typedPrice?: 'averagePrice' | 'referencePrice';
  customerTag: string;
  sellStatus: string;
  deliveryTime: string;
  promotionStatus: string;
}

export const editedHeadOf = (house: NewHouseDetail): EditedHead => ({
  averagePrice: typedAmount(house.averagePrice),
  referencePrice: typedAmount(house.referencePrice),
  lock: startsLocked(house),
  customerTag: house.customerTag ?? '',
  sellStatus: house.sellStatus ?? '',
  deliveryTime: house.deliveryTime?.split(' ')[0] ?? '',
  promotionStatus: house.ownPromotionStatus ?? '',
});

/** What a change of one value does to the prices; the one that was typed last stays. */
export function followedPrices(changed: keyof EditedHead, head: Partial<EditedHead>, houseAreaMin?: Amount) {
  const isPrice = changed === 'averagePrice' || changed === 'referencePrice';
  if (!head.lock || !(isPrice || changed === 'lock')) return;
  const typedPrice = isPrice ? changed : lockedTo(head);
  return typedPrice && { typedPrice, ...lockedChange(typedPrice, head, houseAreaMin) };
}

/** What is sent. The other price is worked out again, since the area may have changed meanwhile. */
export function sentHead(edited: EditedHead, houseAreaMin?: Amount): Omit<NewHouseHead, 'newHouseNo'> {
  const { lock, typedPrice, customerTag, ...head } = edited;
  // Only tags that users choose begin with KV; the system's own aren't sent.
  const tags = customerTag.split('|').filter((id) => id.startsWith('KV'));
  const prices = lock && typedPrice ? lockedChange(typedPrice, head, houseAreaMin) : {};
  return { ...head, ...prices, customerTag: tags.join('|') };
}
