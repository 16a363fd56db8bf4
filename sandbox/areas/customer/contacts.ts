import type { CustomerContact } from '@/api/record/customer/contact';
import type { ContactBase } from '@/api/record/customer/customer';
import { records } from '../../backend/records';
import type { Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import type { Listing } from '../secondHouse/listings';
import type { Customer } from './customers';
import { person, phoneNumber } from './people';

/** Customers have contacts, and so have listings: the owners of the flats. */
export type ContactOwner = Customer | Listing;

const numberOf = (owner: ContactOwner) => ('secondHouseNo' in owner ? owner.secondHouseNo : owner.myCustomerNo);

/** The contacts with their unmasked phone numbers, which the backend tells only to those who may see them. */
const contacts = records(() => new Map<string, CustomerContact[]>());

/** The people behind a customer or a listing, the main contact first. */
export function contactsOf(owner: ContactOwner, firm: Firm): CustomerContact[] {
  const number = numberOf(owner);
  const known = contacts(firm).get(number);
  if (known) return known;
  const random = randomBy(`contacts ${number}`);
  const main = mainContact(owner, random);
  const isNew = new Date(owner.createTime ?? '').getTime() > firm.openedAt;
  const others = Array.from({ length: isNew ? 0 : Math.floor(random() ** 2 * 3) }, () => person(random));
  const made = main ? [main, ...others].map((one, i) => contact(owner, one, i, random)) : [];
  contacts(firm).set(number, made);
  return made;
}

/** A customer's record names its main contact; a listing's tells only whether its owner is known. */
function mainContact(owner: ContactOwner, random: () => number): ContactBase | undefined {
  if (!('secondHouseNo' in owner)) return JSON.parse(owner.contactsBase ?? '{}');
  return owner.contactsJson ? person(random) : undefined;
}

/** Finds only contacts that `contactsOf` or `addContact` has made already. */
export const knownContact = (contactsId: string, firm: Firm) =>
  [...contacts(firm).values()].flat().find((one) => one.contactsId === contactsId);

/** Adds a contact. Unless the owner is new, call `contactsOf` first, or the contacts of the start data never appear. */
export function addContact(owner: ContactOwner, about: Partial<CustomerContact>, firm: Firm) {
  const { phone, standbyTelephone } = about;
  const number = numberOf(owner);
  const now = timeText();
  const origin = {
    ...(phone && { phoneLocation: '江苏苏州', phoneEntryTime: now }),
    ...(standbyTelephone && { standbyTelephoneLocation: '江苏苏州', standbyTelephoneEntryTime: now }),
  };
  const made = { ...about, contactsId: firm.newId('CT'), number, baseJson: JSON.stringify(origin) };
  contacts(firm).set(number, [...(contacts(firm).get(number) ?? []), made]);
}

function contact(owner: ContactOwner, { name, sex }: ContactBase, i: number, random: () => number) {
  const number = numberOf(owner);
  const { createTime } = owner;
  const spare = random() < 0.4 ? phoneNumber(random) : undefined;
  const isKnown = random() < 0.5;
  const made: CustomerContact = {
    contactsId: `${number.replace('KY', 'CT').replace('SH', 'CO')}${i + 1}`,
    number,
    name,
    sex,
    phone: phoneNumber(random),
    standbyTelephone: spare,
    phoneFlag: random() < 0.25 ? 1 : 0,
    secondPhoneFlag: random() < 0.25 ? 1 : 0,
    baseJson: JSON.stringify({
      phoneLocation: random() < 0.9 ? pick(['江苏苏州', '江苏无锡', '上海', '浙江杭州'], random) : undefined,
      phoneEntryTime: createTime,
      ...(spare && { standbyTelephoneLocation: '江苏苏州', standbyTelephoneEntryTime: createTime }),
    }),
    wechatNumber: random() < 0.5 ? `wx_${Math.floor(random() * 1e8).toString(36)}` : undefined,
  };
  if (!isKnown) return made;
  return {
    ...made,
    company: pick([undefined, '苏州湖东精密机械科技有限公司', '园区第三实验小学', '姑苏区人民医院'], random),
    birthday: `19${70 + Math.floor(random() * 30)}-0${1 + Math.floor(random() * 9)}-1${Math.floor(random() * 9)}`,
    age: 25 + Math.floor(random() * 40),
    licensePlate: random() < 0.5 ? `苏E·${Math.floor(10_000 + random() * 89_999)}` : undefined,
    mailbox: random() < 0.5 ? 'home@example.com|work@example.com' : undefined,
    remarks: pick(
      [undefined, '晚上八点后方便接电话', '孩子明年上小学，只考虑学区房；周末可以看房，希望一次看完三套以内'],
      random,
    ),
  };
}
