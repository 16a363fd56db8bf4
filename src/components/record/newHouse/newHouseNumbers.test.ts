/*
 * Checks the figures and the promotion text of a new house card, rounding and missing values
 * included.
 */
import { commissionOf, completeness, promotionOf } from './newHouseNumbers';

// 24,358 yuan is 2.4358 units, shown as 2.44.
test.each([
  [15_000, 1.5],
  [24_358, 2.44],
  [11_470, 1.15],
  [20_000, 2],
  [undefined, 0],
])('a commission of %s yuan', (commission, shown) => expect(commissionOf({ commission })).toBe(shown));

// The community weighs 60 and the project 40: 0.6 × 80 + 0.4 × 50 = 68.
test.each([
  [{ rdPerfectPoint: 80, perfectPoint: 50 }, 68],
  [{ rdPerfectPoint: 75.5, perfectPoint: 60.25 }, 69.4],
  [{ perfectPoint: 50 }, 20],
])('completeness of %j', (scores, shown) => expect(completeness(scores)).toBe(shown));

test('what is signed stands first', () => {
  expect(promotionOf({ ownPromotionStatusName: '洽谈中、签约、已到期' })).toBe('签约、洽谈中、已到期');
});
