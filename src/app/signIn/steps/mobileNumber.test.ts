/*
 * Checks which digit strings count as mobile numbers, by prefix and by length, and how pasted text
 * is reduced to digits without the country's code.
 */
import { isMobileNumber, toMobileNumber } from './mobileNumber';

test.each([
  ['13800000000', true],
  ['14512345678', true],
  ['15012345678', true],
  ['16612345678', true],
  ['17812345678', true],
  ['18912345678', true],
  ['19912345678', true],
  ['14412345678', false],
  ['15412345678', false],
  ['16812345678', false],
  ['17912345678', false],
  ['19412345678', false],
  ['12812345678', false],
  ['1380000000', false],
  ['138000000000', false],
  ['1380000000a', false],
  ['', false],
])('%s: %s', (phone, expected) => expect(isMobileNumber(phone)).toBe(expected));

// The code 86 goes only when a full number of eleven digits starting with 1 follows, so 861 stays
// as it is.
test.each([
  ['+86 138-6210-0002', '13862100002'],
  ['0086 138 6210 0002', '13862100002'],
  ['1386', '1386'],
  ['861', '861'],
  ['号码', ''],
])('"%s" pasted is "%s"', (text, phone) => expect(toMobileNumber(text)).toBe(phone));
