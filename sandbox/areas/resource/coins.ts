import { soloCompanyId } from '@/api/appConfig';
import type { BillRecord, BillType } from '@/api/record/resource/bills';
import { tooFewCoins } from '@/api/record/resource/lead';
import {
  type AccountType,
  accountTypes,
  type CoinTransaction,
  coinTransactions,
  type PayAccountBalance,
  type PaymentNeeded,
} from '@/api/record/resource/payment';
import { Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { wuxi } from '../organization/companies';
import { companyRecords } from '../organization/companyRecords';
import { personnelOf } from '../organization/employeeOperations';

/** Whose coins: a company's, or an employee's. */
export interface Account {
  accountType: AccountType;
  accountRelatedId: string;
}

/** A movement of coins as its bill tells it. */
interface Movement {
  transactionType: CoinTransaction;
  fee: number;
  /** The bill's number begins with it. */
  prefix: string;
  remark?: string;
}

interface Bill extends BillRecord, Account {
  createTime: string;
  createId: string;
}

/** What employees were given for bringing in others, by employee id; it is spent first. */
const gifts = records(() => new Map<string, number>());
const startGift = 6.5;

/** What companies have, by company id: coins, and leads from the packages that they bought. One is short of coins. */
const accounts = records(
  (firm) =>
    new Map(
      companyRecords(firm).flatMap(({ companyId, settleNode }) => {
        const account =
          companyId === wuxi ? { companyBalance: 860.5, leadsLeft: 120 } : { companyBalance: 12_680.5, leadsLeft: 320 };
        return settleNode ? [] : [[companyId, account]];
      }),
    ),
);

/** The account of a company, which is empty for one that was settled later. */
export function accountOf(companyId: string, firm: Firm) {
  const account = accounts(firm).get(companyId) ?? { companyBalance: 0, leadsLeft: 0 };
  accounts(firm).set(companyId, account);
  return account;
}

export function balanceOf(user: Employee, firm: Firm): PayAccountBalance {
  const { userBalance } = personnelOf(user, firm);
  return { userBalance, userGiftAmount: gifts(firm).get(user.employeeId) ?? (user.joinedAt ? 0 : startGift) };
}

export const ownAccount = ({ employeeId }: Employee): Account => ({
  accountType: accountTypes.personal,
  accountRelatedId: employeeId,
});

/** The account that an employee works with and recharges: single agents have only their own. */
export const workAccount = (user: Employee): Account =>
  user.companyId === soloCompanyId
    ? ownAccount(user)
    : { accountType: accountTypes.company, accountRelatedId: user.companyId };

export const inHundredths = (coins = 0) => Math.round(coins * 100);

/** What an account holds, in hundredths; `keep` writes new amounts. */
function holdings({ accountType, accountRelatedId }: Account, firm: Firm) {
  if (accountType === accountTypes.company) {
    const account = accountOf(accountRelatedId, firm);
    const keep = (money: number) => {
      account.companyBalance = money / 100;
    };
    return { money: inHundredths(account.companyBalance), gift: 0, keep };
  }
  const owner = firm.employees.find(({ employeeId }) => employeeId === accountRelatedId);
  if (!owner) throw new Refusal(40040, '账户不存在');
  const { userBalance, userGiftAmount } = balanceOf(owner, firm);
  const keep = (money: number, gift: number) => {
    personnelOf(owner, firm).userBalance = money / 100;
    gifts(firm).set(accountRelatedId, gift / 100);
  };
  return { money: inHundredths(userBalance), gift: inHundredths(userGiftAmount), keep };
}

/** The only function that changes what an account holds: it also writes the bill, and refuses to go below zero. */
export function move(account: Account, { fee, prefix, ...told }: Movement, by: Employee, firm: Firm) {
  const { money, gift, keep } = holdings(account, firm);
  const amount = inHundredths(fee);
  const isSpent = told.transactionType === coinTransactions.consumption;
  const fromGift = isSpent ? Math.min(gift, amount) : 0;
  const moneyAfter = isSpent ? money - (amount - fromGift) : money + amount;
  if (moneyAfter < 0) throw new Refusal(tooFewCoins, 'Tesmora币余额不足');
  keep(moneyAfter, gift - fromGift);
  const id = firm.newId(prefix);
  bills(firm).unshift({
    ...account,
    ...told,
    id,
    businessId: id,
    changeFee: (amount - fromGift) / 100,
    giftAmount: fromGift / 100,
    beforeBalance: money / 100,
    beforeGiftAmount: gift / 100,
    afterBalance: moneyAfter / 100,
    afterGiftAmount: (gift - fromGift) / 100,
    createTime: timeText(),
    createId: by.employeeId,
  });
}

/** What a charge is for. */
interface Charged {
  prefix: BillType;
  remark: string;
}

const conversion: Charged = { prefix: 'POCMP', remark: '转客户' };

/** Takes the fee from the user's own coins. Refuses until the user has agreed to it, and when there are too few. */
export function charge(fee: number, hasAgreed: boolean, user: Employee, firm: Firm, what = conversion) {
  const payAccountBalanceDTO = balanceOf(user, firm);
  const { userBalance, userGiftAmount } = payAccountBalanceDTO;
  const needed: PaymentNeeded = { chargeFee: fee, payAccountBalanceDTO };
  if (!hasAgreed) throw new Refusal(143000, '此操作需要支付Tesmora币', JSON.stringify(needed));
  if (inHundredths(userBalance) + inHundredths(userGiftAmount) < inHundredths(fee))
    throw new Refusal(142000, '个人余额不足', JSON.stringify(needed));
  move(ownAccount(user), { transactionType: coinTransactions.consumption, fee, ...what }, user, firm);
}

/**
 * Takes the fee from the account that the user works with and recharges, without asking; refuses with `tooFewCoins`
 * when it holds less than the fee, or than `least`.
 */
export function chargeWork(fee: number, what: Charged, user: Employee, firm: Firm, least = fee) {
  const account = workAccount(user);
  const { money, gift } = holdings(account, firm);
  if (money + gift < inHundredths(least)) throw new Refusal(tooFewCoins, `Tesmora币不足${least}元`);
  move(account, { transactionType: coinTransactions.consumption, fee, ...what }, user, firm);
}

type Past = [days: number, type: CoinTransaction, fee: number, prefix: string, remark?: string];

const { recharge, consumption, refund } = coinTransactions;

/** What companies did in a month, newest first. */
const month: Past[] = [
  [1, consumption, 36.8, 'POTF', '虚拟小号通话费'],
  [2, consumption, 3, 'PORP', '获取疑似号码'],
  [5, refund, 120, 'PORP', '资源失效退款'],
  [8, consumption, 2400, 'PORP', '购买资源包'],
  [11, consumption, 45.65, 'POSF'],
  [14, consumption, 1200, 'POBF', '搜索推广，园区新盘计划，含品牌词与竞品词两个单元的点击费用'],
  [20, recharge, 3500, 'POWX', '微信充值'],
];
const companyPast = [0, 30, 60].flatMap((ago) => month.map(([days, ...rest]): Past => [days + ago, ...rest]));

/** Newest first. What accounts held before follows from what they hold now. */
export const bills = records((firm): Bill[] => {
  const companyBills = firm.companies
    .filter(({ companyId }) => companyId !== soloCompanyId)
    .flatMap(({ companyId }) => {
      const staff = firm.employees.filter((one) => one.companyId === companyId);
      return pastOf({ accountType: accountTypes.company, accountRelatedId: companyId }, companyPast, staff, firm);
    });
  const ownBills = firm.employees.flatMap((employee) => {
    const { userBalance = 0 } = balanceOf(employee, firm);
    const recharged = userBalance < 400 ? 500 : 2000;
    const past: Past[] = [
      [6, consumption, recharged - userBalance, 'POCMP', '转客户'],
      [24, recharge, recharged, 'POWX', '微信充值'],
    ];
    return pastOf(ownAccount(employee), past, [employee], firm);
  });
  return [...companyBills, ...ownBills].sort((one, other) => (one.createTime < other.createTime ? 1 : -1));
});

function pastOf(account: Account, past: Past[], staff: Employee[], firm: Firm): Bill[] {
  const { money, gift } = holdings(account, firm);
  let after = money;
  return past.map(([days, transactionType, fee, prefix, remark], i) => {
    const amount = inHundredths(fee);
    const before = transactionType === consumption ? after + amount : after - amount;
    const id = firm.newId(prefix);
    const bill: Bill = {
      ...account,
      id,
      businessId: id,
      transactionType,
      changeFee: amount / 100,
      beforeBalance: before / 100,
      beforeGiftAmount: gift / 100,
      afterBalance: after / 100,
      afterGiftAmount: gift / 100,
      createTime: timeText(firm.openedAt - days * day),
      createId: staff[i % staff.length]?.employeeId ?? '',
      remark,
    };
    after = before;
    return bill;
  });
}
