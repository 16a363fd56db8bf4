/*
 * Pins down which wishes demands lists for a customer and how it writes them, and how
 * leadKindNames treats a code it has no label for. The first table narrows one full record by
 * intention; the second feeds in a few fields at a time to see gaps and zeros.
 */
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { customerIntentions } from '@/api/record/customer/customerDetail';
import { demands, leadKindNames } from './demands';

const everything: Partial<CustomerDetail> = {
  downPaymentName: '50-100万',
  downPaymentAmount: 80,
  handingOverHouseName: '现房',
  budgetMin: 120.6,
  budgetMax: 150,
  rentMin: 2000,
  trafficPreferenceName: '近地铁、近公交',
};

// rentMax is missing from the record, hence the slash in 2000-/元; 120.6 is rounded to 121.
test.each<[string, Partial<CustomerDetail>, string[]]>([
  ['without an intention everything counts', {}, ['50-100万(80)万', '现房', '121-150万', '2000-/元', '近地铁;近公交']],
  ['who rents pays no purchase', { intentionKv: customerIntentions.rent }, ['2000-/元', '近地铁;近公交']],
  [
    'who buys pays no rent',
    { intentionKv: customerIntentions.purchase },
    ['50-100万(80)万', '现房', '121-150万', '近地铁;近公交'],
  ],
])('%s', (_, intention, texts) => {
  expect(demands({ ...everything, ...intention }).map(({ text }) => text)).toEqual(texts);
});

// A zero counts as a lower limit beside a known upper one, but two zeros are no budget at all. In
// the layout, 0 halls are written as a slash.
test.each<[Partial<CustomerDetail>, string | undefined]>([
  [{ budgetMin: 0, budgetMax: 300 }, '0-300万'],
  [{ budgetMax: 300 }, '/-300万'],
  [{ budgetMin: 0, budgetMax: 0 }, undefined],
  [{ downPaymentAmount: 80 }, '—(80)万'],
  [{ sizeMax: 120 }, '/-120㎡'],
  [{ roomNum: 3, hallNum: 0, toiletNum: 2 }, '3-/-2'],
])('%j', (wish, text) => {
  expect(demands(wish)[0]?.text).toBe(text);
});

test('kinds of lead that the client does not know', () => {
  expect(leadKindNames('1-1|4-0|10-0')).toBe('去电|资源|未知');
});
