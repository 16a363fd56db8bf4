/*
 * Decides which customers an employee can see, lists them, and gives out their contacts with
 * masked or full phone numbers. `seenBy` sets the bounds, `customerOf` finds one customer within
 * them, and `contactOf` and `phoneOf` go on to the number, each refusing what it can't find. A
 * full number must first pass the role's daily limit, then the company check and the fee, and it
 * leaves notes behind. Calls and verifications can also concern a listing, which is why several
 * helpers take a `ContactOwner`.
 */
import { platformCompanyId, soloCompanyId } from '@/api/appConfig';
import type { CustomerContact, PhoneLookup, PhoneType } from '@/api/record/customer/contact';
import { type Operations, Refusal } from '../../backend/operation';
import { type Filters, indexPage } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { note } from '../follow/followUps';
import { followModeCodes, followTypeCodes } from '../follow/kinds';
import { noteCheck } from '../follow/numberChecks';
import { subtree } from '../organization/employeeOperations';
import { charge } from '../resource/coins';
import { soloLookUpFee } from '../resource/soloPrices';
import { listingOf } from '../secondHouse/secondHouseOperations';
import { type ContactOwner, contactsOf } from './contacts';
import { listedFor, lookUpWithin } from './customerRights';
import { type Customer, customers } from './customers';
import { masked } from './people';

/**
 * What employees of companies pay; single agents pay a price that depends on the customer's city.
 */
const lookUpFee = 2;

/** What an employee sees: the company's customers or a single agent's own, and those that the platform shares. */
export const seenBy = ({ companyId, employeeId }: Employee, firm: Firm) =>
  customers(firm).filter((one) => {
    // Tested first, so that single agents see the shared customers too.
    if (one.companyId === platformCompanyId) return true;
    // Single agents all carry the same `companyId`, so comparing companies would show them each
    // other's customers; the main employee tells them apart.
    return companyId === soloCompanyId ? one.topEmployeeId === employeeId : one.companyId === companyId;
  });

/**
 * Tells `indexPage` by which fields a list may be narrowed. `between` names fields with a single
 * value, while `overlap` pairs the two fields in which a record keeps a range of its own.
 * Searching `words` finds a customer by contact or wanted house.
 */
const filters: Filters<Customer> = {
  oneOf: [
    'myCustomerNo',
    'cityCode',
    'areaCode',
    'businessCode',
    'exclusiveEmployee',
    'attributeId',
    'statusId',
    'levelId',
    'propertyType',
    'intentionKv',
    'isRealNumber',
    'toPublicType',
    'keyType',
    'sourceKv',
    'promotionSource',
    'bloodType',
    'constellation',
    'roomNum',
    'looks',
    'lockingId',
    'callsThreeMin',
    'callsThreeHour',
    'callsSixHour',
    'callsOneDay',
    'callsTwoDay',
  ],
  between: [
    'entrustDate',
    'createTime',
    'followDate',
    'finalTraceTime',
    'comEstablishTime',
    'comCapital',
    'callNum',
    'callSuccessNum',
    'callSuccessRate',
    'totalCallTime',
    'perfectPoint',
    'maintainProgress',
  ],
  overlap: [
    ['sizeMin', 'sizeMax'],
    ['budgetMin', 'budgetMax'],
  ],
  text: { fuzzySearch: ['words', 'myCustomerNo'] },
};

export const customerOperations: Operations = {
  customerList: ({ params, user, firm }) => {
    const { agents, departments, bsk } = params;
    // Named agents take precedence over departments. With neither, nothing is narrowed; with
    // either, customers without a main employee drop out.
    const colleagues = agents?.split(',') ?? (departments && staffOf(departments, firm));
    // A first value of 1 keeps the user's own company, another value keeps the customers of
    // others, and an empty or missing list keeps both.
    const isOwn = bsk?.length ? Number(bsk[0]) === 1 : undefined;
    // Called once, ahead of the filter: it refuses users whose role is closed to the list, and it
    // works out the allowed staff and places a single time instead of for each customer.
    const isListed = listedFor(user, firm);
    const rows = seenBy(user, firm).filter(
      (one) =>
        isListed(one) &&
        (!colleagues || colleagues.includes(one.topEmployeeId ?? '')) &&
        (isOwn === undefined || isOwn === (one.companyId === user.companyId)),
    );
    return indexPage(rows, params, filters);
  },

  customerContactList: ({ params, user, firm }) =>
    contactsOf(customerOf(params.myCustomerNo, user, firm), firm).map(withoutNumbers),

  /** Free for those who have spoken with the customer three times or long enough. */
  getFullPhone: ({ params, user, firm }) => {
    const owner = customerOf(params.myCustomerNo, user, firm);
    // The time is in seconds: two successful calls of 160 seconds together make the look-up free,
    // two of 150 don't.
    const isFree = owner.callSuccessNum >= 3 || owner.totalCallTime > 150;
    // The look-up is passed as a function so that the daily limit is checked before anything is
    // charged or noted.
    return lookUpWithin(user, firm, () => lookUp(owner, isFree, params, user, firm));
  },

  verifyPhone: ({ params, user, firm }) => {
    const owner = ownerOf(params.myCustomerNo, user, firm);
    // A contact that lacks the requested number is refused here with 40040; 40041 is left for a
    // number that differs.
    const phone = phoneOf(contactOf(owner, params.contactNo, firm), params.phoneType);
    if (phone !== params.phone) throw new Refusal(40041, '号码不一致，验证失败');
  },
};

/** Returns an unmasked phone number, for a fee unless `isFree`. The look-up is noted where everybody can see it. */
export function lookUp(owner: ContactOwner, isFree: boolean, asked: PhoneLookup, user: Employee, firm: Firm): string {
  const contact = contactOf(owner, asked.contactNo, firm);
  const phone = phoneOf(contact, asked.phoneType);
  // Seeing a customer isn't enough: shared platform customers are visible to other companies, but
  // their numbers are not given out.
  if (owner.companyId !== user.companyId) throw new Refusal(40300, '您没有查看该号码的权限');
  const what = { prefix: 'POTF', remark: '查看完整号码' } as const;
  const fee = user.companyId === soloCompanyId ? soloLookUpFee(owner.cityCode, firm) : lookUpFee;
  // Comes after the refusals above, so that a number which isn't given out costs nothing. A fee of
  // zero skips the charge.
  if (!isFree && fee) charge(fee, Number(asked.personalPay) === 1, user, firm, what);
  const { number, name = '' } = contact;
  noteCheck(number, name, phone, user, firm);
  const followUpInfo = `查看了联系人${name}的完整号码`;
  const codes = { followUpType: followTypeCodes.numberSeen, followUpMode: followModeCodes.seen };
  note(firm, followed(owner), user, { ...codes, followUpInfo });
  return phone;
}

/**
 * Each named department brings in those below it. Going through the employees, not the
 * departments, lists nobody twice when the departments overlap.
 */
function staffOf(departments: string, firm: Firm): string[] {
  const wanted = departments.split(',').flatMap((one) => subtree(firm, one));
  return firm.employees.flatMap((one) => (wanted.includes(one.departmentId) ? [one.employeeId] : []));
}

/**
 * Masks a copy, since the stored contact must keep its digits for calls and look-ups.
 */
export const withoutNumbers = (contact: CustomerContact): CustomerContact => ({
  ...contact,
  phone: contact.phone && masked(contact.phone),
  standbyTelephone: contact.standbyTelephone && masked(contact.standbyTelephone),
});

/** The platform's staff may open customers of every company, since the leads of all companies lead to them. */
export function customerOf(myCustomerNo: string | undefined, user: Employee, firm: Firm): Customer {
  const known = user.companyId === platformCompanyId ? customers(firm) : seenBy(user, firm);
  const found = known.find((one) => one.myCustomerNo === myCustomerNo);
  // A customer that exists but can't be seen gets the same answer as one that doesn't exist.
  if (!found) throw new Refusal(40040, '客户不存在');
  return found;
}

/** Finds a customer or a listing by its number: calls and verifications send either. */
export const ownerOf = (number: string, user: Employee, firm: Firm): ContactOwner =>
  number.startsWith('SH') ? listingOf(number, user, firm) : customerOf(number, user, firm);

/** The customer or listing in whose timeline something is noted. */
export const followed = (owner: ContactOwner) =>
  'secondHouseNo' in owner ? { secondHouseNo: owner.secondHouseNo } : { myCustomerNo: owner.myCustomerNo };

/**
 * Searches this owner's contacts alone, so the id of somebody else's contact is refused.
 */
export function contactOf(owner: ContactOwner, contactNo: string, firm: Firm): CustomerContact {
  const found = contactsOf(owner, firm).find((one) => one.contactsId === contactNo);
  if (!found) throw new Refusal(40040, '联系人不存在');
  return found;
}

export function phoneOf({ phone, standbyTelephone }: CustomerContact, type: PhoneType): string {
  // Type 2 asks for the second number, any other value for the main one. Neither stands in for the
  // other when it is missing.
  const found = Number(type) === 2 ? standbyTelephone : phone;
  if (!found) throw new Refusal(40040, '联系人没有此号码');
  return found;
}
