import type { Amount } from '@/api/record/amount';
import type { NewHouseDetail, NewHouseHead } from '@/api/record/newHouse/newHouseDetail';
import { typedAmount } from '@/api/value/knownAmount';
import { changesIn, readFirst } from '@/store/readFirst';
import { locked, lockedChange, startsLocked } from './priceLock';

/** What stands at the head of a project, as its editor holds it. */
export interface EditedHead {
  averagePrice: string;
  referencePrice: string;
  /** Both prices follow from one another. */
  lock: boolean;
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

/** What a change of one value does to the prices. */
export function followedPrices(changed: keyof EditedHead, head: Partial<EditedHead>, houseAreaMin?: Amount) {
  if (!head.lock) return;
  if (changed === 'lock') return locked(head, houseAreaMin) as Partial<EditedHead>;
  if (changed !== 'averagePrice' && changed !== 'referencePrice') return;
  return lockedChange(changed, head, houseAreaMin) as Partial<EditedHead>;
}

/** The head as it is stored now, with nothing laid over it but what this edit has changed. */
export function changedHead(
  house: NewHouseDetail,
  opened: EditedHead,
  edited: Partial<EditedHead>,
): Omit<NewHouseHead, 'newHouseNo'> {
  const { lock, customerTag, ...head } = { ...editedHeadOf(house), ...changesIn(edited, opened) };
  // Tags that the system has given aren't the editor's.
  const tags = customerTag.split('|').filter((id) => id.startsWith('KV'));
  return { ...head, customerTag: tags.join('|') };
}

export const withNewestHead = (newHouseNo: string, opened: EditedHead, edited: Partial<EditedHead>) =>
  readFirst('newHouseDetail', { newHouseNo }, (house) => changedHead(house, opened, edited));
