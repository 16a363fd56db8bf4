/*
 * Checks `callFigures` with one partly filled answer and with none.
 */
import { callFigures } from './callFigures';

test('rates and averages of all ways of calling', () => {
  const figures = callFigures({
    manualTotalNumberCalls: 6,
    manualTotalDialedCustomers: 1,
    manualTotalConnected: 2,
    aiTotalNumberCalls: 3,
    aiTotalDialedCustomers: 1,
    aiTotalConnected: 1,
    numberCalls16: 1,
    totalDialOnce: 1,
    noCall: 3,
    callTime: 3725,
  });
  // The 9 calls are 6 manual and 3 by AI. The average is 3725 seconds over 3 connected calls,
  // rounded up from 1241.67.
  expect(figures).toMatchObject({ calls: 9, dialled: 2, connected: 3, rate: 33.33, average: 1242, averageTimes: 1.5 });
  expect(figures.ways).toMatchObject({ manual: { rate: 33.33 }, group: { rate: 0 } });
  expect(figures.lengths.slice(0, 2).map(({ name }) => name)).toEqual(['1-15s：1(33.3%)', '16-30s：0']);
  // The share is 3 out of 4, since those never dialled belong to the whole.
  expect(figures.frequencies.slice(-2).map(({ name }) => name)).toEqual(['5次：0', '无拨打：3(75%)']);
  expect(callFigures().frequencies[4]?.name).toBe('5次及以上：0');
});
