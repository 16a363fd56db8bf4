import { mustBePaid, type PaymentNeeded } from '@/api/record/resource/payment';
import { transferMarks, transferRefusals } from '@/api/record/resource/transfer';
import type { ApiResponse } from '@/api/request';
import { coinBalance } from '@/api/value/coinBalance';
import { readJson } from '@/api/value/readJson';
import { type BlockedAction, blockedCustomers } from '../BlockedActionNotice';

const { tooFewCoins, privateUntracked, publicUntracked, testLead, leadGone } = transferRefusals;

/** What the firm asks for before its agents get new customers. */
interface TrackingRule {
  /** Hours. */
  entryTime?: number;
  contactNum?: number;
  recording?: unknown;
  teamwork?: unknown;
}

export type RefusedTransfer =
  /** The user can pay, or is short of coins. */
  | { kind: 'pay' | 'short'; payment: PaymentNeeded }
  | { kind: 'blocked'; notice: BlockedAction }
  /** `mark` tells the screen that shows the lead what has become of it. */
  | { kind: 'failed'; reason: string; mark?: (typeof transferMarks)[keyof typeof transferMarks] };

/** What follows from the backend's refusal to turn a lead into a customer or listing. */
export function refusedTransfer({ code, data, message }: ApiResponse): RefusedTransfer {
  const reason = message || '未知原因';
  const refusal = Number(code);
  if (refusal === mustBePaid) {
    const payment = readJson<PaymentNeeded>(data);
    if (!payment.chargeFee) return { kind: 'failed', reason };
    return { kind: payment.chargeFee > coinBalance(payment.payAccountBalanceDTO) ? 'short' : 'pay', payment };
  }
  if (tooFewCoins.includes(refusal)) return { kind: 'short', payment: readJson<PaymentNeeded>(data) };
  if (refusal === privateUntracked) return { kind: 'blocked', notice: untracked('私客', data) };
  if (refusal === publicUntracked) return { kind: 'blocked', notice: untracked('公客', data) };
  if (refusal === testLead) return { kind: 'failed', reason, mark: transferMarks.test };
  if (refusal === leadGone) return { kind: 'failed', reason, mark: transferMarks.gone };
  return { kind: 'failed', reason };
}

function untracked(kind: string, data: unknown): BlockedAction {
  const { rule, myCustomerNoList } = readJson<{ rule: TrackingRule; myCustomerNoList: object }>(data);
  const calls = `${rule?.entryTime || 0}h内${rule?.contactNum || 0}次以上的通话`;
  const wanted = [calls, rule?.recording && '录音', rule?.teamwork && '多人配合'];
  return {
    title: '暂时无法转客户',
    desc: `您名下有不符合${kind}跟踪要求的客户（${wanted.filter(Boolean).join('/')}）`,
    customers: blockedCustomers(myCustomerNoList),
  };
}
