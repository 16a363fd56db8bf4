/*
 * Turns a customer's stored wishes into short texts, each with its kind, and codes of lead kinds
 * into labels. demands builds a table with a condition and a text for each kind, then keeps the
 * rows whose condition is truthy, so the result follows the order of the table. The small helpers
 * above it format lists and amounts.
 */
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { customerIntentions } from '@/api/record/customer/customerDetail';
import { knownAmount } from '@/api/value/knownAmount';

export type DemandKind =
  | 'downPayment'
  | 'handingOver'
  | 'propertyType'
  | 'reasons'
  | 'budget'
  | 'rent'
  | 'size'
  | 'layout'
  | 'payMethod'
  | 'traffic'
  | 'decorate';

/**
 * '近地铁、近公交' becomes '近地铁;近公交'; undefined passes through.
 */
const listed = (names?: string) => names?.replaceAll('、', ';');
/**
 * Tests for undefined and null rather than for falsy values, so that a minimum of 0 is kept: 0 and
 * 300 give 0-300, a missing minimum gives /-300.
 */
const rounded = (amount?: number | null) =>
  amount === undefined || amount === null ? '/' : Math.round(Number(amount));

const isAnyKnown = (...amounts: (number | undefined)[]) => amounts.some(knownAmount);
/**
 * Unlike rounded, this leaves the decision to knownAmount, so 3 rooms, 0 halls and 2 toilets give
 * 3-/-2.
 */
const joined = (...amounts: (number | undefined)[]) => amounts.map((one) => knownAmount(one) ?? '/').join('-');

/** What the customer looks for, as far as it is known and makes sense for the purchase or the rent they want. */
export function demands(info: Partial<CustomerDetail>): { kind: DemandKind; text: string }[] {
  const { intentionKv, downPaymentName, downPaymentAmount, budgetMin, budgetMax, rentMin, rentMax } = info;
  const { sizeMin, sizeMax, roomNum, hallNum, toiletNum } = info;
  // Buying and renting are each ruled out only by the opposite intention, so a customer without an
  // intention gets the wishes for both.
  const buys = intentionKv !== customerIntentions.rent;
  const rents = intentionKv !== customerIntentions.purchase;
  // 80 gives (80)万, which is put after the name of the down payment, or after a dash if there is
  // no name.
  const amount = knownAmount(downPaymentAmount) ? `(${knownAmount(downPaymentAmount)})万` : '';
  // Rows hold kind, condition and text. The text is built even when the condition fails, so it has
  // to cope with missing fields.
  const found: [DemandKind, unknown, string?][] = [
    ['downPayment', buys && (downPaymentName || amount), `${downPaymentName || '—'}${amount}`],
    ['handingOver', buys && info.handingOverHouseName, info.handingOverHouseName],
    ['propertyType', info.propertyTypeName, listed(info.propertyTypeName)],
    ['reasons', info.reasonsBuyingHouseName, info.reasonsBuyingHouseName],
    ['budget', buys && isAnyKnown(budgetMin, budgetMax), `${rounded(budgetMin)}-${rounded(budgetMax)}万`],
    ['rent', rents && isAnyKnown(rentMin, rentMax), `${joined(rentMin, rentMax)}元`],
    ['size', isAnyKnown(sizeMin, sizeMax), `${joined(sizeMin, sizeMax)}㎡`],
    ['layout', isAnyKnown(roomNum, hallNum, toiletNum), joined(roomNum, hallNum, toiletNum)],
    ['payMethod', info.payMethodName, info.payMethodName],
    ['traffic', info.trafficPreferenceName, listed(info.trafficPreferenceName)],
    ['decorate', info.decorateTypeName, listed(info.decorateTypeName)],
  ];
  return found.flatMap(([kind, isKnown, text = '']) => (isKnown ? [{ kind, text }] : []));
}

/**
 * A code that is not listed here still keeps its place in the text from leadKindNames: 1-1|10-0
 * gives 去电|未知.
 */
const leadKindLabels: Record<string, string | undefined> = {
  '0-0': '手动',
  '1-1': '去电',
  '1-2': '来电',
  '2-0': '预约用户',
  '3-0': '网站用户',
  '4-0': '资源',
  '5-0': '加盟',
};

/** What kinds of lead the customer came from. */
export const leadKindNames = (keyType: string) =>
  keyType
    .split('|')
    .map((key) => leadKindLabels[key] ?? '未知')
    .join('|');
