/*
 * Answers the client's calls about new houses: a filtered and paged list, one project's details,
 * its log, and the changes of pinning, collecting and deleting. What the client is shown of a
 * project comes from toldNewHouses, whose rows are copies with points and news added. Changes
 * start from newHouseOf, which hands out the kept record itself or refuses an unknown number. A
 * change must go to that record, since one made on a told row would be lost.
 */
import { platformCompanyId } from '@/api/appConfig';
import { getDistance } from '@/api/value/getDistance';
import type { MapPoint } from '@/platform/map/types';
import { columnsOf } from '../../backend/columns';
import { type Operations, Refusal } from '../../backend/operation';
import { type Filters, indexPage, page } from '../../backend/paging';
import { housesOfSeat } from '../call/extensions';
import { communityOf, detailOf } from '../community/communityOperations';
import { collect, isCollected } from '../house/collected';
import { pinnedFirst, rangeOf } from '../house/houseFilters';
import { newHouseLogs } from './newHouseLogs';
import { type NewHouse, newHouseOf, newHouses } from './newHouses';
import { listed, toldNewHouses } from './toldNewHouses';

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

/** Some flat in it costs what a customer wants to pay, in units of ten thousand yuan. */
function isAffordable({ averagePrice, houseAreaMin = 0, houseAreaMax = 0 }: NewHouse, price: string) {
  const [least = 0, most = 0] = price.split('|').map(Number);
  const cost = (area: number) => (Number(averagePrice) * area) / 10_000;
  // The two ranges need only overlap. At 20,000 yuan a square metre, flats of 90 to 120 square
  // metres cost 180 to 240, so a wish of '200|300' matches: 180 <= 300 and 240 >= 200. Without an
  // average price the cost is NaN, both comparisons fail and the project is left out.
  return cost(houseAreaMin) <= most && cost(houseAreaMax) >= least;
}

/** The nearest first; those that nobody has found on the map come last. */
function around(point: MapPoint, houses: NewHouse[]): NewHouse[] {
  // A finite number, because the comparison below subtracts: two unplaced projects give 0 and keep
  // their order, whereas Infinity minus Infinity would give NaN.
  const metresTo = ({ latitude, longitude }: NewHouse) =>
    latitude && longitude ? getDistance(point.latitude, point.longitude, latitude, longitude) : Number.MAX_VALUE;
  return houses.toSorted((a, b) => metresTo(a) - metresTo(b));
}

export const newHouseOperations: Operations = {
  newHouseList: ({ params, user, firm }) => {
    const { latitude, longitude, price, area } = params;
    // The price is checked here and not by the filters, since it depends on the price per square
    // metre and the areas together.
    const houses = housesOfSeat(toldNewHouses(firm).map(listed), params, user, firm).filter(
      (house) => !price || isAffordable(house, price),
    );
    // Sorting by distance needs both coordinates; with one missing the list keeps its order. Of
    // the two names for the area range, houseArea wins.
    return indexPage(
      latitude && longitude ? around({ latitude, longitude }, houses) : houses,
      { ...pinnedFirst(params), ...rangeOf(params.houseArea ?? area, 'houseAreaMin', 'houseAreaMax') },
      filters,
    );
  },
  newHouseDetail: ({ params: { newHouseNo, rdFlag, collectFlag, selectColumns }, user, firm }) => {
    // Refuses an unknown number first, so the search in the next step finds its row. That row has
    // not gone through listed and still holds the JSON texts.
    const { residentialQuarterNo } = newHouseOf(firm, newHouseNo);
    const house = toldNewHouses(firm).find((one) => one.newHouseNo === newHouseNo);
    return {
      ...columnsOf({ ...house }, selectColumns),
      ...(rdFlag && { hbResidentialQuarterBean: detailOf(residentialQuarterNo, user, firm) }),
      ...(collectFlag && { isCollect: isCollected(firm, user, newHouseNo) }),
    };
  },
  newHouseLog: ({ params: { newHouseNo, fieldName, ...params }, firm }) =>
    page(
      newHouseLogs(firm).filter((one) => one.newHouseNo === newHouseNo && (!fieldName || one.fieldName === fieldName)),
      params,
    ),
  toggleNewHouseTop: ({ params, firm }) => {
    newHouseOf(firm, params.hbNewHouseNo).isTop = Number(params.isTop);
  },
  toggleNewHouseCollection: ({ params, user, firm }) =>
    collect(firm, user, newHouseOf(firm, params.hbNewHouseNo).newHouseNo, params.isCollect),
  deleteNewHouse: ({ params, user, firm }) => {
    // Comes before the lookup, so other firms' staff get this refusal whether or not the project
    // exists.
    if (user.companyId !== platformCompanyId) throw new Refusal(40300, '只有平台可以删除新房');
    const house = newHouseOf(firm, params.newHouseNo);
    // indexOf compares by identity, which works because newHouseOf returns the very object that is
    // in this array.
    newHouses(firm).splice(newHouses(firm).indexOf(house), 1);
    // The community outlives its project and must stop being marked as having one.
    communityOf(firm, house.residentialQuarterNo).newHouseFlag = 0;
  },
};
