import type { Amount } from '@/api/record/amount';
import type { HousePlace, RoomCounts } from '@/api/record/house/housePlace';
import { knownAmount } from '@/api/value/knownAmount';
import { partsOf } from '@/api/value/partsOf';

interface HouseSize {
  houseAreaMin?: number | string;
  houseAreaMax?: number | string;
  roomlayoutRoom?: RoomCounts;
}

export const roomsOf = (counts?: RoomCounts | null) =>
  typeof counts === 'object' ? (counts ?? []) : partsOf(counts).filter(Boolean);

/** "2/3" of a project, "3" of a listing, whose layout is "3-2-1". */
export const roomDigits = (house: { roomlayoutRoom?: RoomCounts; roomlayout?: string }) =>
  roomsOf(house.roomlayoutRoom).join('/') || house.roomlayout?.split('-')[0];

/** "2室/3室" */
export const roomCountsText = (counts?: RoomCounts) =>
  roomsOf(counts)
    .map((count) => `${count}室`)
    .join('/');

/** "89-144", or nothing unless both ends are known. */
export function areaRange({ houseAreaMin, houseAreaMax }: HouseSize): string {
  const [min, max] = [knownAmount(houseAreaMin), knownAmount(houseAreaMax)];
  return min && max ? [...new Set([min, max])].join('-') : '';
}

/** "89-144㎡" and "2/3室", as far as they are known. */
export function sizeFacts(house: HouseSize): string[] {
  const area = areaRange(house);
  const rooms = roomsOf(house.roomlayoutRoom);
  return [...(area ? [`${area}㎡`] : []), ...(rooms.length ? [`${rooms.join('/')}室`] : [])];
}

/** "工业园区-湖东 | 89-144㎡ | 2/3室 | 精装", as far as it is known. */
export function houseLine(house: HouseSize & HousePlace & { decorateTypeName?: string }): string {
  const { areaCodeName, businessCodeName, decorateTypeName } = house;
  const place = areaCodeName && businessCodeName && `${areaCodeName}-${businessCodeName}`;
  return [place, ...sizeFacts(house), decorateTypeName].filter(Boolean).join(' | ');
}

export const regionOf = ({ cityCodeName, areaCodeName, businessCodeName }: HousePlace) =>
  [cityCodeName, areaCodeName, businessCodeName].filter(Boolean).join('/');

/** "苏州/工业园区/湖东-星湖街1号" */
export const placeLine = (house: HousePlace) => [regionOf(house), house.address].filter(Boolean).join('-');

/** Further names, which records join by "|". */
export const aliasLine = (alias?: string) => alias?.replaceAll('|', '、') || '暂无别名';

/** 23456 is 2.35, or 2.3 with one decimal: short enough for a map. */
export const inTenThousands = (price?: Amount, decimals = 2) =>
  Number(price) ? String(Number((Number(price) / 10_000).toFixed(decimals))) : '—';
