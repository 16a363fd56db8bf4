/*
 * Checks when two prices start out locked, what the other one becomes, and which one holds.
 */
import { lockedChange, lockedTo, startsLocked } from './priceLock';

// 57294 × 125 / 10000 is 716.175, which equals the stored 716.18 only after rounding. Where a
// price or the area is missing, nothing contradicts the lock.
test.each([
  [{ houseAreaMin: 89, averagePrice: 12_000, referencePrice: '106.80' }, true],
  [{ houseAreaMin: 89, averagePrice: 12_000, referencePrice: 110 }, false],
  [{ houseAreaMin: 125, averagePrice: '57294.00', referencePrice: '716.18' }, true],
  [{ averagePrice: 12_000, referencePrice: 110 }, true],
  [{}, true],
])('%j starts locked: %s', (house, isLocked) => expect(startsLocked(house)).toBe(isLocked));

// The text 012 empties the other price instead of counting as 12. Without an area the other price
// isn't touched at all.
test.each([
  ['averagePrice', { averagePrice: '12000', referencePrice: '1' }, 89, { referencePrice: '106.8' }],
  ['referencePrice', { referencePrice: '100' }, '89', { averagePrice: '11235.96' }],
  ['averagePrice', { averagePrice: '012', referencePrice: '1' }, 89, { referencePrice: '' }],
  ['averagePrice', { averagePrice: '12000', referencePrice: '1' }, undefined, {}],
] as const)('a change of %s in %j with %s ㎡', (changed, prices, area, others) =>
  expect(lockedChange(changed, prices, area)).toEqual(others),
);

test.each([
  [{ averagePrice: '12000', referencePrice: '1' }, 'averagePrice'],
  [{ averagePrice: '', referencePrice: '106.8' }, 'referencePrice'],
  [{ averagePrice: '0', referencePrice: '' }, undefined],
])('locking %j holds %s', (prices, held) => expect(lockedTo(prices)).toBe(held));
