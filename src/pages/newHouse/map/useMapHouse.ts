import { houseKindOf } from '@/api/record/house/houseKind';
import { useRecord } from '@/components/record/useRecord';

const selectColumns =
  'new_house_no|home_page|residential_quarter_no|residential_quarters_name|city_code|area_code|business_code|house_area_min|house_area_max|average_price|latitude|longitude';
const translateKeys = ['cityCode', 'areaCode', 'businessCode'];

/** What the card of a house on the map tells, of a community or a new house. */
export function useMapHouse(houseNo: string) {
  const isCommunity = houseKindOf(houseNo) === 'community';
  return useRecord({
    fetchName: isCommunity ? 'communityDetail' : 'newHouseDetail',
    params: isCommunity ? { residentialQuarterNo: houseNo, selectColumns } : { newHouseNo: houseNo, selectColumns },
    translateKeys,
  });
}

export type MapHouseRecord = ReturnType<typeof useMapHouse>;
