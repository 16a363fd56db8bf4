import type { PayAccountBalance, PaymentNeeded } from '@/api/record/resource/payment';
import { type Operations, Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { personnelOf } from '../organization/employeeOperations';

/** What employees were given for bringing in others, by employee id; it is spent first. */
const gifts = records(() => new Map<string, number>());
const startGift = 6.5;

/** What companies have, by company id: coins, and leads from the packages that they bought. */
const accounts = records(() => new Map<string, { companyBalance: number; leadsLeft: number }>());

export function accountOf(companyId: string, firm: Firm) {
  const account = accounts(firm).get(companyId) ?? { companyBalance: 12_680.5, leadsLeft: 320 };
  accounts(firm).set(companyId, account);
  return account;
}

export function balanceOf(user: Employee, firm: Firm): PayAccountBalance {
  const { userBalance } = personnelOf(user, firm);
  return { userBalance, userGiftAmount: gifts(firm).get(user.employeeId) ?? startGift };
}

const inHundredths = (coins = 0) => Math.round(coins * 100);

/** Takes the fee once the user has agreed to it; until then, and when the coins are too few, it refuses. */
export function charge(fee: number, hasAgreed: boolean, user: Employee, firm: Firm) {
  const payAccountBalanceDTO = balanceOf(user, firm);
  const userBalance = inHundredths(payAccountBalanceDTO.userBalance);
  const gift = inHundredths(payAccountBalanceDTO.userGiftAmount);
  const needed: PaymentNeeded = { chargeFee: fee, payAccountBalanceDTO };
  if (!hasAgreed) throw new Refusal(143000, '此操作需要支付Tesmora币', JSON.stringify(needed));
  const rest = userBalance + gift - inHundredths(fee);
  if (rest < 0) throw new Refusal(142000, '个人余额不足', JSON.stringify(needed));
  const giftLeft = Math.max(0, gift - inHundredths(fee));
  gifts(firm).set(user.employeeId, giftLeft / 100);
  personnelOf(user, firm).userBalance = (rest - giftLeft) / 100;
}

export const coins: Operations = {
  userBalance: ({ params, user, firm }) => {
    const asked = params?.employeeId ?? user.employeeId;
    const employee = firm.employees.find((one) => one.employeeId === asked && one.companyId === user.companyId);
    if (!employee) throw new Refusal(40040, '账户不存在');
    return balanceOf(employee, firm);
  },
};
