/*
 * Checks the price rules through their public helpers: which entries are refused and with what
 * message, when a discount can be given, and how a share turns into per cent and back.
 */
import { otherFields, priceKinds, ruleFields, soloDiscount, toPercent, toShare, wrongAmounts } from './soloPrices';

/**
 * The number 0 counts as filled in, because the check looks at the text '0'.
 */
const right = Object.fromEntries(ruleFields.map(({ key }) => [key, 0]));

test.each([
  [right, []],
  [
    { ...right, nhPrice: '1.2.3', delayTime: '', shPrice: '-1' },
    ['新房原价填写错误', '二手房原价填写错误', '延迟时间不得为空'],
  ],
  [{ ...right, transferCustomerNumber: '1.5', nhPrice: '1.5', delayTime: '1.5' }, ['转客户次数填写错误']],
])('of the prices %j is wrong %j', (rule, errors) => expect(wrongAmounts(ruleFields, rule)).toEqual(errors));

test.each([
  [{ proportional: '100', searchConditions: 0 }, []],
  [{ proportional: '100.1', searchConditions: '2元' }, ['抽成比例填写错误', '查号金额填写错误']],
])('of the other settings %j is wrong %j', (settings, errors) =>
  expect(wrongAmounts(otherFields, settings)).toEqual(errors),
);

// A price above the old one, such as 12 of 10, gives undefined, while equal prices give the full
// 10 tenths.
test.each([
  [8, 10, 8],
  ['6.5', 10, 6.5],
  [10, 10, 10],
  [12, 10, undefined],
  ['05', 10, undefined],
  ['8.125', 10, undefined],
])('%s of %s leaves %s tenths', (nhDiscountPrice, nhPrice, tenths) =>
  expect(soloDiscount({ nhDiscountPrice, nhPrice }, priceKinds[0])).toBe(tenths),
);

test('a share reads as per cent', () => expect([0.155, 0, undefined].map(toPercent)).toEqual([15.5, 0, undefined]));

test('a share is stored as exactly as it was typed', () =>
  expect(['12.345', '12.3', 100].map(toShare)).toEqual([0.12345, 0.123, 1]));
