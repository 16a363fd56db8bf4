/*
 * Starts a call between an employee and a customer or owner, and keeps the counts and the note
 * that go with it. Both operations run connect, which group calls use as well; callBind also
 * returns the number that joins the two sides. The helpers at the end find the customers that hold
 * a user back and shape them for the refusal.
 */
import type { CallBindRequest } from '@/api/record/customer/contact';
import { type Operations, Refusal } from '../../backend/operation';
import { day, hour, minute } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { contactOf, followed, ownerOf, phoneOf } from '../customer/customerOperations';
import { type Customer, customers } from '../customer/customers';
import { masked } from '../customer/people';
import { note } from '../follow/followUps';
import { followModeCodes } from '../follow/kinds';

/** How many calls a new customer should get, and how soon. */
const cadence = {
  callsThreeMin: { calls: 1, within: 3 * minute },
  callsThreeHour: { calls: 2, within: 3 * hour },
  callsSixHour: { calls: 3, within: 6 * hour },
  callsOneDay: { calls: 4, within: day },
  callsTwoDay: { calls: 6, within: 2 * day },
};

/** The number that connects both sides when the user calls without a virtual one. */
const temporaryNumber = '051266180937';

export const calls: Operations = {
  callBind: ({ params, user, firm }) => {
    connect(params, user, firm);
    // The given phoneX counts only with tempType 1; if it is missing there, temporaryNumber takes
    // its place.
    return params.tempType === 1 ? (params.phoneX ?? temporaryNumber) : temporaryNumber;
  },
  didBind: ({ params, user, firm }) => connect(params, user, firm),
};

export function connect({ sourceNumber, contactNo, phoneType, ...way }: CallBindRequest, user: Employee, firm: Firm) {
  // This check comes before the changes below, so a refused call neither counts nor leaves a note.
  const waiting = neglectedBy(user, 'follow', firm);
  if (waiting.length) throw new Refusal(81023, '有客户未写跟进', JSON.stringify(summaries(waiting)));
  const owner = ownerOf(sourceNumber, user, firm);
  const phone = phoneOf(contactOf(owner, contactNo, firm), phoneType);
  // Raised before the rate is worked out, so a first call divides by 1 and not by 0.
  owner.callNum += 1;
  if ('callSuccessRate' in owner) {
    owner.callSuccessRate = owner.callSuccessNum / owner.callNum;
    const age = Date.now() - new Date(owner.createTime ?? '').getTime();
    // Flags are set here but not taken back. The second call to a customer who is 2 hours old sets
    // callsThreeHour: callsThreeMin fails by age, and callsSixHour still needs a third call.
    for (const [key, { calls, within }] of Object.entries(cadence))
      if (age < within && owner.callNum >= calls) Object.assign(owner, { [key]: 1 });
  }
  note(firm, followed(owner), user, {
    followUpMode: followModeCodes.outgoingCall,
    phoneA: masked(user.phone),
    phoneB: masked(phone),
    ...(way.tempType === 1 ? { phoneX: way.phoneX } : { phoneX: temporaryNumber, phoneType: 1 }),
  });
}

export const neglectedBy = ({ employeeId }: Employee, kind: Customer['neglected'], firm: Firm) =>
  customers(firm).filter((one) => one.topEmployeeId === employeeId && one.neglected === kind);

/** The customers that a refusal is about, by customer number, as the client reads them. */
export const summaries = (named: Customer[]) =>
  Object.fromEntries(
    named.map(({ myCustomerNo, contactsBase, customerAvatar, entrustDate }) => [
      myCustomerNo,
      { contactsBase, customerAvatar, entrustDate },
    ]),
  );
