/*
 * Defines the customer record and fills a firm with 2000 made-up customers, roughly from newest to
 * oldest. Each one gets a generator of its own, which `customer` hands on to the helpers for
 * contact, wishes, calls and owners. They draw from it in turn, so adding, removing or moving a
 * draw changes the values of every field drawn after it. The details of a customer's own page are
 * left to `detailed`.
 */
import { platformCompanyId, soloCompanyId } from '@/api/appConfig';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { records } from '../../backend/records';
import { day, minute } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { type Estate, estates } from '../house/estates';
import { suzhou, wuxi } from '../organization/companies';
import { entryOf } from '../setting/dictionary';
import { type Person, person } from './people';

/** A customer as the sandbox keeps it, with the fields of its own page and those that lists are filtered by. */
export interface Customer extends CustomerDetail {
  /**
   * Decides together with `topEmployeeId` who sees the customer, and whether they may change it.
   */
  companyId: string;
  /** Names of the contacts and of the wanted houses, for the search. */
  words: string;
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
  /** The only employee who sees the customer. */
  exclusiveEmployee?: string;
  entryId?: string;
  createId?: string;
  updateId?: string;
  followEmployee?: string;
  downPayment?: string;
  reasonsBuyingHouse?: string;
  payMethod?: string;
  trafficPreference?: string;
  decorateType?: string;
  peripheralPreferences?: string;
  rentalRequirements?: string;
  sourceKv?: string;
  looks?: string;
  toPublicType?: number;
  bloodType?: string;
  constellation?: string;
  callNum: number;
  callSuccessNum: number;
  /**
   * A share from 0 to 1, and 0 where there were no calls.
   */
  callSuccessRate: number;
  /** Seconds. */
  totalCallTime: number;
  comCapital?: number;
  comEstablishTime?: string;
  /** Keeps its employee from calling (a follow-up is missing) or from taking over leads (too few calls). */
  neglected?: 'follow' | 'calls';
}

const count = 2000;
export const usualStatus = 'KV601798771155664896386';
/**
 * Repeated entries act as weights for `pick`: seven of the ten are `suzhou`, the others have one
 * each.
 */
const companyOf = [
  suzhou,
  suzhou,
  suzhou,
  suzhou,
  suzhou,
  suzhou,
  suzhou,
  wuxi,
  platformCompanyId,
  soloCompanyId,
] as const;
/** Employees whose newest customers keep them from calling, or from taking over leads. */
const careless: Record<string, Partial<Customer>> = {
  '100203': { neglected: 'follow' },
  '100209': { neglected: 'calls', attributeId: 1 },
  '100211': { neglected: 'calls', attributeId: 2 },
};

export const customers = records((firm) => {
  // One moment for the whole list, so that the customers' times can be compared with each other.
  const start = Date.now();
  const made = Array.from({ length: count }, (_, i) => customer(i, start, firm));
  for (const { loginName, employeeId } of firm.employees) {
    // The list runs from new to old, so the first three matches are the employee's newest
    // customers. The assignment comes after they are made and therefore overrides the
    // `attributeId` that was drawn.
    const own = careless[loginName] && made.filter((one) => one.topEmployeeId === employeeId);
    for (const one of own?.slice(0, 3) ?? []) Object.assign(one, careless[loginName]);
  }
  return made;
});

/**
 * Squaring `i / count` crowds the entries towards the present: customer 200 entered about 5 days
 * before `start`, customer 1000 about 125 days, and the last nearly 500.
 */
function customer(i: number, start: number, firm: Firm): Customer {
  // Seeded by the index, so the draws for one customer don't shift those of the next.
  const random = randomBy(`customer ${i}`);
  const companyId = pick(companyOf, random);
  const sellers = sellersOf(companyId, firm);
  const employee = pick(sellers, random);
  const found = person(random);
  // Newest first; most are of the last weeks.
  const entered = start - 20 * minute - (i / count) ** 2 * 500 * day - random() * 40 * minute;
  // One customer in five is entrusted up to 20 days after entering, the others at once. The cap
  // keeps the time in the past, and as `entered` lies at least 20 minutes back, the cap can't fall
  // before it.
  const entrusted = Math.min(start - 5 * minute, entered + (random() < 0.2 ? random() * 20 * day : 0));
  // Lies between being entrusted and now; about 15% have had no follow-up.
  const followed = random() < 0.85 ? entrusted + random() * (start - entrusted) : undefined;
  const wanted = random() < 0.88 ? houses(companyId, random) : [];
  const id = (pid: string) => entryOf(firm, pid, random);
  // Numbers fall as `i` rises, so the newest customer has the highest: `i` = 0 gives id 102000 and
  // a `myCustomerNo` ending in 02000, the last one 100001 and 00001.
  return {
    id: String(100_000 + count - i),
    myCustomerNo: `KY17000000000000${String(count - i).padStart(5, '0')}`,
    companyId,
    ...contact(i, found, random),
    words: [found.name, ...wanted.map(({ name }) => name)].join(' '),
    ...intention(wanted),
    attributeId: random() < 0.72 ? 1 : 2,
    statusId: random() < 0.75 ? usualStatus : id('KV601798704935993344601'),
    levelId: id('KV601799750773112832740'),
    intentionKv: random() < 0.95 ? id('KV601799023673737216346') : undefined,
    entrustDate: timeText(entrusted),
    createTime: timeText(entered),
    updateTime: timeText(followed ?? entrusted),
    followDate: followed ? timeText(followed) : undefined,
    finalTraceTime: random() < 0.4 ? timeText(start - random() ** 2 * (start - entered)) : undefined,
    maintainProgress: random() < 0.35 ? 0 : 1 + Math.floor(random() ** 2 * 11),
    perfectPoint: Math.floor(random() * 100),
    ...wishes(id, random),
    ...calls(random),
    ...belongs(employee, sellers, random),
    ...(random() < 0.04 && {
      comCapital: 50 * 2 ** Math.floor(random() * 6),
      comEstablishTime: timeText(start - random() * 20 * 365 * day),
    }),
  };
}

/**
 * Leaves out employees whose job mentions finance, personnel or auditing, since they have no
 * customers of their own.
 */
const sellersOf = (companyId: string, firm: Firm): Employee[] =>
  firm.employees.filter((one) => one.companyId === companyId && !/财务|人事|审核/.test(one.job));

function houses(companyId: string, random: () => number): Estate[] {
  // Companies other than `wuxi`, the platform and single agents included, get houses from the one
  // other city.
  const cityCode = companyId === wuxi ? '320200' : '320500';
  const near = estates.filter((one) => one.cityCode === cityCode);
  // Between one and four draws; squaring makes a single one the result half of the time, as any
  // draw below 0.5 gives 0.
  const wanted = Array.from({ length: 1 + Math.floor(random() ** 2 * 4) }, () => pick(near, random));
  // The set drops a house that was drawn twice, and `flatMap` drops the undefined that a draw may
  // give when the city has no estates.
  return [...new Set(wanted)].flatMap((one) => one ?? []);
}

/**
 * The early return leaves out `contactsBase`, which `detailed` later reads as the sign that
 * nothing more is known of the customer.
 */
function contact(i: number, { name, sex }: Person, random: () => number): Partial<Customer> {
  const isRealNumber = random() < 0.6 ? 2 : 1;
  // Imported customers can lack everything but a number.
  if (random() < 0.02) return { isRealNumber };
  const avatar = random() < 0.5 ? `oss://avatar/customer-${i}-${sex === '女' ? 'woman' : 'man'}.webp` : undefined;
  return { isRealNumber, customerAvatar: avatar, contactsBase: JSON.stringify({ name, sex }) };
}

/**
 * The first wanted house counts as the latest and gives the customer its place. Without wanted
 * houses, the place codes that lists filter by are missing too.
 */
function intention(wanted: Estate[]): Partial<Customer> {
  const [latest] = wanted;
  if (!latest) return {};
  const { houseNo, cityCode, areaCode, businessCode } = latest;
  const place = { cityCode, areaCode, businessCode };
  return {
    ...place,
    latestIntentionHouse: houseNo,
    intentionAddressJson: JSON.stringify(Object.fromEntries(wanted.map((one) => [one.houseNo, one.name]))),
    mcIntentionBean: { ...place, houseNo },
  };
}

/** As wide as the client's forms allow: a wider range would have to be corrected before the record can be saved. */
export const range = <Key extends string>(key: Key, min: number) =>
  ({ [`${key}Min`]: min, [`${key}Max`]: Math.round(min * 1.3) }) as Record<`${Key}Min` | `${Key}Max`, number>;

function wishes(id: (pid: string) => string | undefined, random: () => number): Partial<Customer> {
  const room = 1 + Math.floor(random() * 5);
  // One to five rooms give a minimum size of 50 to 130. For two rooms that is 70, the maximum is
  // 91, and the minimum budget lies between 126 and 301.
  const sizeMin = 30 + room * 20;
  const budgetMin = Math.round(sizeMin * (1.8 + random() * 2.5));
  // Rooms, size and budget are known together or not at all; one customer in five lacks them. The
  // repeated `undefined` for `toPublicType` is a weight again.
  return {
    propertyType: id('KV602182922073538560852'),
    sourceKv: id('KV601799165172776960592'),
    promotionSource: random() < 0.5 ? id('KV1595660823349559298') : undefined,
    keyType: pick(['0-0', '1-2', '2-0', '4-0', '10-0'], random),
    looks: random() < 0.2 ? id('KV636873388538724352908') : undefined,
    bloodType: random() < 0.3 ? id('KV1541233391601500162') : undefined,
    constellation: random() < 0.3 ? id('KV1541234238641192962') : undefined,
    toPublicType: pick([undefined, undefined, 1, 2], random),
    ...(random() < 0.8 && { roomNum: room, ...range('size', sizeMin), ...range('budget', budgetMin) }),
  };
}

function calls(random: () => number) {
  // About 12% have no calls, the others 1 to 12 with small counts more frequent: a draw of 0.5
  // gives 1 + 3 = 4.
  const callNum = random() < 0.12 ? 0 : 1 + Math.floor(random() ** 2 * 12);
  const callSuccessNum = Math.round(callNum * random());
  // Gives 1 or 0 rather than a boolean. Without calls it is 0, and no number is drawn.
  const met = (chance: number) => Number(callNum > 0 && random() < chance);
  // `callNum &&` makes the rate 0 for customers without calls, where the division would give NaN.
  // With 4 calls and 2 successes it is 0.5.
  return {
    callNum,
    callSuccessNum,
    callSuccessRate: callNum && callSuccessNum / callNum,
    totalCallTime: callSuccessNum * Math.floor(8 + random() * 90),
    callsThreeMin: met(0.8),
    callsThreeHour: met(0.6),
    callsSixHour: met(0.5),
    callsOneDay: met(0.35),
    callsTwoDay: met(0.2),
  };
}

function belongs(employee: Employee | undefined, sellers: Employee[], random: () => number): Partial<Customer> {
  // Leaves the customer without a main employee, also where its company has no sellers to choose
  // from.
  if (!employee || random() < 0.02) return {};
  const { employeeId } = employee;
  const colleague = pick(sellers, random)?.employeeId ?? employeeId;
  // The main employee comes first and so gets index 0, the place where `editCustomerBelonger`
  // looks for them. The colleague may be the same person, whom the set then keeps once.
  const owners = [...new Set([employeeId, ...(random() < 0.25 ? [colleague] : [])])];
  return {
    topEmployeeId: employeeId,
    ascriptionManJson: JSON.stringify(owners.map((one, index) => ({ employeeId: one, index }))),
    createId: colleague,
    entryId: colleague,
    exclusiveEmployee: random() < 0.05 ? employeeId : undefined,
    lockingId: random() < 0.04 ? employeeId : undefined,
  };
}
