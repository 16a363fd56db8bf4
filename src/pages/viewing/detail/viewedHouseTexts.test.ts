/*
 * Pins down both texts of a viewed house, from full data to none.
 */
import { addressLine, houseLine } from './viewedHouseTexts';

// In the second case equal ends make one number, and the 90 of `houseArea` isn't used; the third
// has no range and falls back to it.
test.each([
  [
    { houseAreaMin: 89, houseAreaMax: 144, roomlayoutRoom: '2|3', roomlayout: '3-2-1', decorateTypeName: '精装' },
    '89-144㎡ | 2/3室 | 3室 | 精装',
  ],
  [{ houseAreaMin: 89, houseAreaMax: 89, houseArea: 90 }, '89㎡'],
  [{ houseArea: 90, roomlayout: '3-2-1' }, '90㎡ | 3室'],
  [{}, '—'],
])('facts of %j', (house, line) => expect(houseLine(house)).toBe(line));

// The last case has a street but no region, which gives the dash.
test.each([
  [{ cityCodeName: '苏州', businessCodeName: '湖东', address: '星湖街1号' }, '苏州/湖东—星湖街1号'],
  [{ cityCodeName: '苏州' }, '苏州'],
  [{ address: '星湖街1号' }, '—'],
])('address of %j', (house, line) => expect(addressLine(house)).toBe(line));
