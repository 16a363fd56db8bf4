/*
 * Answers queries for coin balances and bills, and lets the platform's staff move coins by hand. A
 * query for bills goes through accountIn, which settles whose account is meant and refuses foreign
 * ones; found then picks the bills of that account, and movedBy narrows them by time and people.
 * The one change made here goes through move in coins, which also writes the bill.
 */
import { platformCompanyId } from '@/api/appConfig';
import type { BillQuery } from '@/api/record/resource/bills';
import { accountTypes, coinTransactions } from '@/api/record/resource/payment';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { subtree } from '../organization/employeeOperations';
import { type Account, accountOf, balanceOf, bills, inHundredths, move } from './coins';

export function refuseUnlessPlatform({ companyId }: Employee) {
  if (companyId !== platformCompanyId) throw new Refusal(40300, '您没有此功能的权限');
}

/** The platform's staff see every account, all others their company's and those of the people there. */
function refuseForeign(companyId: string | undefined, user: Employee) {
  // An employee who isn't found arrives here as undefined, a company query without an id as ''.
  // Both end in 40040, for the platform's staff too.
  if (!companyId) throw new Refusal(40040, '账户不存在');
  if (companyId !== user.companyId) refuseUnlessPlatform(user);
}

const companyOf = (employeeId: string, firm: Firm) =>
  firm.employees.find((one) => one.employeeId === employeeId)?.companyId;

/** An account that a query names; its numbers may come as texts. */
function accountIn({ accountType, accountRelatedId = '' }: BillQuery, user: Employee, firm: Firm): Account {
  const isCompany = Number(accountType) === accountTypes.company;
  refuseForeign(isCompany ? accountRelatedId : companyOf(accountRelatedId, firm), user);
  // Hands on the constant instead of what the query brought, since found compares with === and the
  // query may hold a text.
  return { accountType: isCompany ? accountTypes.company : accountTypes.personal, accountRelatedId };
}

/** Filters bills, or the log of a company's leads, by time and by the people who caused them. */
export function movedBy<Row extends { createTime: string; createId: string }>(
  rows: Row[],
  { startDatetime, endDatetime, createId, departmentIdList }: BillQuery,
  firm: Firm,
): Row[] {
  // A single id works like a list of one. Without a value there is no filter, but an empty list
  // still counts as one and lets no row through.
  const departments = departmentIdList && [departmentIdList].flat().flatMap((one) => subtree(firm, one));
  const isThere = (id: string) =>
    departments?.includes(firm.employees.find(({ employeeId }) => employeeId === id)?.departmentId ?? '');
  // Times are compared as texts, so both sides need the same format; rows exactly at a bound stay
  // in. "E1|E2" as createId keeps the rows of both people.
  return rows.filter(
    (one) =>
      (!startDatetime || one.createTime >= startDatetime) &&
      (!endDatetime || one.createTime <= endDatetime) &&
      (!createId || createId.split('|').includes(one.createId)) &&
      (!departments || isThere(one.createId)),
  );
}

function found(query: BillQuery, user: Employee, firm: Firm) {
  const account = accountIn(query, user, firm);
  const { transactionType, businessId = '', businessIdPrefix = '' } = query;
  const own = bills(firm).filter(
    (one) =>
      one.accountType === account.accountType &&
      one.accountRelatedId === account.accountRelatedId &&
      (!transactionType || one.transactionType === Number(transactionType)) &&
      one.businessId?.includes(businessId.trim()) &&
      one.businessId.startsWith(businessIdPrefix),
  );
  return movedBy(own, query, firm);
}

export const billOperations: Operations = {
  userBalance: ({ params, user, firm }) => {
    const asked = params?.employeeId ?? user.employeeId;
    const employee = firm.employees.find(({ employeeId }) => employeeId === asked);
    refuseForeign(employee?.companyId, user);
    return balanceOf(employee ?? user, firm);
  },
  companyBalance: ({ params: { companyId }, user, firm }) => {
    refuseForeign(companyId, user);
    return { companyBalance: accountOf(companyId, firm).companyBalance };
  },
  billList: ({ params, user, firm }) => page(found(params, user, firm), params),
  billStatistics: ({ params, user, firm }) => {
    // Adds whole hundredths, so that fractions can't pile up rounding errors: 36.8 and 3 become
    // 3680 + 300 = 3980, which is 39.8. Recharges and spending add up alike unless the query gives
    // a transactionType.
    const sum = found(params, user, firm).reduce(
      (total, { changeFee, giftAmount }) => total + inHundredths(changeFee) + inHundredths(giftAmount),
      0,
    );
    return { sumFee: sum / 100 };
  },
  manualChangeBalance: ({ params, user, firm }) => {
    refuseUnlessPlatform(user);
    const fee = Number(params.changeFee);
    // Written as a negation so that NaN, from a missing fee or one that is no number, is refused
    // along with zero and negative fees.
    if (!(fee > 0)) throw new Refusal(40010, '金额错误');
    const isRecharge = Number(params.transactionType) === coinTransactions.recharge;
    const transactionType = isRecharge ? coinTransactions.recharge : coinTransactions.consumption;
    const { idPrefix: prefix = 'MURC', remark } = params;
    // Spending takes a person's gift first: with a gift of 6.5, a fee of 10 takes 3.5 from the
    // money.
    move(accountIn(params, user, firm), { transactionType, fee, prefix, remark }, user, firm);
  },
};
