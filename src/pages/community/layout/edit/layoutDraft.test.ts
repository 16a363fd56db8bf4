/*
 * Pins down how layoutDraft converts between a stored layout, its form and what is sent, along
 * with the limits and the estimated price.
 */
import { estimatedPrice, limitsOf, sentLayout, valuesOf } from './layoutDraft';

/**
 * Three pictures, so that the middle one can be dropped and the order of the rest checked.
 */
const pictures = ['a', 'b', 'c'].map((name) => ({ uid: name, src: `https://oss/${name}.jpg` }));
/**
 * The price of 0 is deliberate: the form must show it as empty.
 */
const stored = { id: 1, roomLayoutNo: 'HX1', room: 3, board: 2, toilet: 1, area: 89.5, totalPrice: 0 };

// Room counts join into '3|2|1' and come apart again as strings. Picture data that can't be parsed
// must not throw.
test('a layout goes to its form and back', () => {
  const values = valuesOf({ ...stored, picInfo: JSON.stringify(pictures) });
  expect(values).toMatchObject({ houseType: '3|2|1', area: '89.5', totalPrice: '' });
  const [first, , last] = values.picInfo ?? [];
  const sent = sentLayout({ ...values, picInfo: first && last ? [first, last] : [] });
  expect(sent).toMatchObject({ room: '3', board: '2', toilet: '1', picInfo: 'https://oss/a.jpg|https://oss/c.jpg' });
  expect(sent).not.toHaveProperty('houseType');
  expect(sentLayout(valuesOf({ ...stored, picInfo: 'damaged' })).picInfo).toBe('$');
});

// With one of the three lists missing, houseType is left out entirely.
test('the rooms of a layout are given as one', () => {
  const given = { room: [3, 2], board: [2], toilet: [1], photoInfo: ['a'], area: [89.5] };
  expect(limitsOf(given)).toEqual({ houseType: '3|2|1', picInfo: ['a'], area: [89.5] });
  expect(limitsOf({ ...given, toilet: undefined })).not.toHaveProperty('houseType');
});

// Area times average, divided by 10,000: 89.5 × 25,000 is 2,237,500, giving 223.75. An area that
// isn't a number counts as 0.
test.each([
  ['89.5', 25_000, '223.75'],
  ['100', 25_000, '250'],
  ['', 25_000, '0'],
  ['abc', 25_000, '0'],
])('a home of %s square metres', (area, averagePrice, price) => {
  expect(estimatedPrice(area, averagePrice)).toBe(price);
});
