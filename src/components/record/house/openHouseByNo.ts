import { houseKindOf } from '@/api/record/house/houseKind';
import type { Navigation } from '@/components/ui/screen/route';

const pages = { community: 'CommunityDetail', newHouse: 'NewHouseDetail', secondHouse: 'SecondHouseDetail' } as const;

/** Opens the page of a house of whatever kind. */
export function openHouseByNo(navigation: Navigation, houseNo = '') {
  const kind = houseKindOf(houseNo);
  if (kind) navigation.push(pages[kind], { id: houseNo });
}
