/*
 * Makes up a firm's first viewings from its customers. `viewingsWith` draws houses in the
 * customer's city and steps back in time from the firm's opening; `viewings` then merges the
 * results, sorts them and spreads the approval states over the newest. `companions` also serves
 * the operations, so the two companion fields have the same form in made-up and entered viewings.
 */
import type { HouseLog } from '@/api/record/house/houseLog';
import { approvalDictionary, lookStatusDictionary, type TakeLookDetail } from '@/api/record/viewing/takeLook';
import { records } from '../../backend/records';
import { day, hour, minute } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { type Customer, customers } from '../customer/customers';
import { communities, type Estate, exampleFlat, exampleSite, flats, projects } from '../house/estates';
import { suzhou } from '../organization/companies';
import { dictionaryOf, entryOf } from '../setting/dictionary';

/** A viewing as the sandbox keeps it; the fields that only its own page shows are added by `detailed`. */
export interface Viewing extends TakeLookDetail {
  companyId: string;
  customerId: string;
  createTime: string;
  /** The newest first. */
  log?: HouseLog[];
}

const exampleHome = { houseNo: exampleFlat, name: communities.find(({ houseNo }) => houseNo === exampleSite)?.name };
const shown = [...projects, ...flats];
/**
 * Groups the estates by city once, when the module loads, so that each customer needs a single
 * lookup.
 */
const inCity = new Map<string | undefined, Estate[]>();
for (const one of shown) inCity.set(one.cityCode, [...(inCity.get(one.cityCode) ?? []), one]);

/** The latest first. The newest of the firm are in one state of approval each. */
export const viewings = records((firm) => {
  const made = customers(firm)
    .flatMap((customer) => viewingsWith(customer, firm))
    .toSorted((a, b) => b.createTime.localeCompare(a.createTime));
  const states = dictionaryOf(firm).filter(({ pid }) => pid === approvalDictionary);
  const newest = made.filter(({ companyId }) => companyId === suzhou);
  // Changes the objects that `made` holds, so the returned list shows it. It has to follow the
  // sorting, or `newest[i]` wouldn't be the latest; the empty object absorbs states left over when
  // there are too few viewings.
  for (const [i, { id }] of states.entries()) Object.assign(newest[i] ?? {}, { approvalStatus: id });
  return made;
});

function viewingsWith(customer: Customer, firm: Firm): Viewing[] {
  const random = randomBy(`viewings ${customer.myCustomerNo}`);
  const { companyId, myCustomerNo } = customer;
  const staff = firm.employees.filter((one) => one.companyId === companyId);
  const near = inCity.get(customer.cityCode) ?? [];
  // Gives 0 to 7 viewings, leaning towards few: a draw of 0.5 becomes 0.354 * 8 = 2.83, so 2, and
  // draws below 0.25 give none. A city without estates gives none either.
  const count = near.length ? Math.floor(random() ** 1.5 * 8) : 0;
  let at = firm.openedAt - 20 * minute - random() * 5 * day;
  const made = Array.from({ length: count }, (_, n): Viewing => {
    // Drawn even when the example flat replaces it, which can happen only for n = 0, the latest
    // viewing, if the customer's id is divisible by 97.
    const seen = pick(near, random);
    // Some customers saw the example flat last.
    const house = n || Number(customer.id) % 97 ? seen : exampleHome;
    // `at` moves on to the earlier viewing below, while `updateTime` still needs this one: three
    // hours later, but not after the opening.
    const started = at;
    const createTime = timeText(started);
    // Some houses are seen on the same trip.
    at -= random() < 0.7 ? (1 + random() * 10) * day : hour;
    const lookId = firm.newId('TL');
    const agent = firm.employees.find((one) => one.employeeId === customer.topEmployeeId) ?? pick(staff, random);
    // Up to four draws. The agent is dropped below and `companions` removes repeats, so fewer may
    // remain.
    const others = Array.from({ length: Math.floor(random() * 5) }, () => pick(staff, random));
    return {
      id: lookId.slice(2),
      lookId,
      companyId,
      customerId: myCustomerNo,
      lookDate: dayText(createTime),
      employeeId: agent?.employeeId,
      departmentId: agent?.departmentId,
      tradeType: 1 + Math.floor(random() * 3),
      lookStatus: entryOf(firm, lookStatusDictionary, random),
      approvalStatus: entryOf(firm, approvalDictionary, random),
      ...companions(others.flatMap((one) => (one && one !== agent ? [one] : []))),
      houseNo: house?.houseNo,
      residentialQuartersName: house?.name,
      createId: agent?.employeeId,
      createTime,
      updateTime: timeText(Math.min(firm.openedAt, started + 3 * hour)),
    };
  });
  // Stepping back can pass the day the customer was entered; viewings before it are dropped.
  // Without a `createTime` they all stay.
  return made.filter(({ createTime }) => createTime >= (customer.createTime ?? ''));
}

/**
 * Cuts "2024-05-01 13:40:00" to "2024-05-01 00:00:00", so a viewing falls in a range that starts
 * on its day.
 */
const dayText = (time: string) => `${time.split(' ')[0]} 00:00:00`;

/** Names a department once for each of its people, so that both lists stay in step. */
export function companions(people: readonly Employee[]): Pick<Viewing, 'keepEmployeeId' | 'keepDepartmentId'> {
  const each = [...new Set(people)];
  return {
    keepEmployeeId: each.map(({ employeeId }) => employeeId).join('|'),
    keepDepartmentId: each.map(({ departmentId }) => departmentId).join('|'),
  };
}
