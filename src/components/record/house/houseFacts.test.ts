/*
 * Checks the short texts made of a house's size and place, also when parts are missing.
 */
import { placeLine, sizeFacts } from './houseFacts';

// Equal ends such as 89 and "89.0" shrink to one number; a missing end drops the area.
test.each([
  [{ houseAreaMin: 89, houseAreaMax: 144, roomlayoutRoom: '2|3' }, ['89-144㎡', '2/3室']],
  [{ houseAreaMin: 89, houseAreaMax: '89.0', roomlayoutRoom: [2, 3] }, ['89㎡', '2/3室']],
  [{ houseAreaMin: 89, roomlayoutRoom: '' }, []],
])('size of %j', (house, facts) => expect(sizeFacts(house)).toEqual(facts));

test.each([
  [{ cityCodeName: '苏州', businessCodeName: '湖东', address: '星湖街1号' }, '苏州/湖东-星湖街1号'],
  [{ address: '星湖街1号' }, '星湖街1号'],
  [{ cityCodeName: '苏州', businessCodeName: '湖东' }, '苏州/湖东'],
  [{}, ''],
])('place of %j', (house, line) => expect(placeLine(house)).toBe(line));
