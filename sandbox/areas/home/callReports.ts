/*
 * Computes the call reports from follow-ups and from group and AI call tasks. `callsOf` brings
 * these sources into one shape, `callsIn` narrows them to a scope and, if asked, to customers or
 * owners, and the operations count and add up what is left. Nothing is stored, so each request
 * goes through all the calls again.
 */
import { type CalledParty, type CallWay, calledParties, callWays, reportSubjects } from '@/api/record/home/report';
import type { Operations } from '../../backend/operation';
import type { Firm } from '../../firm';
import { aiTasks } from '../call/aiTasks';
import type { KeptTask } from '../call/callTasks';
import { groupCalls } from '../call/groupCalls';
import { type Customer, customers } from '../customer/customers';
import { followUps } from '../follow/followUps';
import { type ReportScope, reportScope } from './reportScope';

/**
 * The common shape of calls made by hand and by tasks, so that the reports needn't know the
 * source.
 */
interface MadeCall {
  way: CallWay;
  employeeId?: string;
  /** The number of the customer or listing that was called. */
  number: string;
  /**
   * A time as text; the reports sort it as such.
   */
  at: string;
  /** 0 when nobody answered. */
  seconds: number;
}

/** How long a call of a task is taken to last, since tasks keep no durations. */
const usualSeconds = 42;
const publicCustomer = 2;
/** The tag of a follow-up that tells of a call without an answer. */
const unanswered = 3;

/** Every call that is known: those in the timelines, and those of tasks. */
function callsOf(firm: Firm): MadeCall[] {
  const byHand = followUps(firm).flatMap((one) => {
    const { phoneB, followUpMode, followUpEmployee: employeeId, createTime: at, recordingTime: seconds = 0 } = one;
    const number = one.myCustomerNo ?? one.secondHouseNo;
    // A follow-up counts as a call when it has a second phone number or the tag of an unanswered
    // call. One without a `recordingTime` gets 0 seconds and thus counts as not answered.
    const isCall = phoneB || followUpMode === unanswered;
    return isCall && number ? [{ way: 'manual' as const, employeeId, number, at, seconds }] : [];
  });
  // A target without a result has not been called yet and is left out. The calls of a task all
  // carry its creator and its `updateTime`, as targets give no time of their own here.
  const ofTask = (way: CallWay) => (task: KeptTask) =>
    task.targets.flatMap(({ myCustomerNo: number, result }) => {
      const seconds = result === 'answered' ? usualSeconds : 0;
      return result ? [{ way, employeeId: task.createId, number, at: task.updateTime, seconds }] : [];
    });
  return [...byHand, ...groupCalls(firm).flatMap(ofTask('group')), ...aiTasks(firm).flatMap(ofTask('ai'))];
}

/** Which customers have been called, by whomever and however, and which of them have answered. */
export function phoned(firm: Firm) {
  // Takes the calls of the whole firm, without any scope. The customer's own counters are
  // consulted as well, so a customer can count as called without a known call.
  const calls = callsOf(firm);
  const called = new Set(calls.map(({ number }) => number));
  const answered = new Set(calls.flatMap(({ number, seconds }) => (seconds ? [number] : [])));
  return {
    isCalled: ({ myCustomerNo, callNum }: Customer) => callNum > 0 || called.has(myCustomerNo),
    hasAnswered: ({ myCustomerNo, callSuccessNum }: Customer) => callSuccessNum > 0 || answered.has(myCustomerNo),
  };
}

/**
 * Tells listings from customers by the prefix of the number alone.
 */
const isOwner = ({ number }: MadeCall) => number.startsWith('SH');

/**
 * Without a `type` both parties stay in; with one, `isOwner` must agree with it.
 */
const callsIn = (scope: ReportScope, firm: Firm, type?: CalledParty) =>
  callsOf(firm)
    .filter((one) => scope.hasEmployee(one.employeeId) && scope.hasTime(one.at))
    .filter((one) => !type || isOwner(one) === (type === calledParties.owners));

const sum = (calls: MadeCall[]) => calls.reduce((total, { seconds }) => total + seconds, 0);

export const callReportOperations: Operations = {
  callSituation: ({ params, user, firm }) => {
    const scope = reportScope(params, user, firm);
    // Looks beyond the scope of the report, so a customer called at another time or by another
    // employee is not counted in `noCall`.
    const { isCalled } = phoned(firm);
    const calls = callsIn(scope, firm, params.type);
    const answered = calls.filter(({ seconds }) => seconds);
    // Both bounds are included, and the ranges below join up for whole seconds. An answered call
    // of a task, at 42 seconds, falls into 31 to 60.
    const lasting = (from: number, to = Number.POSITIVE_INFINITY) =>
      answered.filter(({ seconds }) => seconds >= from && seconds <= to).length;
    // Counts by number across all ways of calling: one call by hand and two by group tasks make
    // the number one dialled three times.
    const dialled = new Map<string, number>();
    for (const { number } of calls) dialled.set(number, (dialled.get(number) ?? 0) + 1);
    const often = (from: number, to = from) =>
      [...dialled.values()].filter((times) => times >= from && times <= to).length;
    const shared = new Set(
      customers(firm).flatMap((one) => (one.attributeId === publicCustomer ? one.myCustomerNo : [])),
    );
    // Each call falls into exactly one kind; a customer number that is not known as public counts
    // as private. Each kind yields a `total` field with the number of calls and a `made` field
    // with their seconds.
    const kinds = {
      PrivateCustomer: calls.filter((one) => !isOwner(one) && !shared.has(one.number)),
      PublicCustomer: calls.filter((one) => !isOwner(one) && shared.has(one.number)),
      PrivateRealEstate: calls.filter(isOwner),
    };
    // Sorting as text gives the order of time as long as all entries share one year-first format.
    // Without calls, the start and end times are undefined.
    const times = calls.map(({ at }) => at).sort();
    return {
      ...Object.fromEntries(
        callWays.flatMap((way) => {
          const made = calls.filter((one) => one.way === way);
          return [
            [`${way}TotalNumberCalls`, made.length],
            [`${way}TotalDialedCustomers`, new Set(made.map(({ number }) => number)).size],
            [`${way}TotalConnected`, made.filter(({ seconds }) => seconds).length],
          ];
        }),
      ),
      ...Object.fromEntries(
        Object.entries(kinds).flatMap(([kind, made]) => [
          [`total${kind}`, made.length],
          [`made${kind}`, sum(made)],
        ]),
      ),
      numberCalls16: lasting(1, 15),
      numberCalls30: lasting(16, 30),
      numberCalls60: lasting(31, 60),
      numberCalls120: lasting(61, 120),
      numberCalls121: lasting(121),
      totalDialOnce: often(1),
      totalDialTwice: often(2),
      totalDialThree: often(3),
      totalDialFour: often(4),
      totalDialFive: often(5, Number.POSITIVE_INFINITY),
      noCall:
        params.type === calledParties.owners
          ? 0
          : customers(firm).filter(
              (one) => !isCalled(one) && scope.hasEmployee(one.topEmployeeId) && scope.hasTime(one.entrustDate),
            ).length,
      startCallTime: times[0],
      endCallTime: times.at(-1),
      callTime: sum(calls),
      longestCallTime: Math.max(0, ...calls.map(({ seconds }) => seconds)),
    };
  },

  allCallStatistics: ({ params, user, firm }) => {
    // Spread before the parameters, so the user's company is only the default scope.
    const own = { idType: reportSubjects.company, ids: user.companyId };
    const calls = callsIn(reportScope({ ...own, ...params }, user, firm), firm);
    const talked = new Map<string, number>();
    // Employees without an answered call get no entry, not one with 0.
    for (const { employeeId = '', seconds } of calls)
      if (seconds) talked.set(employeeId, (talked.get(employeeId) ?? 0) + seconds);
    return [...talked].map(([employeeId, callTime]) => ({ employeeId, callTime }));
  },
};
