/*
 * Checks that a saving is given only when the price has really fallen.
 */
import { savingOf } from './savingOf';

test.each([
  ['256.5', '238.8', '17.7'],
  [300, 300, ''],
  ['300', '310', ''],
  ['300', '238.855', ''],
  ['', '238', ''],
])('from %s to %s', (originalPrice, currentPrice, discount) =>
  expect(savingOf({ originalPrice, currentPrice })).toBe(discount),
);
