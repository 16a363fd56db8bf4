/*
 * Keeps a log for each customer or listing of who looked up its phone number or its room. A log is
 * created on first use: `checksOf` makes up a past for it, stores it in the firm's map and hands
 * out that same array from then on. New look-ups are put at the front of the array, and the
 * operations read it page by page.
 */
import type { CustomerContact } from '@/api/record/customer/contact';
import type { FullPhoneLog, PhoneLogQuery } from '@/api/record/customer/phoneLog';
import type { Call, Operations } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { contactsOf } from '../customer/contacts';
import { customers } from '../customer/customers';
import { masked, person, phoneNumber } from '../customer/people';
import { traceOf } from '../organization/traceOf';
import { listings } from '../secondHouse/listings';

type Kind = 'phone' | 'room';
interface NumberCheck extends FullPhoneLog {
  updateTime: string;
}

const cityName = '苏州市';
/**
 * Keyed by kind and owner number together, so phone and room look-ups of one listing stay apart.
 */
const checks = records(() => new Map<string, NumberCheck[]>());

/** Who has looked up a number of this customer or listing, the newest first. */
function checksOf(ownerNo: string, kind: Kind, firm: Firm): NumberCheck[] {
  // The key also names the random generator, so each log has its own sequence of draws.
  const key = `${kind} ${ownerNo}`;
  const known = checks(firm).get(key);
  // This is the stored array and not a copy; the `note` functions rely on that when they add to
  // it.
  if (known) return known;
  const random = randomBy(key);
  const owner =
    customers(firm).find((one) => one.myCustomerNo === ownerNo) ??
    listings(firm).find((one) => one.secondHouseNo === ownerNo);
  // Made-up look-ups older than the customer or listing are dropped below, so a log can be shorter
  // than `count`.
  const since = new Date(owner?.createTime ?? '').getTime();
  const staff = firm.firstEmployees.filter((one) => one.companyId === owner?.companyId);
  const contacts = owner ? contactsOf(owner, firm) : [];
  // Squaring favours short logs: a draw of 0.5 gives 6, and the most is 24.
  const count = Math.floor(random() ** 2 * 25);
  const made = Array.from({ length: count }, (_, i) => {
    const user = pick(staff, random);
    // Each entry has its own three-day slot, so the list comes out newest first without sorting.
    // With `i` at 2 and a draw of 0.5, the look-up lies 7.5 days before `openedAt`.
    const at = firm.openedAt - (i + random()) * 3 * day;
    const contact: Partial<CustomerContact> = pick(contacts, random) ?? person(random);
    const { name = '—', phone = phoneNumber(random) } = contact;
    return at >= since ? [check({ employeeId: user?.employeeId ?? '' }, name, phone, firm, at)] : [];
  }).flat();
  checks(firm).set(key, made);
  return made;
}

/**
 * Callers pass the full number, and only its masked form is stored. `addressName` stands after the
 * spread, so it replaces one that `traceOf` may give.
 */
function check(user: Pick<Employee, 'employeeId'>, contactName: string, phone: string, firm: Firm, at?: number) {
  const time = timeText(at);
  const made: NumberCheck = {
    id: firm.newId(''),
    createId: user.employeeId,
    createTime: time,
    updateTime: time,
    contactName,
    phone: masked(phone),
    ...traceOf(user, firm, at),
    addressName: cityName,
  };
  return made;
}

/** Remembers that an employee has looked up an unmasked phone number. */
export function noteCheck(ownerNo: string, contactName: string, phone: string, user: Employee, firm: Firm) {
  checksOf(ownerNo, 'phone', firm).unshift(check(user, contactName, phone, firm));
}

/** Remembers that an employee has seen where a listing is. */
export function noteRoomCheck(secondHouseNo: string, user: Employee, firm: Firm) {
  checksOf(secondHouseNo, 'room', firm).unshift(check(user, '', '', firm));
}

/** Every look-up of a customer's number. */
export const customerChecks = (firm: Firm) =>
  customers(firm).flatMap(({ myCustomerNo }) =>
    checksOf(myCustomerNo, 'phone', firm).map((one) => ({ ...one, myCustomerNo })),
  );

const pageOf =
  (kind: Kind) =>
  ({ params, firm }: Call<PhoneLogQuery>) =>
    page(checksOf(params.secondHouseNo ?? params.myCustomerNo ?? '', kind, firm), params);

export const numberChecks: Operations = {
  getFullPhoneLog: pageOf('phone'),
  getSHFullPhoneLog: pageOf('phone'),
  getSHRoomLog: pageOf('room'),
};
