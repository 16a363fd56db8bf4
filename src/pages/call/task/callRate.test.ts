/*
 * Pins the rounding, the dropped trailing zeros and the cases that give no rate.
 */
import { callRate } from './callRate';

test.each([
  [1, 3, 2, '33.33%'],
  [1, 3, 1, '33.3%'],
  [10, 40, 1, '25%'],
  [0, 5, 2, undefined],
  ['0', '0', 2, undefined],
  [2, undefined, 2, undefined],
  [3, 0, 2, undefined],
])('%s of %s', (answered, made, digits, rate) => expect(callRate(answered, made, digits)).toBe(rate));
