import { randomUUID } from 'node:crypto';
import { accountTypes, coinTransactions } from '@/api/record/resource/payment';
import { type Operations, Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { type Account, move, ownAccount, workAccount } from './coins';

/**
 * Holds what payOrder needs later, when it gets nothing but the prepayId.
 */
interface Order {
  account: Account;
  totalFee: number;
  user: Employee;
}

/** Orders that wait for their payment, by the number under which WeChat knows them. */
export const rechargeOrders = records(() => new Map<string, Order>());

/** WeChat tells that an order is paid; each counts once. */
export function payOrder(prepayId: string, firm: Firm): boolean {
  const order = rechargeOrders(firm).get(prepayId);
  if (!order) return false;
  rechargeOrders(firm).delete(prepayId);
  const { account, totalFee: fee, user } = order;
  move(account, { transactionType: coinTransactions.recharge, fee, prefix: 'POWX', remark: '微信充值' }, user, firm);
  return true;
}

export const rechargeOperations: Operations = {
  wechatRecharge: ({ params: { accountType, totalFee }, user, firm }) => {
    const account = Number(accountType) === accountTypes.personal ? ownAccount(user) : workAccount(user);
    // The work account depends on the user and not on the type asked for, so the two can differ;
    // then the order is refused.
    if (Number(accountType) !== account.accountType) throw new Refusal(40010, '账户类型错误');
    // Written this way round it also refuses NaN and a missing amount, which a test for "0 or
    // less" would let through.
    if (!(totalFee > 0)) throw new Refusal(40010, '充值金额错误');
    const prepayId = firm.newId('wx');
    rechargeOrders(firm).set(prepayId, { account, totalFee, user });
    // Shaped like the parameters of a WeChat payment, but the signature is just a random id.
    return {
      partnerId: '1900000109',
      prepayId,
      nonceStr: randomUUID(),
      timeStamp: String(Math.floor(Date.now() / 1000)),
      packageValue: 'Sign=WXPay',
      sign: randomUUID(),
    };
  },
};
