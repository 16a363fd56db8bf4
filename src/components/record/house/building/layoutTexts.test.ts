/*
 * Checks the short texts about a layout, with amounts given as numbers, as strings, as zero or not
 * at all.
 */
import { knownRooms, layoutPictures, layoutPriceText, layoutRooms } from './layoutTexts';

test.each([
  [{ room: 3, board: '2', toilet: 1 }, '3室2厅1卫', '3室2厅1卫'],
  [{ room: 2, board: 0, toilet: '1' }, '2室0厅1卫', '2室1卫'],
  [{ room: '0' }, '0室0厅0卫', ''],
])('rooms of %j', (layout, all, known) => {
  expect([layoutRooms(layout), knownRooms(layout)]).toEqual([all, known]);
});

// An entered price wins over the estimate, but 0 counts as not entered: 120 × 15000 / 10000 = 180.
// The estimate is rounded to one decimal, 180.477 to 180.5.
test.each([
  [{ totalPrice: '223.75', area: 89 }, 25_000, '约223.75万/套'],
  [{ area: 101.5 }, 17_781, '约180.5万/套'],
  [{ totalPrice: 0, area: '120' }, '15000', '约180万/套'],
  [{ area: 120 }, undefined, '暂无'],
  [{}, 15_000, '暂无'],
])('price of %j at %s yuan for a square metre', (layout, average, text) =>
  expect(layoutPriceText(layout, average)).toBe(text),
);

// Entries with an empty `src` are dropped, and broken text gives no pictures.
test.each([
  ['[{"src":"a"},{"src":""},{"src":"b"}]', ['a', 'b']],
  ['[{"src', []],
  [undefined, []],
])('pictures in %s', (picInfo, pictures) => expect(layoutPictures({ picInfo })).toEqual(pictures));
