import type { BuildingRecord, BuildingRules, RoomPosition } from '@/api/record/community/building';
import { readJson, readList } from '@/api/value/readJson';

/** The rules with which a building is edited whose record has none. */
export const usualRules: BuildingRules = { nameRule: '1', buildingUnit: '幢', unitRule: '1', roomRule: '2' };

/** The rules that a building's record has. */
export function rulesOf({ buildingRule }: Pick<BuildingRecord, 'buildingRule'>): Partial<BuildingRules> {
  const rules = Object.entries(readJson<BuildingRules>(buildingRule));
  return Object.fromEntries(rules.flatMap(([key, value]) => (value ? [[key, String(value)]] : [])));
}

/** "001幢", or the name alone where it is written in words. */
export function buildingLabel(building: Pick<BuildingRecord, 'buildingName' | 'buildingRule'>): string {
  const { nameRule, buildingUnit = '' } = rulesOf(building);
  return `${building.buildingName ?? ''}${nameRule === '1' ? buildingUnit : ''}`;
}

const units: Record<BuildingRules['unitRule'], string> = {
  1: '123456789',
  2: 'ABCDEFGHI',
  3: '一二三四五六七八九',
  4: '甲乙丙丁戊己庚辛壬',
};

/** "2单元" or "乙单元"; units count from 1. */
export const unitLabel = (unit: number, rule: BuildingRules['unitRule'] = '1') =>
  `${units[rule]?.[unit - 1] ?? unit}单元`;

const two = (number: number) => String(number).padStart(2, '0');

/** A to Z, and then AA, AB. */
const letters = (number: number): string =>
  number > 0 ? letters(Math.floor((number - 1) / 26)) + String.fromCharCode(65 + ((number - 1) % 26)) : '';

const rooms: Record<BuildingRules['roomRule'], (floor: number, index: number) => string> = {
  1: (floor, index) => `${floor}${two(index)}`,
  2: (floor, index) => `${two(floor)}${two(index)}`,
  3: (floor, index) => `${floor}-${two(index)}`,
  4: (floor, index) => `${floor}-${letters(index)}`,
  5: (floor, index) => `${floor}${letters(index)}`,
  6: (floor, index) => `${two(floor)}${letters(index)}`,
};

/** "0601室" or "6-A室"; whether the place on the floor is counted in its unit or through all units is the caller's. */
export const roomLabel = (floor: number, index: number, rule: BuildingRules['roomRule'] = '1') =>
  `${(rooms[rule] ?? rooms[1])(floor, index)}室`;

type Size = Pick<BuildingRecord, 'unitNum' | 'floorTotal' | 'floorNum'>;

/** A place on the floor of one unit, counted through all units. */
export const throughFloor = ({ unit, index }: RoomPosition, floorNum: Size['floorNum']) =>
  index + (Number(floorNum) || 0) * (unit - 1);

/** Households of a whole building; 0 unless all of its size is known. */
export const householdsOf = ({ unitNum, floorTotal, floorNum }: Size) =>
  Number(unitNum) * Number(floorTotal) * Number(floorNum) || 0;

/** The places on the floors of one unit, in their order, with the layouts that they have. */
export const positionsOf = ({ unitInfo }: Pick<BuildingRecord, 'unitInfo'>, unit: number) =>
  readList<RoomPosition>(unitInfo)
    .filter((one) => Number(one.unit) === unit)
    .sort((a, b) => a.index - b.index);
