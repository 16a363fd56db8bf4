/*
 * Pins how durations, amounts, distances and shortened names come out, mostly as tables of input
 * and expected text.
 */
import { shortened, toMoney, toTime } from './format';
import { getDistance } from './getDistance';

test.each([
  [0, ''],
  [45, '45s'],
  [120, '2m'],
  [125, '2m5s'],
  [3600, '1h'],
  [3605, '1h5s'],
  [3725, '1h2m5s'],
])('%d seconds read %s', (seconds, text) => expect(toTime(seconds)).toBe(text));

// Amounts round towards positive infinity, so 2.341 becomes 2.35 but -2.349 becomes -2.34. With no
// decimals they go to the nearest whole number. Unreadable or missing values read as zero.
test.each<[unknown, number, string]>([
  ['7654321.891', 2, '7,654,321.90'],
  [12, 2, '12.00'],
  [2.341, 2, '2.35'],
  [1.1, 2, '1.10'],
  [0.1 + 0.2, 2, '0.30'],
  [0.001, 2, '0.01'],
  [999.999, 2, '1,000.00'],
  ['1,234', 2, '1,234.00'],
  [-1234.5, 0, '-1,234'],
  [-2.349, 2, '-2.34'],
  [1e-7, 2, '0.01'],
  ['面议', 2, '0.00'],
  [undefined, 2, '0.00'],
])('%s with %d decimals reads %s', (value, decimals, text) => expect(toMoney(value, decimals)).toBe(text));

test('distances follow the great circle', () => {
  expect(getDistance(0, 0, 0, 1)).toBe(111_320);
  expect(getDistance(31.3, 120.6, 31.3, 120.7)).toBe(9512);
  expect(getDistance(31.3, 120.6, 31.3, 120.6)).toBe(0);
});

// The emoji counts as one character, so four characters are kept whole, not cut through its two
// halves.
test('a name is shortened between its characters', () =>
  expect(['王小明', '王小明😀先生'].map((name) => shortened(name, 4))).toEqual(['王小明', '王小明😀...']));
