import type { CustomerContact, PhoneOrigin } from '@/api/record/customer/contact';
import { readJson } from '@/api/value/readJson';

export interface ContactPhone {
  type: 1 | 2;
  /** Masked. */
  stored: string;
  location?: string;
  /** Day and time. */
  entryTime?: string;
  /** It can be verified, and no longer be looked up. */
  isFlagged: boolean;
}

/** The numbers of a contact, the main one first. */
export function contactPhones(contact: CustomerContact): ContactPhone[] {
  const origin = readJson<PhoneOrigin>(contact.baseJson);
  const { phone, standbyTelephone } = contact;
  const phones: ContactPhone[] = [];
  if (phone)
    phones.push({
      type: 1,
      stored: phone,
      location: origin.phoneLocation,
      entryTime: origin.phoneEntryTime,
      isFlagged: Number(contact.phoneFlag) === 1,
    });
  if (standbyTelephone)
    phones.push({
      type: 2,
      stored: standbyTelephone,
      location: origin.standbyTelephoneLocation,
      entryTime: origin.standbyTelephoneEntryTime,
      isFlagged: Number(contact.secondPhoneFlag) === 1,
    });
  return phones;
}
