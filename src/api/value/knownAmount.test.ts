/*
 * Checks that amounts lose rounding noise and trailing zeros, and that zero, empty, null and
 * unreadable ones come out as undefined, without a unit.
 */
import { knownAmount, measured } from './knownAmount';

test.each([
  [88.5, 88.5],
  ['88.50', 88.5],
  [28.299999999999997, 28.3],
  [12_345_678.91, 12_345_678.91],
  [-3, -3],
  ['0.00', undefined],
  ['0', undefined],
  ['', undefined],
  ['面议', undefined],
  [null, undefined],
])('of %j is known %j', (amount, known) => expect(knownAmount(amount)).toBe(known));

test('only what is known has a unit', () =>
  expect([measured('98.50', '㎡'), measured('0.0', '㎡')]).toEqual(['98.5㎡', undefined]));
