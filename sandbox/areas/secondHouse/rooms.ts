import { buildingNumber, type RoomKey, roomKey } from '@/api/value/roomKey';
import { pick } from '../../pictures/randomBy';
import type { Building } from '../community/buildings';
import type { Listing } from './listings';

type Room = Pick<
  Listing,
  'buildingNo' | 'buildingName' | 'unitNumber' | 'floorNum' | 'roomNumber' | 'floorTotal' | 'floorDescribe' | 'liftFlag'
>;

/** What a listing tells of its room; the place on the floor is counted through all units. */
export function roomFacts(building: Building, { unit, floor, index }: Omit<RoomKey, 'building'>): Room {
  const floorTotal = Number(building.floorTotal) || undefined;
  const third = Math.ceil((floor / (floorTotal ?? floor)) * 3) - 1;
  return {
    buildingNo: building.buildingNo,
    buildingName: buildingNumber(building.buildingName),
    unitNumber: unit,
    floorNum: floor,
    roomNumber: index,
    floorTotal,
    floorDescribe: ['低楼层', '中楼层', '高楼层'][third],
    liftFlag: building.liftFlag,
  };
}

/** Missing until the room is known. */
export const roomKeyOf = ({ buildingNo, buildingName = '', unitNumber, floorNum, roomNumber }: Room) =>
  buildingNo
    ? roomKey({
        building: buildingName,
        unit: Number(unitNumber),
        floor: Number(floorNum),
        index: Number(roomNumber),
      })
    : undefined;

/** Takes homes of a community, each once: any of them, or one in the building of a name. */
export function roomsOf(buildings: Building[]) {
  const known = buildings.filter(({ floorTotal, floorNum }) => floorTotal && floorNum);
  const taken = new Set<string | undefined>();
  return (random: () => number, buildingName?: string): Room => {
    const upTo = (most: number) => 1 + Math.floor(random() * most);
    const building = known.find((one) => one.buildingName === buildingName) ?? pick(known, random);
    if (!building) return {};
    const { unitNum, floorTotal, floorNum } = building;
    for (;;) {
      const unit = upTo(Number(unitNum));
      const index = Number(floorNum) * (unit - 1) + upTo(Number(floorNum));
      const room = roomFacts(building, { unit, floor: upTo(Number(floorTotal)), index });
      const key = roomKeyOf(room);
      if (taken.has(key)) continue;
      taken.add(key);
      return room;
    }
  };
}
