import type { BuildingRecord } from '../record/community/building';

/** Where a home is in a community: the name of its building, or its number, and the rest counted from 1. */
export interface RoomKey {
  building: string;
  unit: number;
  floor: number;
  /** The place on the floor. New houses count it in its unit, listings through all units. */
  index: number;
}

/** "3-2-6-1" */
export const roomKey = ({ building, unit, floor, index }: RoomKey) => [building, unit, floor, index].join('-');

/** Read from its end, as the names of buildings can have a "-" too; nothing where a part is missing. */
export function readRoomKey(key?: string | null): RoomKey | undefined {
  const [, building = '', unit, floor, index] = key?.match(/^(.+)-(\d+)-(\d+)-(\d+)$/) ?? [];
  return building ? { building, unit: Number(unit), floor: Number(floor), index: Number(index) } : undefined;
}

export const isNumbered = (name: string) => /^\d+$/.test(name);

/** "001" is building 1. */
export const buildingNumber = (name?: string | null) =>
  name && isNumbered(name) ? String(Number(name)) : (name ?? '');

/** The first building that a key can mean. */
export const buildingOf = <Building extends Pick<BuildingRecord, 'buildingName'>>(
  { building }: RoomKey,
  buildings: readonly Building[],
) => buildings.find(({ buildingName }) => buildingNumber(buildingName) === buildingNumber(building));
