/*
 * Checks both directions of `fieldValues` on the same rows: what `typedOf` makes of a record, and
 * what `sentOf` makes of the form's values.
 */
import { sentOf, typedOf } from './fieldValues';

const fields = { remark: 'text', price: 'amount', buyTime: 'date', isPublic: 'flag', isSign: 'choice' } as const;

// On the way the time of day and the key `other` are lost, and a price of 0 ends as ''.
test.each([
  [
    { remark: 'a', price: 12.5, buyTime: '2026-10-01 09:30:00', isPublic: '1', isSign: 1, other: 1 },
    { remark: 'a', price: '12.5', buyTime: '2026-10-01', isPublic: true, isSign: 1 },
    { remark: 'a', price: '12.5', buyTime: '2026-10-01 00:00:00', isPublic: 1, isSign: 1 },
  ],
  [
    { remark: null, price: 0, isPublic: '0' },
    { remark: '', price: '', buyTime: '', isPublic: false, isSign: 0 },
    { remark: '', price: '', buyTime: '', isPublic: 0, isSign: 0 },
  ],
])('%j is edited as %j and written as %j', (stored, typed, sent) => {
  expect(typedOf(stored, fields)).toEqual(typed);
  expect(sentOf(typed, fields)).toEqual(sent);
});
