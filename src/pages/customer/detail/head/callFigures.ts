import type { CustomerCalls } from '@/api/record/customer/customerDetail';

/** A share as percent, with two decimals at most: 0.125 is 12.5%. */
const percentOf = (share?: number) => (share ? `${Number((share * 100).toFixed(2))}%` : '0');

/** How much the customer was called. Each figure is a pair: by the user's company, and by all companies. */
export function callFigures(calls?: CustomerCalls) {
  const { todayCallsTotal, todayCallsAllTotal, callsTotal, callsAllsTotal } = calls ?? {};
  const pair = (own: string | number = 0, all: string | number = 0) => (calls === undefined ? '—' : `${own}/${all}`);
  return [
    { label: '今日通话(次)', tip: '本公司今日通话/平台今日通话', value: pair(todayCallsTotal, todayCallsAllTotal) },
    {
      label: '接通率(%)',
      tip: '本公司今日接通率(%)/平台历史接通率(%)',
      value: pair(percentOf(calls?.callsThroughRate), percentOf(calls?.callsAllThroughRate)),
    },
    { label: '总通话(次)', tip: '本公司总通话(次)/平台总通话(次)', value: pair(callsTotal, callsAllsTotal) },
    // The backend doesn't count these.
    { label: '有效维护', tip: '本公司手动录入跟进有效维护/平台手动录入跟进有效维护', value: '0/0' },
  ];
}
