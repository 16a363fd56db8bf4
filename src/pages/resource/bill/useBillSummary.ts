/*
 * Works out two figures for a bill query, as money text: the sum of the bills and the balance of
 * the account. The query decides which records get a fetchName. The sum needs a transaction type,
 * and the balance comes from the user's record for a personal account, otherwise from the
 * company's. For `packageLog` none of the three gets one.
 */
import { type BillQuery, packageLog } from '@/api/record/resource/bills';
import { accountTypes } from '@/api/record/resource/payment';
import { coinBalance } from '@/api/value/coinBalance';
import { toMoney } from '@/api/value/format';
import { useRecord } from '@/components/record/useRecord';

/** What the bills of a kind add up to, and what the account holds. */
export function useBillSummary(query: BillQuery) {
  const { accountType, accountRelatedId: employeeId, companyId = '', transactionType } = query;
  const isLog = transactionType === packageLog;
  const isOwn = accountType === accountTypes.personal;
  const total = useRecord({ fetchName: transactionType && !isLog ? 'billStatistics' : undefined, params: query });
  const own = useRecord({ fetchName: isOwn && !isLog ? 'userBalance' : undefined, params: { employeeId } });
  const company = useRecord({ fetchName: isOwn || isLog ? undefined : 'companyBalance', params: { companyId } });
  // Stays undefined until data is there, whereas a loaded company without a balance counts as 0.
  // The dash below depends on that difference.
  const coins = isOwn ? own.data && coinBalance(own.data) : company.data && (company.data.companyBalance ?? 0);
  return {
    total: total.data ? toMoney(total.data.sumFee) : '—',
    balance: coins === undefined ? '—' : toMoney(coins),
    /** Reloads the sums, except those that are loading already. */
    refresh() {
      for (const record of [total, own, company]) if (!record.loading) record.refresh();
    },
  };
}
