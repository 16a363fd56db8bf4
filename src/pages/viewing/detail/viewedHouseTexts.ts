/*
 * Builds the facts and the address of a viewed house as single lines. Unknown parts drop out
 * together with their separators.
 */
import type { ViewedHouse } from '@/api/record/viewing/takeLook';
import { knownAmount, measured } from '@/api/value/knownAmount';
import { regionOf, roomsOf } from '@/components/record/house/houseFacts';

function areaOf(house: ViewedHouse) {
  const [min, max] = [knownAmount(house.houseAreaMin), knownAmount(house.houseAreaMax)];
  // Without a lower end the upper one isn't looked at either, and the house's own area counts.
  if (!min) return measured(house.houseArea, '㎡');
  return max && max !== min ? `${min}-${max}㎡` : `${min}㎡`;
}

/** "89-144㎡ | 2/3室 | 3室 | 精装": a project's room counts, and that of a layout. */
export function houseLine(house: ViewedHouse) {
  // A layout of "3-2-1" gives 3, its first part; room counts of "2|3" become "2/3".
  const rooms = [roomsOf(house.roomlayoutRoom).join('/'), house.roomlayout?.split('-')[0]];
  const facts = [areaOf(house), ...rooms.map((count) => count && `${count}室`), house.decorateTypeName];
  return facts.filter(Boolean).join(' | ') || '—';
}

/** "苏州/工业园区/湖东—星湖街1号" */
export function addressLine(house: ViewedHouse) {
  const region = regionOf(house);
  return region ? [region, house.address].filter(Boolean).join('—') : '—';
}
