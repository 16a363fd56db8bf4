import { platformCompanyId } from '@/api/appConfig';
import { getDistance } from '@/api/value/getDistance';
import type { MapPoint } from '@/platform/map/types';
import { type Operations, Refusal } from '../../backend/operation';
import { type Filters, indexPage } from '../../backend/paging';
import type { Firm } from '../../firm';
import { perfectPointOf } from '../community/scores';
import { collect, isCollected } from '../house/collected';
import { pinnedFirst, rangeOf } from '../house/houseFilters';
import { type NewHouse, newHouses } from './newHouses';

const filters: Filters<NewHouse> = {
  oneOf: [
    'newHouseNo',
    'cityCode',
    'areaCode',
    'businessCode',
    'sellStatus',
    'ownPromotionStatus',
    'propertyType',
    'decorateType',
  ],
  between: ['averagePrice', 'referencePrice', 'deliveryTime'],
  overlap: [['houseAreaMin', 'houseAreaMax']],
  text: { fuzzySearch: ['residentialQuartersName', 'alias', 'address', 'newHouseNo'] },
};

function newHouseOf(firm: Firm, houseNo: string): NewHouse {
  const found = newHouses(firm).find((one) => one.newHouseNo === houseNo);
  if (!found) throw new Refusal(40040, '新房不存在');
  return found;
}

/** Some flat in it costs what a customer wants to pay, in units of ten thousand yuan. */
function isAffordable({ averagePrice, houseAreaMin = 0, houseAreaMax = 0 }: NewHouse, price: string) {
  const [least = 0, most = 0] = price.split('|').map(Number);
  const cost = (area: number) => (Number(averagePrice) * area) / 10_000;
  return cost(houseAreaMin) <= most && cost(houseAreaMax) >= least;
}

/** The nearest first. */
function around(point: MapPoint, houses: NewHouse[]): NewHouse[] {
  const metresTo = ({ latitude, longitude }: NewHouse) =>
    getDistance(point.latitude, point.longitude, latitude, longitude);
  return houses.toSorted((a, b) => metresTo(a) - metresTo(b));
}

/** With how complete the records of their communities are. */
export const toldNewHouses = (firm: Firm): NewHouse[] =>
  newHouses(firm).map((one) => ({ ...one, rdPerfectPoint: perfectPointOf(one.residentialQuarterNo, firm) }));

export const newHouseOperations: Operations = {
  newHouseList: ({ params, firm }) => {
    const { latitude, longitude, price, area } = params;
    const houses = toldNewHouses(firm).filter((house) => !price || isAffordable(house, price));
    return indexPage(
      latitude && longitude ? around({ latitude, longitude }, houses) : houses,
      { ...pinnedFirst(params), ...rangeOf(params.houseArea ?? area, 'houseAreaMin', 'houseAreaMax') },
      filters,
    );
  },
  newHouseDetail: ({ params: { newHouseNo, collectFlag }, user, firm }) => ({
    ...newHouseOf(firm, newHouseNo),
    ...(collectFlag && { isCollect: isCollected(firm, user, newHouseNo) }),
  }),
  toggleNewHouseTop: ({ params, firm }) => {
    newHouseOf(firm, params.hbNewHouseNo).isTop = Number(params.isTop);
  },
  toggleNewHouseCollection: ({ params, user, firm }) =>
    collect(firm, user, newHouseOf(firm, params.hbNewHouseNo).newHouseNo, params.isCollect),
  deleteNewHouse: ({ params, user, firm }) => {
    if (user.companyId !== platformCompanyId) throw new Refusal(40300, '只有平台可以删除新房');
    const rows = newHouses(firm);
    rows.splice(rows.indexOf(newHouseOf(firm, params.newHouseNo)), 1);
  },
};
