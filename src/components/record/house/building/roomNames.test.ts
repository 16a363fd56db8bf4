/*
 * Follows homes between their keys and their names in both directions: keys are turned into names,
 * layouts and card texts, and buildings into the labels and keys that wheels offer. The shared
 * `buildings` mix numbered names, names in words and rules that can't be read, since each takes
 * another way through the naming.
 */
import type { BuildingRecord } from '@/api/record/community/building';
import { buildingsOffered, formatRoomName, roomFacts, roomsOffered, unitsOffered } from './roomNames';

const building = (buildingName: string, rules: object | string = {}, more: Partial<BuildingRecord> = {}) => ({
  id: buildingName,
  buildingNo: buildingName,
  buildingName,
  buildingRule: typeof rules === 'string' ? rules : JSON.stringify(rules),
  ...more,
});

const buildings = [
  building('001', { nameRule: '1', buildingUnit: '栋', unitRule: '3', roomRule: '2' }),
  building('A座', { nameRule: '2', buildingUnit: '幢', unitRule: '2', roomRule: '4' }),
  building('A-1座', { nameRule: '2', roomRule: '3' }),
  building('006', '{"nameRule'),
];

// A key ends in unit, floor and place; what stands before is the building, which may itself hold a
// hyphen, as A-1座 does. Key 1 finds building 001 and takes its rules. Buildings that aren't found,
// or have unreadable rules, get the usual ones: 幢 after a number, and 310室 for floor 3, place 10.
test.each([
  ['1-3-12-5', '1栋-三单元-1205室'],
  ['001-3-12-5', '001栋-三单元-1205室'],
  ['A座-1-7-2', 'A座-A单元-7-B室'],
  ['A-1座-1-6-1', 'A-1座-1单元-6-01室'],
  ['6-2-3-10', '6幢-2单元-310室'],
  ['3-2-6-1', '3幢-2单元-601室'],
  ['B座-2-6-1', 'B座-2单元-601室'],
  ['', undefined],
  ['3-2', undefined],
])('the home %s is called %s', (key, name) => expect(formatRoomName(key, buildings)?.fullName).toBe(name));

test('a home has the layout of its place in its unit', () => {
  const unitInfo = JSON.stringify([
    { unit: 1, index: 1, roomLayoutNo: 'HX1' },
    { unit: '2', index: '1', roomLayoutNo: 'HX2' },
    { unit: 2, index: 2 },
  ]);
  const community = {
    buildings: [building('001', {}, { unitInfo })],
    layouts: { HX2: { area: 89.5, picInfo: '[{"src":"a"}]' } },
  };
  // Units and places match as numbers, so the strings of the second entry are found. A place
  // without a layout gives an empty string.
  expect(
    ['1-1-9-1', '1-2-9-1', '1-2-9-2'].map((key) => formatRoomName(key, community.buildings)?.roomLayoutNo),
  ).toEqual(['HX1', 'HX2', '']);
  expect(roomFacts('1-2-9-1', community)).toEqual({ title: '1幢-2单元-901室 89.5㎡', picture: 'a' });
  // HX1 is missing from `layouts`, so neither an area nor a picture is told.
  expect(roomFacts('1-1-9-1', community)).toEqual({ title: '1幢-1单元-901室' });
});

test('wheels offer each name once, plain numbers by size and first', () => {
  const labels = buildingsOffered([...buildings, building('012'), building('002'), building('A座', { nameRule: '2' })]);
  // Sorted as numbers, since as text 12 would come before 2. Building 001 has a unit in its rules,
  // so 1栋 isn't a plain number and stays behind them.
  expect(labels.map(({ label }) => label)).toEqual(['2', '6', '12', '1栋', 'A座', 'A-1座']);
  // The later A座 has replaced the earlier one but kept its place in the order.
  expect(labels[4]?.value).not.toBe(buildings[1]);
});

test('the homes of each unit are counted anew', () => {
  const size = { unitNum: 2, floorTotal: '2', floorNum: 2 };
  const one = building('001', { nameRule: '1', buildingUnit: '幢' }, size);
  expect(unitsOffered(one).map(({ label }) => label)).toEqual(['1单元', '2单元']);
  // Places start at 1 again in unit 2; the unit is told apart by the second part of the key.
  expect(roomsOffered(one, 2)).toEqual([
    { label: '101室', value: '1-2-1-1' },
    { label: '102室', value: '1-2-1-2' },
    { label: '201室', value: '1-2-2-1' },
    { label: '202室', value: '1-2-2-2' },
  ]);
  expect(roomsOffered({ ...one, floorTotal: undefined }, 1)).toEqual([]);
  // Floors stop at 200, with two homes on each.
  expect(roomsOffered({ ...one, floorTotal: '123456789' }, 1)).toHaveLength(400);
});
