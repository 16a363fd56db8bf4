/*
 * Completes a customer with wishes, source and history when its details are first needed, which
 * spares the lists that work. The result is written into the stored record, so later calls find it
 * there. `mcRecords` marks a record as done: each path through `detailed` sets it, and edits rely
 * on it to keep their values from being overwritten.
 */
import type { Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { entryOf } from '../setting/dictionary';
import { type Customer, range } from './customers';

/** What only a customer's own page tells; it is made when somebody first opens that page. */
export function detailed(customer: Customer, firm: Firm): Customer {
  // An empty array counts as present too, so nameless customers aren't gone through again.
  if (customer.mcRecords) return customer;
  // Seeded by the customer's number, so the details don't depend on the order in which pages are
  // opened.
  const random = randomBy(`detail ${customer.myCustomerNo}`);
  // Of an imported customer without a name nothing else is known either.
  if (!customer.contactsBase) return Object.assign(customer, { mcRecords: [] });
  // The three calls share one generator and run from left to right, so swapping them would change
  // what each draws.
  return Object.assign(customer, wishes(random, firm), source(random), history(customer, random));
}

function wishes(random: () => number, firm: Firm): Partial<Customer> {
  const id = (pid: string) => entryOf(firm, pid, random);
  // Draws three times and drops repeats, which gives one to three different entries joined by `|`.
  const some = (pid: string) => [...new Set([id(pid), id(pid), id(pid)])].join('|');
  // Keeps a value in about 70% of cases. The value is worked out before this draw, so a dropped
  // one has used up its own draws all the same. Spreading a dropped rent range adds no keys; a
  // kept one might be 2300 to 2990.
  const known = <Value>(value: Value) => (random() < 0.7 ? value : undefined);
  return {
    downPayment: known(id('KV1597402028775903234')),
    downPaymentAmount: known(30 + Math.floor(random() * 20) * 10),
    handingOverHouse: known(id('KV623456117690728448428')),
    reasonsBuyingHouse: known(id('KV60179416720238182499')),
    ...known(range('rent', 2000 + Math.floor(random() * 10) * 100)),
    hallNum: 1 + Math.floor(random() * 2),
    toiletNum: 1 + Math.floor(random() * 2),
    payMethod: known(id('KV601793809277255680551')),
    trafficPreference: known(some('KV1597403248475312129')),
    decorateType: known(some('KV602186993778032640937')),
    peripheralPreferences: known(some('KV1597402944807702530')),
    rentalRequirements: known(id('KV1601086470241837057')),
    remarks: pick(
      [
        undefined,
        '周末全家一起看房',
        '客户在园区上班，通勤希望控制在四十分钟以内；孩子后年上小学，学区优先，其次看小区环境和物业。价格可以再谈，但总价不超过预算上限。',
      ],
      random,
    ),
  };
}

function source(random: () => number): Partial<Customer> {
  if (random() < 0.3) return {};
  return {
    application: pick(['pc', 'mobile', 'wechat', 'baidu|wechat', 'mobile|douyin|alipay'], random),
    domainAlias: pick(['苏州新房网', '栖岸找房'], random),
    url: pick(['https://example.com/suzhou/loupan/1', 'javascript:alert(1)'], random),
  };
}

/** Who has changed the state of the customer. */
function history({ entryId, topEmployeeId, ...customer }: Customer, random: () => number): Partial<Customer> {
  const { createTime = '', entrustDate, followDate } = customer;
  // Returns a list of one or no change, ready to be spread. Without an employee there is no entry,
  // and without a time of its own a change gets the time the customer was created.
  const changed = (fieldName: string, createId?: string, time?: string) =>
    createId && random() < 0.8 ? [{ fieldName, createId, createTime: time ?? createTime }] : [];
  // An existing `followEmployee` is kept; otherwise the main employee is named, provided there has
  // been a follow-up.
  return {
    entryTime: createTime,
    updateId: topEmployeeId,
    followEmployee: customer.followEmployee ?? (followDate && topEmployeeId),
    mcRecords: [
      ...changed('intentionKv', entryId),
      ...changed('statusId', entryId),
      ...changed('statusId', topEmployeeId, followDate),
      ...changed('attributeId', topEmployeeId, entrustDate),
    ],
  };
}
