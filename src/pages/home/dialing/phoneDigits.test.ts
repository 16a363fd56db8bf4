/*
 * Pins how numbers are grouped, unfinished and empty ones included, and that a pasted text counts
 * only if it holds exactly eleven digits.
 */
import { inGroups, mobileIn } from './phoneDigits';

test.each([
  ['13805120001', '138 0512 0001'],
  ['13805', '138 05'],
  ['138', '138'],
  ['', ''],
])('%s reads %s', (number, read) => expect(inGroups(number)).toBe(read));

test.each([
  ['138 0512-0001', '13805120001'],
  ['电话：13805120001。', '13805120001'],
  ['+86 13805120001', undefined],
  ['1380512000', undefined],
  ['', undefined],
])('pasting "%s" gives %s', (text, number) => expect(mobileIn(text)).toBe(number));
