/*
 * Checks the homes built for a three-floor building with two homes on each floor: their numbers,
 * the naming rules and missing data.
 */
import { listingRooms } from './listingRooms';

const size = { id: '1', buildingNo: 'FL1', unitNum: 2, floorTotal: 3, floorNum: 2 };
const rules = { nameRule: '1', buildingUnit: '幢', unitRule: '2', roomRule: '1' };

test('homes are counted through the whole floor', () => {
  // Unit 2 starts after the two homes of unit 1, so its places 1 and 2 become 3 and 4 on each
  // floor.
  const rooms = listingRooms({ ...size, buildingName: '001', buildingRule: JSON.stringify(rules) }, 2);
  expect(rooms.map(({ name }) => name)).toEqual(['103室', '104室', '203室', '204室', '303室', '304室']);
  expect(rooms[0]).toEqual({
    key: '1-2-1-3',
    name: '103室',
    fullName: '1幢-B单元-103室',
    room: { buildingNo: 'FL1', buildingName: '1', unitNumber: '2', floorNum: '1', roomNumber: '3' },
  });
});

// Without a buildingRule, 007 becomes 7 and place 2 of floor 3 reads 302室.
test.each([
  [{ buildingName: 'A-1座', buildingRule: '{"nameRule":"2","roomRule":"4"}' }, 'A-1座-1单元-3-B室', 'A-1座-1-3-2'],
  [{ buildingName: '007' }, '7-1单元-302室', '7-1-3-2'],
])('the last home of %j is %s', (building, fullName, key) =>
  expect(listingRooms({ ...size, ...building }, 1).at(-1)).toMatchObject({ fullName, key }),
);

test('a building without floors has none', () =>
  expect(listingRooms({ ...size, floorTotal: undefined }, 1)).toEqual([]));
