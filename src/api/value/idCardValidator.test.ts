/*
 * Checks validation of ID numbers and conversion between their two lengths, under a fixed clock
 * because future birth dates are refused.
 */
import { checkIdCardNo, getId15, getId18, getIdCardInfo, getParityBit } from './idCardValidator';

/**
 * Adds the matching check character, so that a refused row fails for its date or address code
 * alone.
 */
const checked = (digits: string) => digits + getParityBit(digits);

// Makes 20270105 today, which still passes, and 20270106 tomorrow, which doesn't.
beforeAll(() => jest.useFakeTimers({ now: new Date('2027-01-05T10:00:00') }));
afterAll(() => jest.useRealTimers());

test.each([
  ['11010519491231002X', true],
  ['11010519491231002x', true],
  ['110105194912310021', false],
  ['110105491231002', true],
  ['110105490230002', false],
  ['1101051949123100', false],
  ['11010519491231002', false],
  [checked('32050120000229246'), true],
  [checked('32050120010229246'), false],
  [checked('16050120000229246'), false],
  [checked('00050120000229246'), false],
  [checked('32050120270105246'), true],
  [checked('32050120270106246'), false],
  ['', false],
])('%s is valid: %s', (no, valid) => {
  expect(checkIdCardNo(no)).toBe(valid);
});

test('the old and the new form of a number tell the same', () => {
  const [old, now] = ['110105491231002', '11010519491231002X'];
  // The short form gains "19" after the sixth digit and a computed X at the end; the way back
  // drops both.
  expect([getId18(old), getId15(now)]).toEqual([now, old]);
  // The digit for the sex is 2, and even means female.
  for (const no of [old, now]) expect(getIdCardInfo(no)).toEqual({ gender: 'F', birthday: '1949-12-31' });
  expect([getId15('1'), getId18('1'), getIdCardInfo('1')]).toEqual([null, null, { gender: '', birthday: '' }]);
});
