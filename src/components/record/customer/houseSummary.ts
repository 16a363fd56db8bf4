import type { HouseInfo } from '@/api/record/customer/customer';

/** Place, total price and rooms of a house in one line, as far as they are known. */
export function houseSummary({ cityName, areaName, businessName, ...house }: HouseInfo): string {
  const { averagePrice, houseAreaMin, houseAreaMax, roomlayoutRoom } = house;
  const place = [cityName, areaName, businessName].filter(Boolean).join('-');
  // In units of ten thousand yuan, to two decimals.
  const total = (area: number) => Math.round((Number(averagePrice) * area) / 100) / 100;
  const price = averagePrice && houseAreaMin && houseAreaMax ? `${total(houseAreaMin)}-${total(houseAreaMax)}万` : '';
  const rooms = roomlayoutRoom ? `${String(roomlayoutRoom).replaceAll('|', '/')}室` : '';
  return [place, price, rooms].filter(Boolean).join(' | ') || '—';
}
