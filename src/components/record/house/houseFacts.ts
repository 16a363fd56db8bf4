import type { HousePlace, RoomCounts } from '@/api/record/house/housePlace';

interface HouseSize {
  houseAreaMin?: number | string;
  houseAreaMax?: number | string;
  roomlayoutRoom?: RoomCounts;
}

export const roomsOf = (counts?: RoomCounts | null) =>
  typeof counts === 'string' ? counts.split('|').filter(Boolean) : (counts ?? []);

/** "89-144㎡" and "2/3室", as far as they are known. */
export function sizeFacts({ houseAreaMin: min, houseAreaMax: max, roomlayoutRoom }: HouseSize): string[] {
  const rooms = roomsOf(roomlayoutRoom);
  return [
    ...(min && max ? [`${min}${Number(min) === Number(max) ? '' : `-${max}`}㎡`] : []),
    ...(rooms.length ? [`${rooms.join('/')}室`] : []),
  ];
}

export const regionOf = ({ cityCodeName, areaCodeName, businessCodeName }: HousePlace) =>
  [cityCodeName, areaCodeName, businessCodeName].filter(Boolean).join('/');

/** "苏州/工业园区/湖东-星湖街1号" */
export function placeLine(house: HousePlace): string {
  const region = regionOf(house);
  return `${region && `${region}-`}${house.address ?? ''}`;
}

/** Further names, which records join by "|". */
export const aliasLine = (alias?: string) => alias?.replaceAll('|', '、') || '暂无别名';
