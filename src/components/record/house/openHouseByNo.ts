import type { Navigation } from '@/components/ui/screen/route';

/** Opens the page of a house; the kind of house shows in its number. */
export function openHouseByNo(navigation: Navigation, houseNo = '') {
  if (houseNo.startsWith('RD')) navigation.push('CommunityDetail', { id: houseNo });
  else if (houseNo.startsWith('BNH')) navigation.push('NewHouseDetail', { id: houseNo });
  else if (houseNo.startsWith('SH')) navigation.push('SecondHouseDetail', { id: houseNo });
}
