/*
 * Builds the reports on paid leads, calls and number lookups. Each operation turns its filter into
 * a scope, collects matching rows through boughtBy, untakenIn or checksIn, and reduces them to
 * totals or lists. The table of prices does double duty: its keys decide which customers count as
 * bought, its values what they cost.
 */
import { soloCompanyId } from '@/api/appConfig';
import { type CheckedNumber, type ReportFilter, uncalledKinds } from '@/api/record/home/report';
import type { CornucopiaItem } from '@/api/record/resource/lead';
import type { Operations } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { contactsOf } from '../customer/contacts';
import { type Customer, customers } from '../customer/customers';
import { masked } from '../customer/people';
import { customerChecks } from '../follow/numberChecks';
import { findLeads } from '../resource/leadSearch';
import { leads } from '../resource/leads';
import { detailed } from '../secondHouse/detailed';
import { listings } from '../secondHouse/listings';
import { phoned } from './callReports';
import { type ReportScope, reportScope } from './reportScope';

/** Kinds of lead that a firm pays for, and what one costs: calls to its numbers, appointments, resources. */
const prices: Record<string, number> = { '1-2': 68, '2-0': 42.5, '4-0': 5 };
/**
 * The one kind counted as a resource; consumptionStatistics counts any other as an appointment.
 */
const resource = '4-0';
const publicCustomer = 2;

/** Follows what a firm's agents do: leads that they take over, customers whom they call, numbers that they look up. */
export const reportOperations: Operations = {
  consumptionStatistics: ({ params, user, firm }) => {
    const bought = boughtBy(reportScope(params, user, firm), firm);
    const untaken = untakenIn(params, user, firm);
    const { isCalled, hasAnswered } = phoned(firm);
    // Brings customers and untaken leads into one shape, so that the counts below treat them
    // alike. An untaken lead counts as real and not repeated.
    const caught = [
      ...bought.map(({ keyType, latestIntentionHouse, attributeId, isRealNumber }) => ({
        keyType,
        houseNo: latestIntentionHouse,
        isRepeated: attributeId === publicCustomer,
        isReal: isRealNumber === 2,
      })),
      ...untaken.map(({ keyType, detail }) => ({
        keyType,
        houseNo: detail?.houseNo ?? detail?.residentialQuarterNo,
        isRepeated: false,
        isReal: true,
      })),
    ];
    const resources = caught.filter(({ keyType }) => keyType === resource);
    const appointments = caught.filter(({ keyType }) => keyType !== resource);
    const repeated = (among: typeof caught) => among.filter(({ isRepeated }) => isRepeated).length;
    // A record without a house number counts under BNH, while one with some other prefix falls
    // into none of the three groups.
    const about = (among: typeof caught, prefix: string) =>
      among.filter(({ houseNo = 'BNH' }) => houseNo.startsWith(prefix)).length;
    // The consumption covers bought customers only: two of kind 1-2 and one of 4-0 make 2 × 68 + 5
    // = 141. A customer who was never called counts in notDialed but not in notConnected.
    return {
      nhAppointment: about(appointments, 'BNH'),
      shAppointment: about(appointments, 'SH'),
      rdAppointment: about(appointments, 'RD'),
      nhResource: about(resources, 'BNH'),
      shResource: about(resources, 'SH'),
      rdResource: about(resources, 'RD'),
      repeatAppointment: repeated(appointments),
      repeatResource: repeated(resources),
      resourceObtainedNumber: resources.filter(({ isReal }) => isReal).length,
      totalConsumption: bought.reduce((sum, { keyType = '' }) => sum + (prices[keyType] ?? 0), 0),
      transferredCustomer: bought.length,
      notTransferredCustomer: untaken.length,
      notDialed: bought.filter((one) => !isCalled(one)).length,
      notConnected: bought.filter((one) => isCalled(one) && !hasAnswered(one)).length,
    };
  },

  // The type picks the test that a customer must fail: hasAnswered for notReached, isCalled for
  // any other value.
  unCallInfo: ({ params, user, firm }) => {
    const { isCalled, hasAnswered } = phoned(firm);
    return boughtBy(reportScope(params, user, firm), firm)
      .filter((one) => !(params.type === uncalledKinds.notReached ? hasAnswered : isCalled)(one))
      .map((one) => ({
        myCustomerNo: one.myCustomerNo,
        phone: phoneOf(one, firm),
        entrustDate: one.entrustDate,
        createTime: one.createTime,
        topEmployeeId: one.topEmployeeId,
      }));
  },

  otherStatistics: ({ params, user, firm }) => {
    const scope = reportScope(params, user, firm);
    const checks = checksIn(scope, firm);
    // The first number counts each pair of customer and phone once, however often it was looked
    // up; the second counts the different people who did so.
    return {
      companyNumber: numbersOf(checks).length,
      numberBrokers: new Set(checks.map(({ createId }) => createId)).size,
      addSecondHouseCount: listings(firm).filter(
        (one) =>
          scope.hasTime(one.createTime) &&
          (scope.hasCompany(one.companyId) || scope.hasEmployee(detailed(one, firm).createId)),
      ).length,
      onlineEntrustedOwner: 0,
    };
  },

  companyCheckNumber: ({ params, user, firm }) => {
    // Counts every lookup, repeats included, unlike numbersOf, which merges them.
    const counts = new Map<string, number>();
    for (const { createId = '' } of checksIn(reportScope(params, user, firm), firm))
      counts.set(createId, (counts.get(createId) ?? 0) + 1);
    return [...counts]
      .map(([createId, checkNumber]) => ({ createId, checkNumber }))
      .sort((one, other) => other.checkNumber - one.checkNumber);
  },

  employeeCheckNumber: ({ params, user, firm }) => numbersOf(checksIn(reportScope(params, user, firm), firm)),
};

/**
 * The entrustDate decides whether a customer falls into the period. Since hasCompany is true only
 * in company reports, those on departments and employees rest on topEmployeeId. A missing keyType
 * becomes an empty text, which is no key of prices, so the customer drops out.
 */
const boughtBy = (scope: ReportScope, firm: Firm): Customer[] =>
  customers(firm).filter(
    ({ companyId, topEmployeeId, entrustDate, keyType = '' }) =>
      keyType in prices &&
      (scope.hasCompany(companyId) || scope.hasEmployee(topEmployeeId)) &&
      scope.hasTime(entrustDate),
  );

/** The leads that nobody has taken over, as the client's lead pool finds them. */
function untakenIn(params: ReportFilter, user: Employee, firm: Firm): CornucopiaItem[] {
  const { startTime, endTime } = params;
  const scope = reportScope(params, user, firm);
  const query = { relevanceId: 'esNotExistFlag', trueFlag: 1, accessTime: `${startTime}|${endTime}` };
  // With as many rows to a page as there are leads, one page holds the whole result.
  const { data = [] } = findLeads({ ...query, pageSize: leads(firm).length }, user, firm);
  // Single agents keep all that the search finds: hasCompany is false for them, so the scope would
  // leave only leads with their own employee id.
  return data.filter(
    ({ companyId = '', detail }) =>
      user.companyId === soloCompanyId || scope.hasCompany(companyId) || scope.hasEmployee(detail?.employeeId),
  );
}

function phoneOf(customer: Customer, firm: Firm): string | undefined {
  const phone = contactsOf(customer, firm)[0]?.phone;
  return phone && masked(phone);
}

/**
 * The order matters to numbersOf, which takes the first check of a number for the latest.
 * Filtering comes first and makes a new array, so sorting leaves the stored checks as they are.
 */
const checksIn = (scope: ReportScope, firm: Firm) =>
  customerChecks(firm)
    .filter(({ createId, createTime }) => scope.hasEmployee(createId) && scope.hasTime(createTime))
    .sort((one, other) => ((one.createTime ?? '') < (other.createTime ?? '') ? 1 : -1));

/** The numbers that were looked up, the latest first, each with who did. */
function numbersOf(checks: ReturnType<typeof checksIn>): CheckedNumber[] {
  const numbers = new Map<string, CheckedNumber & { employeeIds: string[] }>();
  for (const { id, phone, createTime, createId = '', myCustomerNo } of checks) {
    // The same phone under two customers gives two entries.
    const key = `${myCustomerNo} ${phone}`;
    // The first check met, the latest, supplies id and createTime; older ones only add to the
    // people and the count. Two lookups by one employee and one by another give two employeeIds
    // and a checkNumber of 3.
    const known = numbers.get(key) ?? { id, phone, createTime, myCustomerNo, employeeIds: [], checkNumber: 0 };
    const employeeIds = [...new Set([...known.employeeIds, createId])];
    numbers.set(key, { ...known, employeeIds, checkNumber: (known.checkNumber ?? 0) + 1 });
  }
  // A Map keeps a key's place when its value is replaced, so the entries stay in the order of
  // their latest lookup.
  return [...numbers.values()];
}
