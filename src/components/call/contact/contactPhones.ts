import { type CustomerContact, type PhoneOrigin, phoneTypes, toVerify } from '@/api/record/customer/contact';
import { readJson } from '@/api/value/readJson';

export interface ContactPhone {
  type: 1 | 2;
  /** Masked. */
  stored: string;
  location?: string;
  /** Day and time. */
  entryTime?: string;
  /** The number can be verified, and no longer be looked up. */
  isFlagged: boolean;
}

/** The numbers of a contact, the main one first. */
export function contactPhones(contact: CustomerContact): ContactPhone[] {
  const origin = readJson<PhoneOrigin>(contact.baseJson);
  const { phone, standbyTelephone } = contact;
  const phones: ContactPhone[] = [];
  if (phone)
    phones.push({
      type: phoneTypes.main,
      stored: phone,
      location: origin.phoneLocation,
      entryTime: origin.phoneEntryTime,
      isFlagged: Number(contact.phoneFlag) === toVerify,
    });
  if (standbyTelephone)
    phones.push({
      type: phoneTypes.spare,
      stored: standbyTelephone,
      location: origin.standbyTelephoneLocation,
      entryTime: origin.standbyTelephoneEntryTime,
      isFlagged: Number(contact.secondPhoneFlag) === toVerify,
    });
  return phones;
}
