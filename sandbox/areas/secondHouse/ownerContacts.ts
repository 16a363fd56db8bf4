/*
 * Lets users read, add and change the contacts of a listing's owners. Reading the list, adding and
 * changing pass through ownListing, which turns away users of other companies; the full phone
 * number needs only a listing that listingOf finds. What is read goes through withoutNumbers
 * first, and lookUp alone serves the full number.
 */
import { type Operations, Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { addContact, contactsOf } from '../customer/contacts';
import { contactWith, whole } from '../customer/customerEdits';
import { lookUp, withoutNumbers } from '../customer/customerOperations';
import { listingOf } from './secondHouseOperations';

function ownListing(secondHouseNo: string | undefined, user: Employee, firm: Firm) {
  const found = listingOf(secondHouseNo, user, firm);
  if (found.companyId !== user.companyId) throw new Refusal(40300, '其他公司的房源不能修改');
  return found;
}

/** The owners of flats for sale and to let. */
export const ownerContacts: Operations = {
  getSHContacts: ({ params, user, firm }) =>
    contactsOf(ownListing(params.secondHouseNo, user, firm), firm).map(withoutNumbers),

  sHContactDetail: ({ params, firm }) => withoutNumbers(contactWith(params.contactsId, firm)),

  /** Free for those who have spoken with the owner three times. */
  getSHFullPhone: ({ params, user, firm }) => {
    const listing = listingOf(params.secondHouseNo, user, firm);
    // The flag is true from the third successful call of the listing; with two it is false.
    return lookUp(listing, listing.callSuccessNum >= 3, params, user, firm);
  },

  addSHContact: ({ params: { type, ...about }, user, firm }) => {
    const listing = ownListing(about.number, user, firm);
    contactsOf(listing, firm);
    addContact(listing, about, firm);
    // Lists read this text, so it holds the name alone, without a phone. A text already there is
    // kept.
    listing.contactsJson ??= JSON.stringify([{ name: about.name }]);
  },

  updateSHContactInfo: ({ params: { type, ...about }, user, firm }) => {
    const contact = contactWith(about.contactsId, firm);
    // Ownership is checked by the number stored with the contact, not by one that was sent.
    ownListing(contact.number, user, firm);
    const phone = whole(about.phone, contact.phone);
    const standbyTelephone = whole(about.standbyTelephone, contact.standbyTelephone);
    // The later object wins: the phones worked out by whole replace the sent ones, and the contact
    // stays with its listing even if another number was sent.
    Object.assign(contact, about, { phone, standbyTelephone, number: contact.number });
  },
};
