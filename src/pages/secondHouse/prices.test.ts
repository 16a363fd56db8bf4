import { followingPrice, newPrices, otherPrice } from './prices';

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

test.each([
  // The total was typed first, and the area is typed digit by digit.
  [{ area: '8', totalPrice: '210' }, 'totalPrice', { avgPrice: '262500' }],
  [{ area: '89', totalPrice: '210', avgPrice: '262500' }, 'totalPrice', { avgPrice: '23595.51' }],
  [{ area: '100', avgPrice: '20000' }, 'avgPrice', { totalPrice: '200' }],
  // A layout gives an area to what was there before.
  [{ area: '90', totalPrice: '180' }, undefined, { avgPrice: '20000' }],
  [{ area: '90', totalPrice: '1', avgPrice: '20000' }, undefined, { totalPrice: '180' }],
  [{ area: '100', totalPrice: '', avgPrice: '20000' }, 'totalPrice', { totalPrice: '200' }],
  [{ area: '1.', avgPrice: '20000', totalPrice: '2' }, 'avgPrice', {}],
  [{ totalPrice: '210' }, 'totalPrice', {}],
] as const)('of %j the %s stays', (prices, typedLast, change) => expect(newPrices(prices, typedLast)).toEqual(change));
