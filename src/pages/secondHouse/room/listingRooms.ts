import type { BuildingRecord } from '@/api/record/community/building';
import type { ListingRoom } from '@/api/record/secondHouse/secondHouseDetail';
import { roomKey } from '@/api/value/roomKey';
import { roomLabel, rulesOf, throughFloor, unitLabel } from '@/components/record/house/building/buildingNames';
import { floorsOf, keyPart, pickedName } from '@/components/record/house/building/roomNames';

/** A home of a community that a listing can be for. */
export interface RoomEntry {
  /** Its key, by which the backend tells which homes have a listing. */
  key: string;
  /** "0603室" */
  name: string;
  /** "1幢-2单元-0603室" */
  fullName: string;
  /** The fields that a listing stores of its home. */
  room: Required<ListingRoom>;
}

/** The homes of a unit, from the ground up; none where the building's size isn't known. */
export function listingRooms(building: BuildingRecord, unit: number): RoomEntry[] {
  const { buildingNo, floorNum: places } = building;
  const { unitRule, roomRule } = rulesOf(building);
  const buildingName = keyPart(building);
  return floorsOf(building).flatMap((floor) =>
    Array.from({ length: Number(places) || 0 }, (_, i): RoomEntry => {
      const index = throughFloor({ unit, index: i + 1 }, places);
      const name = roomLabel(floor, index, roomRule);
      return {
        key: roomKey({ building: buildingName, unit, floor, index }),
        name,
        fullName: [pickedName(building), unitLabel(unit, unitRule), name].join('-'),
        room: {
          buildingNo,
          buildingName,
          unitNumber: String(unit),
          floorNum: String(floor),
          roomNumber: String(index),
        },
      };
    }),
  );
}
