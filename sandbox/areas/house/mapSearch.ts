import { type MapAnswer, type MapHouse, type MapSearchQuery, mapLevels } from '@/api/record/house/mapSearch';
import type { Operations } from '../../backend/operation';
import { type Filters, page } from '../../backend/paging';
import { placeName } from '../app/places';
import { listed, offered } from '../community/communityOperations';
import { toldNewHouses } from '../newHouse/toldNewHouses';
import { rangeOf } from './houseFilters';

/** What the search knows of a house of either kind. */
interface Placed extends MapHouse {
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
  longitude?: number;
  latitude?: number;
  sellStatus?: string;
  ownPromotionStatus?: string;
  propertyType?: string;
  decorateType?: string;
  referencePrice?: number;
  houseAreaMin?: number;
  houseAreaMax?: number;
}

const projectFilters: Filters<Placed> = {
  oneOf: ['cityCode', 'sellStatus', 'ownPromotionStatus', 'propertyType', 'decorateType'],
  between: ['averagePrice', 'referencePrice'],
  overlap: [['houseAreaMin', 'houseAreaMax']],
};
/** A community isn't for sale as a whole, so the state of a sale can't be asked for. */
const communityFilters: Filters<Placed> = {
  oneOf: ['cityCode', 'propertyType', 'decorateType'],
  between: ['averagePrice'],
  overlap: [['houseAreaMin', 'houseAreaMax']],
};

function search(houses: Placed[], params: MapSearchQuery, filters: Filters<Placed>): MapAnswer {
  const { levelType, leftX, leftY, rightX, rightY } = params;
  const shows = (x = 0, y = 0) => x >= leftX && x <= rightX && y <= leftY && y >= rightY;
  const asked = { ...params, ...rangeOf(params.houseArea, 'houseAreaMin', 'houseAreaMax'), size: houses.length };
  const { records: found } = page(houses, asked, filters);
  if (levelType === mapLevels.house)
    return { data: found.filter((one) => shows(one.longitude, one.latitude)).map(toldOnMap) };

  const counts = new Map<string, number>();
  for (const { areaCode = '', businessCode = '' } of found) {
    const code = levelType === mapLevels.circle ? businessCode : areaCode;
    counts.set(code, (counts.get(code) ?? 0) + 1);
  }
  // A region is told, with all of its houses, as soon as its middle is on the map.
  const data = Array.from(counts, ([code, count]) => ({ code, count })).filter(({ code }) => {
    const { xAxis, yAxis } = placeName(code) ?? {};
    return shows(xAxis, yAxis);
  });
  return { data };
}

const toldOnMap = ({ longitude, latitude, ...house }: Placed): MapHouse => ({
  residentialQuarterNo: house.residentialQuarterNo,
  newHouseNo: house.newHouseNo,
  residentialQuartersName: house.residentialQuartersName,
  averagePrice: house.averagePrice,
  location: { lon: longitude, lat: latitude },
});

export const mapSearch: Operations = {
  mapSearchBNH: ({ params, firm }) => {
    // Only some projects tell the community that they belong to as well.
    const houses = toldNewHouses(firm).map((one, i) => (i % 2 ? one : { ...one, residentialQuarterNo: undefined }));
    return search(houses, params, projectFilters);
  },
  mapSearchRD: ({ params, user, firm }) => search(offered(user, firm).map(listed), params, communityFilters),
};
