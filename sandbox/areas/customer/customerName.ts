/*
 * Builds the short entry that names a customer in responses, joining the stored record with the
 * dictionary names of its intention, level and status.
 */
import type { NameRecord } from '@/api/record/names';
import type { Firm } from '../../firm';
import { dictionaryName } from '../setting/dictionary';
import { customers } from './customers';

/** A customer's entry in the `Names` that go with every response. */
export function customerName(id: string, firm: Firm): NameRecord | undefined {
  // Ids with another prefix are turned away before the search through the whole list.
  const found = id.startsWith('KY') && customers(firm).find((one) => one.myCustomerNo === id);
  if (!found) return undefined;
  const nameOf = (entry = '') => dictionaryName(entry, firm)?.name;
  // The entry's `callNum` is filled from `callSuccessNum`, so it counts successful calls rather
  // than attempts.
  const { contactsBase, customerAvatar, attributeId, isRealNumber, levelId, entrustDate, followDate, callSuccessNum } =
    found;
  return {
    name: JSON.parse(contactsBase ?? '{}').name,
    contactsBase,
    customerAvatar,
    avatar: customerAvatar,
    photo: customerAvatar,
    attributeId,
    isRealNumber,
    levelId,
    entrustDate,
    followDate,
    callNum: callSuccessNum,
    intentionKvName: nameOf(found.intentionKv),
    levelIdName: nameOf(found.levelId),
    statusName: nameOf(found.statusId),
  };
}
