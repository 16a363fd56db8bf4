import { houseKindOf } from '@/api/record/house/houseKind';
import type { Navigation } from '@/components/ui/screen/route';

const pages = { community: 'CommunityDetail', newHouse: 'NewHouseDetail', secondHouse: 'SecondHouseDetail' } as const;

/** Opens the page of a house of whatever kind. */
export function openHouseByNo(navigation: Navigation, houseNo = '') {
  const kind = houseKindOf(houseNo);
  if (kind) navigation.push(pages[kind], { id: houseNo });
}

/**
 * Leaves the editor of a new house for the page of the house, or for where it was opened from when the answer doesn't
 * name the house: it is added all the same.
 */
export function openAddedHouse(navigation: Pick<Navigation, 'replace' | 'goBack'>, houseNo: unknown) {
  const kind = typeof houseNo === 'string' ? houseKindOf(houseNo) : undefined;
  if (kind) navigation.replace(pages[kind], { id: String(houseNo) });
  else navigation.goBack();
}
