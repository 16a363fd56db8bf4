/*
 * Checks that place values and records turn into each other without loss, from nothing chosen to
 * all three levels.
 */
import { toPlace, toPlaceValue } from './place';

test.each([
  ['', {}],
  ['320500', { cityCode: '320500' }],
  ['320500|320571', { cityCode: '320500', areaCode: '320571' }],
  ['320500|320571|32057101', { cityCode: '320500', areaCode: '320571', businessCode: '32057101' }],
])('"%s" reads as what is chosen, and back', (value, place) => {
  expect(toPlace(value)).toEqual(place);
  expect(toPlaceValue(place)).toBe(value);
});

// Splitting gives two empty strings here, which leave no area or business circle.
test('empty parts are not chosen', () => {
  expect(toPlace('320500||')).toEqual({ cityCode: '320500' });
});
