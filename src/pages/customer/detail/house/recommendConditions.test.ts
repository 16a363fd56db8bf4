/*
 * Checks which values and check marks `recommendConditions` derives from a customer's wishes, with
 * the clock stopped because the handover range starts at the current time.
 */
import { recommendConditions } from './recommendConditions';

const now = '2026-03-31 10:00:00';
// Months count from 0, so this is 31 March. Six months later would be 31 September, which dayjs
// cuts to the 30th; twelve months later the 31st exists again.
beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 2, 31, 10) }));
afterAll(() => jest.useRealTimers());

/**
 * An unknown label gives two undefined values, which match none of the expectations below.
 */
const conditionOf = (wishes: Parameters<typeof recommendConditions>[0], label: string) => {
  const found = recommendConditions(wishes).find((one) => one.label === label);
  return [found?.value, found?.check];
};

// The last code isn't in the table of months: it yields no value, yet the condition stays checked
// because the customer does have a wish.
test.each([
  ['KV623456142135132160846', `*|${now}`],
  ['KV1560165502917206019', `${now}|2026-09-30 10:00:00`],
  ['KV623456163773546496952', `${now}|2027-03-31 10:00:00`],
  ['KV1601151461368872962', `${now}|2027-09-30 10:00:00`],
  ['KV1', undefined],
])('a house handed over by %s is ready %s', (handingOverHouse, value) => {
  expect(conditionOf({ handingOverHouse }, '交房')).toEqual([value, true]);
});

// A minimum of 0 counts as a missing end, just like undefined.
test('a range counts only with both ends', () => {
  expect(conditionOf({ budgetMin: 100 }, '预算')).toEqual([undefined, false]);
  expect(conditionOf({ budgetMin: 0, budgetMax: 200 }, '预算')).toEqual([undefined, false]);
  expect(conditionOf({ sizeMin: 80, sizeMax: 120 }, '面积')).toEqual(['80|120', true]);
});
