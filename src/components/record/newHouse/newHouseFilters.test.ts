/*
 * Checks what `formatFilter` sends for given filter values: delivery stages as time ranges,
 * renamed prices and sizes, and joined choices.
 */
import { type NewHouseValues, newHouseFilters } from './newHouseFilters';

// Months count from 0, so this is 15 March 2025 at 10:00; the delivery ranges are reckoned from
// it.
beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 2, 15, 10) }));
// Gives the real clock back once the cases are done.
afterAll(() => jest.useRealTimers());

test.each<[string, NewHouseValues, object]>([
  ['ready', { deliveryTime: ['1'] }, { deliveryTime: '*|2025-03-15 23:59:59' }],
  ['nearly ready', { deliveryTime: ['2'] }, { deliveryTime: '2025-03-16 00:00:00|2025-09-15 23:59:59' }],
  ['under construction', { deliveryTime: ['3'] }, { deliveryTime: '2025-09-16 00:00:00|*' }],
  [
    'prices and size',
    { totalPrice: ['100|150'], averagePrice: ['0|10000'], area: ['70|90'] },
    { referencePrice: '100|150', averagePrice: '0|10000', houseArea: '70|90' },
  ],
  [
    'what is sent as chosen',
    { codes: '320500', fuzzySearch: '湖', sellStatus: ['KV1', 'KV2'], sort: ['dynamicTime:desc'] },
    { cityCode: '320500', fuzzySearch: '湖', sellStatus: 'KV1,KV2', sort: 'dynamicTime:desc' },
  ],
])('%s', (_case, values, params) => {
  // `toEqual` passes over undefined keys, so a case names only the parameters that it fills.
  expect(newHouseFilters.formatFilter(values, 'me')).toEqual(params);
});
