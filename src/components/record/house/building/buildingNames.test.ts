/*
 * Pins down how buildings, units and rooms are written under each rule, and how places and
 * households are counted. Rules come as JSON text from a record, so numbers in place of strings,
 * absent fields and broken text are tried as well.
 */
import type { BuildingRules } from '@/api/record/community/building';
import { buildingLabel, householdsOf, positionsOf, roomLabel, throughFloor, unitLabel } from './buildingNames';

// The unit is added under rule 1 alone, whether that is a string or a number. Text that can't be
// read counts as having no rules, which leaves the bare name.
test.each([
  ['{"nameRule":"1","buildingUnit":"栋"}', '001栋'],
  ['{"nameRule":1,"buildingUnit":"幢"}', '001幢'],
  ['{"nameRule":"2","buildingUnit":"幢"}', '001'],
  ['{"nameRule":"1"}', '001'],
  ['{"nameRule', '001'],
  [undefined, '001'],
])('a building with the rules %s is called %s', (buildingRule, label) =>
  expect(buildingLabel({ buildingName: '001', buildingRule })).toBe(label),
);

// Each rule has nine signs, so unit 10 falls back to its number.
test.each<[number, BuildingRules['unitRule'] | undefined, string]>([
  [2, undefined, '2单元'],
  [9, '2', 'I单元'],
  [3, '3', '三单元'],
  [4, '4', '丁单元'],
  [10, '4', '10单元'],
])('unit %s by rule %s is %s', (unit, rule, label) => expect(unitLabel(unit, rule)).toBe(label));

test.each<[BuildingRules['roomRule'] | undefined, string, string]>([
  [undefined, '601室', '1812室'],
  ['1', '601室', '1812室'],
  ['2', '0601室', '1812室'],
  ['3', '6-01室', '18-12室'],
  ['4', '6-A室', '18-L室'],
  ['5', '6A室', '18L室'],
  ['6', '06A室', '18L室'],
])('rooms by rule %s are %s and %s', (rule, low, high) => {
  expect([roomLabel(6, 1, rule), roomLabel(18, 12, rule)]).toEqual([low, high]);
});

test('letters go on after Z', () => {
  // 27 leaves (27 - 1) / 26 = 1 for the letter in front, A, and remainder 0 for the last, A; 53
  // leaves 2, and so BA.
  expect([26, 27, 53].map((index) => roomLabel(3, index, '5'))).toEqual(['3Z室', '3AA室', '3BA室']);
});

test('households are counted only where all of a size is known', () => {
  expect(householdsOf({ unitNum: '2', floorTotal: 18, floorNum: '4' })).toBe(144);
  // The missing `floorNum` makes the product NaN, which becomes 0.
  expect(householdsOf({ unitNum: 2, floorTotal: 18 })).toBe(0);
});

test('places of a unit come in order and count on through the floor', () => {
  const unitInfo = JSON.stringify([
    { unit: 2, index: 2 },
    { unit: 1, index: 1 },
    { unit: 2, index: 1 },
  ]);
  // With two homes on a floor, unit 2 starts after those of unit 1: 1 + 2 × 1 = 3.
  expect(positionsOf({ unitInfo }, 2).map((one) => throughFloor(one, '2'))).toEqual([3, 4]);
});
