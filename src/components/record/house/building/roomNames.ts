import type { BuildingRecord, RoomPosition } from '@/api/record/community/building';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import type { Names } from '@/api/record/names';
import { measured } from '@/api/value/knownAmount';
import { readList } from '@/api/value/readJson';
import { buildingNumber, buildingOf, isNumbered, readRoomKey, roomKey } from '@/api/value/roomKey';
import { roomLabel, rulesOf, unitLabel } from './buildingNames';
import { layoutPictures } from './layoutTexts';

/** What a home is called, in parts and as a whole, and the layout that its building's record gives it. */
interface RoomName {
  /** "1幢", "A座" */
  buildName: string;
  /** "2单元" */
  unitName: string;
  floor: string;
  /** "0601室" */
  roomName: string;
  /** "1幢-2单元-0601室" */
  fullName: string;
  /** Empty where the home has no layout. */
  roomLayoutNo: string;
}

/** The name of a home by its key; nothing without one. The building is given, or else found among `buildings`. */
export function formatRoomName(
  key: string | undefined,
  buildings: readonly BuildingRecord[] = [],
  building?: BuildingRecord,
): RoomName | undefined {
  const room = readRoomKey(key);
  if (!room) return undefined;
  const found = building ?? buildingOf(room, buildings);
  const { unitRule, roomRule } = rulesOf(found ?? {});
  const { unit, floor, index } = room;
  const place = readList<RoomPosition>(found?.unitInfo).find(
    (one) => Number(one.unit) === unit && Number(one.index) === index,
  );
  const names = [numbered(room.building, found, '幢'), unitLabel(unit, unitRule), roomLabel(floor, index, roomRule)];
  const [buildName = '', unitName = '', roomName = ''] = names;
  return {
    buildName,
    unitName,
    floor: String(floor),
    roomName,
    fullName: names.join('-'),
    roomLayoutNo: place?.roomLayoutNo ?? '',
  };
}

/** Adds the unit, like 幢, to a number; a name in words has none. */
function numbered(name: string, building: Partial<BuildingRecord> = {}, usualUnit = '') {
  const { nameRule, buildingUnit = usualUnit } = rulesOf(building);
  return nameRule === '2' || !isNumbered(name) ? name : `${name}${buildingUnit}`;
}

/** All buildings of a community, and by their numbers the layouts that homes in them have. */
export interface CommunityBuildings {
  buildings: readonly BuildingRecord[];
  layouts: Names;
}

/** A home that was chosen; the names are those of its building, its unit and itself. */
export interface RoomChoice {
  selectedValue: readonly [building: string, unit: string, room: string];
  /** The key of the home. */
  simpleValue: string;
  /** The layout of the home, if it has one. */
  roomInfo?: RoomLayoutRecord;
}

export function roomChoice(key: string | undefined, community: CommunityBuildings): RoomChoice | undefined {
  const name = formatRoomName(key, community.buildings);
  if (!name || !key) return undefined;
  const roomInfo = community.layouts[name.roomLayoutNo] as RoomLayoutRecord | undefined;
  return { selectedValue: [name.buildName, name.unitName, name.roomName], simpleValue: key, roomInfo };
}

/** What cards tell of a home: "1幢-2单元-0601室 89㎡" and the cover of its layout. */
export function roomFacts(key: string | undefined, community: CommunityBuildings): { title: string; picture?: string } {
  const choice = roomChoice(key, community);
  if (!choice) return { title: '' };
  const { selectedValue, roomInfo = {} } = choice;
  const { area } = roomInfo as Partial<RoomLayoutRecord>;
  return {
    title: [selectedValue.join('-'), measured(area, '㎡')].filter(Boolean).join(' '),
    picture: layoutPictures(roomInfo)[0],
  };
}

/** What a wheel offers. */
interface Offer<Value> {
  label: string;
  value: Value;
}

const isPlainNumber = ({ label }: { label: string }) => /^[1-9]\d*$/.test(label);

/** Plain numbers come first, by size. Of buildings with the same name only the last can be chosen. */
export function buildingsOffered(buildings: readonly BuildingRecord[]): Offer<BuildingRecord>[] {
  const named = new Map(buildings.map((one) => [pickedName(one), one]));
  const offers = Array.from(named, ([label, value]) => ({ label, value }));
  return [
    ...offers.filter(isPlainNumber).sort((a, b) => Number(a.label) - Number(b.label)),
    ...offers.filter((one) => !isPlainNumber(one)),
  ];
}

/** How pickers call a building; several can have the same name. */
export const pickedName = (building: BuildingRecord) => numbered(keyPart(building), building);

/** What a key calls a building. */
export function keyPart(building: BuildingRecord): string {
  const { buildingName } = building;
  return rulesOf(building).nameRule === '2' ? (buildingName ?? '') : buildingNumber(buildingName);
}

const counted = (count: BuildingRecord['unitNum']) => Array.from({ length: Number(count) || 0 }, (_, i) => i + 1);

/** No house is higher. */
const mostFloors = 200;

/** The floors of a building from the ground up; limited, since one digit too many would offer millions of homes. */
export const floorsOf = ({ floorTotal }: BuildingRecord) => counted(Math.min(Number(floorTotal) || 0, mostFloors));

export const unitsOffered = (building: BuildingRecord): Offer<number>[] =>
  counted(building.unitNum).map((unit) => ({ label: unitLabel(unit, rulesOf(building).unitRule), value: unit }));

/** The homes of a unit with their keys, from the ground up; none where the building's size isn't known. */
export const roomsOffered = (building: BuildingRecord, unit: number): Offer<string>[] => {
  const { roomRule } = rulesOf(building);
  const places = counted(building.floorNum);
  return floorsOf(building).flatMap((floor) =>
    places.map((index) => ({
      label: roomLabel(floor, index, roomRule),
      value: roomKey({ building: keyPart(building), unit, floor, index }),
    })),
  );
};
