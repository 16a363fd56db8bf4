/*
 * Checks how a total price and its average follow each other: for a single price, for pairs of
 * form fields, and for a whole run of edits on a new listing.
 */
import { followingPrice, type NewPrices, newPrices, otherPrice } from './prices';

// Sales count totals in units of 10,000 yuan: 3 × 10,000 / 100 = 300. The row with 2.01 guards the
// rounding, since 2.01 × 0.5 lies just below 1.005 in binary and a plain `toFixed(2)` would give
// 1.00.
test.each([
  ['sale', 'total', '3', 100, '300'],
  ['sale', 'average', '250', 100, '2.5'],
  ['sale', 'average', '250', '12', '0.3'],
  ['rent', 'total', '4000', 80, '50'],
  ['rent', 'average', '62.5', 80, '5000'],
  ['rent', 'average', '2.01', 0.5, '1.01'],
  ['sale', 'total', '12.', 100, undefined],
  ['sale', 'total', '0', 100, undefined],
  ['rent', 'total', '40.123', 80, undefined],
  ['sale', 'total', '3', undefined, undefined],
] as const)('%s: the %s %s for %s㎡ makes the other one %s', (of, typed, price, area, other) =>
  expect(otherPrice(of, typed, price, area)).toBe(other),
);

test.each([
  ['total', { total: '3' }, { average: '300' }],
  ['floorAverage', { total: '3', floorAverage: '250' }, { floorTotal: '2.5' }],
  // The other price stays.
  ['total', { total: '12.', average: '300' }, {}],
  ['buyPrice', { total: '3' }, {}],
] as const)('a change of %s in %j changes %j', (changed, prices, change) => {
  const pairs = [
    ['total', 'average'],
    ['floorTotal', 'floorAverage'],
  ] as const;
  expect(followingPrice('sale', pairs, changed, prices, 100)).toEqual(change);
});

// In the first row the total stays as typed while the area grows from 8 to 89, so the average ends
// at 2,100,000 / 89. In the sixth the emptied total hands over to the average, and area 90 makes
// it 180.
test.each([
  ['totalPrice 210, area 8, area 89', '210', '23595.51'],
  ['avgPrice 20000, area 90', '180', '20000'],
  ['area 100, avgPrice 20000, totalPrice 210', '210', '21000'],
  // A price that is half typed isn't overwritten.
  ['area 100, totalPrice 200, avgPrice 2.', '200', '2.'],
  ['area 100, totalPrice 200, totalPrice ', '', '20000'],
  ['area 100, totalPrice 200, totalPrice , area 9, area 90', '180', '20000'],
  ['avgPrice 20000, area 1.', undefined, '20000'],
])('after "%s" the total is %s and the average %s', (typed, totalPrice, avgPrice) => {
  // Each edit is stored first and then what follows from it, because `newPrices` reads the new
  // text from `prices`.
  let prices: NewPrices = {};
  for (const edit of typed.split(', ')) {
    const [field, text] = edit.split(' ') as ['area' | 'totalPrice' | 'avgPrice', string];
    prices = { ...prices, [field]: text };
    prices = { ...prices, ...newPrices(field, prices) };
  }
  expect([prices.totalPrice, prices.avgPrice]).toEqual([totalPrice, avgPrice]);
});
