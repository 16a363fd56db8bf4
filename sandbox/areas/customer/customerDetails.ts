/*
 * Serves what a customer's own page asks for: reading the record, editing its head, locking,
 * copying, call figures and wanted houses. A handler first finds the customer, through
 * `customerOf` where seeing it is enough, or through `ownCustomer` where it must belong to the
 * user's company. Both hand back the stored record itself, so a change made to it needs no
 * separate saving.
 */
import { menuConfig } from '@/api/appConfig';
import type { CustomerHead } from '@/api/record/customer/customerDetail';
import { type Operations, Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { noteRemoval } from '../follow/followOperations';
import { followUps } from '../follow/followUps';
import { refuseWithoutMenu } from '../organization/role/roles';
import { customerOf } from './customerOperations';
import { type Customer, customers } from './customers';
import { detailed } from './detailed';
import { addIntentions, intentionsOf, removeIntention } from './intentions';
import { freshRecord } from './newCustomer';

/** The only fields that a company may change of customers that belong to the platform. */
const sharedFields = ['maintainProgress', 'customerAvatar'];

/**
 * Refuses twice: with 40040 from `customerOf` if the user can't see the customer, and with 40300
 * if they see it but another company holds it, as with shared platform customers.
 */
export function ownCustomer(myCustomerNo: string, user: Employee, firm: Firm): Customer {
  const found = customerOf(myCustomerNo, user, firm);
  if (found.companyId !== user.companyId) throw new Refusal(40300, '其他公司的客户不能修改');
  return detailed(found, firm);
}

/**
 * Expects a customer that has been through `detailed`. That function stops as soon as `mcRecords`
 * exists, so writing the first entry here beforehand would keep the other details from being made.
 */
function changeHead(customer: Customer, change: CustomerHead, { employeeId }: Employee) {
  const now = timeText();
  const records = Object.keys(change).map((fieldName) => ({ fieldName, createId: employeeId, createTime: now }));
  Object.assign(customer, change, { updateTime: now, updateId: employeeId });
  // Builds a new array rather than pushing, because a copied customer may hold the same array as
  // its original.
  customer.mcRecords = [...(customer.mcRecords ?? []), ...records];
}

export const customerDetails: Operations = {
  customerDetail({ params, user, firm }) {
    refuseWithoutMenu(menuConfig.customerDetail, user, firm);
    return detailed(customerOf(params.myCustomerNo, user, firm), firm);
  },

  // One field outside `sharedFields` is enough to demand ownership: `maintainProgress` alone goes
  // through `customerOf`, but together with another field the whole change goes through
  // `ownCustomer`.
  customerHeadEdit: ({ params: { myCustomerNo, ...change }, user, firm }) => {
    const isShared = Object.keys(change).every((field) => sharedFields.includes(field));
    const customer = isShared ? customerOf(myCustomerNo, user, firm) : ownCustomer(myCustomerNo, user, firm);
    changeHead(detailed(customer, firm), change, user);
  },

  lockCustomer: ({ params, user, firm }) => {
    const customer = ownCustomer(params.myCustomerNo, user, firm);
    const { lockingId } = customer;
    // A colleague's lock stops unlocking as well as locking. Its holder and the `admin` login
    // pass, and when `admin` locks, the lock moves to them.
    if (lockingId && lockingId !== user.employeeId && user.loginName !== 'admin')
      throw new Refusal(40300, '客户已被其他同事锁定');
    customer.lockingId = Number(params.locking) ? user.employeeId : undefined;
  },

  copyCustomer: ({ params, user, firm }) => {
    const original = detailed(customerOf(params.myCustomerNo, user, firm), firm);
    // Later spreads win: the fresh record replaces what identifies the original, and the last two
    // fields override both. The copy is shallow.
    const copy = { ...original, ...freshRecord(firm, user), attributeId: 1, lockingId: undefined };
    customers(firm).unshift(copy);
    return copy.myCustomerNo;
  },

  /** Figures with "All" in their names count the calls of other companies too. */
  callStatisticsByMyCustomerNo: ({ params, user, firm }) => {
    const { myCustomerNo, callNum, callSuccessNum, callSuccessRate } = customerOf(params.myCustomerNo, user, firm);
    const today = timeText().slice(0, 10);
    const todayCallsTotal = followUps(firm).filter(
      (one) => one.myCustomerNo === myCustomerNo && one.followUpMode === 1 && one.createTime.startsWith(today),
    ).length;
    // The last digit of the customer number, 0 to 9, serves as the count of other companies'
    // calls. With 4 calls, 3 of them successful, and a number ending in 6, the overall rate is 3 /
    // 10 and the overall total 10.
    const elsewhere = Number(myCustomerNo.slice(-1));
    return {
      todayCallsTotal,
      todayCallsAllTotal: todayCallsTotal,
      callsThroughRate: callSuccessRate,
      callsAllThroughRate: callNum ? callSuccessNum / (callNum + elsewhere) : 0,
      callsTotal: Math.max(callNum, todayCallsTotal),
      callsAllsTotal: Math.max(callNum, todayCallsTotal) + elsewhere,
    };
  },

  getIntentions: ({ params, user, firm }) => intentionsOf(customerOf(params.myCustomerNo, user, firm), firm),
  addIntentions: ({ params, user, firm }) =>
    addIntentions(ownCustomer(params.myCustomerNo, user, firm), params.houseNo.split('|'), firm),
  deleteIntentions: ({ params, user, firm }) => {
    const owner = ownCustomer(params.myCustomerNo, user, firm);
    // Noted while the house is still among the customer's intentions.
    noteRemoval(owner, params.houseNo, user, firm);
    removeIntention(owner, params.houseNo, firm);
  },
};
