import type { HouseInfo } from '@/api/record/customer/customer';

/** Turns yuan into units of ten thousand, with two decimals. */
const totalOf = (price: number) => Math.round(price / 100) / 100;

/** Place, total price and rooms of a house in one line, as far as they are known. */
export function houseSummary({ cityName, areaName, businessName, ...house }: HouseInfo): string {
  const { averagePrice, houseAreaMin, houseAreaMax, roomlayoutRoom } = house;
  const place = [cityName, areaName, businessName].filter(Boolean).join('-');
  const prices = [houseAreaMin, houseAreaMax].map((area) => totalOf(Number(averagePrice) * Number(area)));
  const price = prices.every(Boolean) ? `${[...new Set(prices)].join('-')}万` : '';
  const rooms = roomlayoutRoom ? `${String(roomlayoutRoom).replaceAll('|', '/')}室` : '';
  return [place, price, rooms].filter(Boolean).join(' | ') || '—';
}
