import type { Amount } from '@/api/record/amount';
import type { SoloColumn, SoloOther, SoloPriceRule } from '@/api/record/resource/soloPrices';
import { knownAmount } from '@/api/value/knownAmount';
import { amountIn } from '@/components/form/text/amounts';
import { tenthsOf } from '../discount';

/** City code of the prices that hold where a city has none of its own. */
export const everywhere = '0';

export const soloColumns: readonly { key: SoloColumn; title: string }[] = [
  { key: 'resourceConfig', title: '资源' },
  { key: 'appointmentConfig', title: '预约用户' },
  { key: 'websiteUserConfig', title: '400' },
];

/** The kinds of house that a lead can be about, with the fields of their prices now and before. */
export const priceKinds = [
  { name: '新房', now: 'nhDiscountPrice', before: 'nhPrice' },
  { name: '二手房', now: 'shDiscountPrice', before: 'shPrice' },
  { name: '租房', now: 'rentDiscountPrice', before: 'rentPrice' },
] as const;

/** The price in tenths of the old one; nothing as long as one of the prices makes no sense. */
export function soloDiscount(rule: SoloPriceRule, { now, before }: (typeof priceKinds)[number]): number | undefined {
  const [price, was] = [amountIn(rule[now]), amountIn(rule[before])];
  return price && was && was >= price ? tenthsOf(price, was) : undefined;
}

/** As the cards show an amount. */
export const shownAmount = (amount?: Amount): Amount => knownAmount(amount) ?? '—';

/** The stored share in per cent, as the cards show it. */
export const toPercent = (share?: Amount) =>
  share === undefined || share === '' ? undefined : Math.round(Number(share) * 10_000) / 100;

/** The share of 1 that is stored, without the rounding errors of binary fractions. */
export const toShare = (percent?: Amount) => Number((Number(percent) / 100).toPrecision(12));

interface Field<Values> {
  key: keyof Values;
  name: string;
  whole?: boolean;
  most?: number;
}

export const ruleFields: readonly Field<SoloPriceRule>[] = [
  ...priceKinds.flatMap(({ name, now, before }) => [
    { key: now, name: `${name}现价` },
    { key: before, name: `${name}原价` },
  ]),
  { key: 'transferCustomerNumber', name: '转客户次数', whole: true },
  { key: 'delayTime', name: '延迟时间' },
];

export const otherFields: readonly Field<SoloOther>[] = [
  { key: 'proportional', name: '抽成比例', most: 100 },
  { key: 'searchConditions', name: '查号金额' },
];

/** What is wrong with the amounts that were entered. */
export const wrongAmounts = <Values extends object>(fields: readonly Field<Values>[], values: Values): string[] =>
  fields.flatMap(({ key, name, whole, most = Number.POSITIVE_INFINITY }) => {
    const typed = String(values[key] ?? '');
    if (!typed) return [`${name}不得为空`];
    const isNumber = (whole ? /^\d+$/ : /^\d+(\.\d+)?$/).test(typed);
    return isNumber && Number(typed) <= most ? [] : [`${name}填写错误`];
  });
