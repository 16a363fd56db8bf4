/*
 * Makes up a customer's contacts the first time somebody asks and keeps them per firm, under the
 * customer's number. From then on contactsOf answers from that store, knownContact searches just
 * what it holds, and addContact appends to it. The random values for one customer come from a
 * single generator that is passed down, so adding or moving a draw changes those that follow.
 */
import type { CustomerContact } from '../../src/api/record/customer/contact';
import type { ContactBase } from '../../src/api/record/customer/customer';
import { records } from '../backend/records';
import type { Firm } from '../firm';
import { pick, randomBy } from '../pictures/randomBy';
import { timeText } from '../timeText';
import type { Customer } from './customers';
import { person, phoneNumber } from './people';

/** With whole numbers, which leave the backend only for who may see them. */
const contacts = records(() => new Map<string, CustomerContact[]>());

/** The people behind a customer, the main contact first. */
export function contactsOf(customer: Customer, firm: Firm): CustomerContact[] {
  const known = contacts(firm).get(customer.myCustomerNo);
  if (known) return known;
  const random = randomBy(`contacts ${customer.myCustomerNo}`);
  const main: ContactBase = JSON.parse(customer.contactsBase ?? '{}');
  // Squaring favours few: a draw of 0.5 gives 0.75 and so nobody else, 0.6 gives one more person,
  // 0.9 gives two, which is the most.
  const others = Array.from({ length: Math.floor(random() ** 2 * 3) }, () => person(random));
  const made = [main, ...others].map((one, i) => contact(customer, one, i, random));
  contacts(firm).set(customer.myCustomerNo, made);
  return made;
}

/** Any contact that somebody has seen. */
export const knownContact = (contactsId: string, firm: Firm) =>
  [...contacts(firm).values()].flat().find((one) => one.contactsId === contactsId);

/** Adds to the people behind a customer; a new customer has none before. */
export function addContact({ myCustomerNo }: Customer, about: Partial<CustomerContact>, firm: Firm) {
  // What is stored here is what contactsOf finds later, so it makes up nobody for a customer whose
  // first contact came this way.
  const { phone, standbyTelephone } = about;
  const now = timeText();
  const origin = {
    ...(phone && { phoneLocation: '江苏苏州', phoneEntryTime: now }),
    ...(standbyTelephone && { standbyTelephoneLocation: '江苏苏州', standbyTelephoneEntryTime: now }),
  };
  // The identifier, number and origin follow the spread, so values for them in `about` don't
  // count.
  const made = { ...about, contactsId: firm.newId('CT'), number: myCustomerNo, baseJson: JSON.stringify(origin) };
  // Stores a new array; a list that contactsOf returned earlier doesn't grow.
  contacts(firm).set(myCustomerNo, [...(contacts(firm).get(myCustomerNo) ?? []), made]);
}

/**
 * The place in the list ends the identifier: the second contact (i = 1) of "KY7" becomes "CT72".
 */
function contact({ myCustomerNo, createTime }: Customer, { name, sex }: ContactBase, i: number, random: () => number) {
  const spare = random() < 0.4 ? phoneNumber(random) : undefined;
  const isKnown = random() < 0.5;
  const made: CustomerContact = {
    contactsId: `${myCustomerNo.replace('KY', 'CT')}${i + 1}`,
    number: myCustomerNo,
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
  // About half the contacts stay without personal details. For the others the ranges keep each
  // birthday a real date with two-digit parts: years 1970 to 1999, months 01 to 09, days 10 to 18.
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
