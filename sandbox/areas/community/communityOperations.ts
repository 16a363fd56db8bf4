import { platformCompanyId } from '@/api/appConfig';
import { type Operations, Refusal } from '../../backend/operation';
import { type Filters, indexPage } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { collect, isCollected } from '../house/collected';
import { pinnedFirst, rangeOf } from '../house/houseFilters';
import { newHouses } from '../newHouse/newHouses';
import { listings } from '../secondHouse/listings';
import { seenListings } from '../secondHouse/secondHouseOperations';
import { type Community, communities } from './communities';

const filters: Filters<Community> = {
  oneOf: [
    'residentialQuarterNo',
    'cityCode',
    'areaCode',
    'businessCode',
    'newHouseFlag',
    'propertyType',
    'decorateType',
    'buildHeight',
  ],
  between: ['saleAveragePrice', 'constructionYear'],
  overlap: [['houseAreaMin', 'houseAreaMax']],
  text: { fuzzySearch: ['residentialQuartersName', 'alias', 'address', 'residentialQuarterNo'] },
};

/** With what is on offer in each of them. */
function offered(user: Employee, firm: Firm): Community[] {
  const offers = new Map<string, { saleNum: number; rentNum: number; prices: number[] }>();
  for (const { residentialQuarterNo, transactionType, salePriceAvg } of seenListings(user, firm)) {
    const offer = offers.get(residentialQuarterNo) ?? { saleNum: 0, rentNum: 0, prices: [] };
    offers.set(residentialQuarterNo, offer);
    if (transactionType !== 2) offer.saleNum++;
    if (transactionType !== 1) offer.rentNum++;
    if (salePriceAvg) offer.prices.push(salePriceAvg);
  }
  return communities(firm).map((one) => {
    const { prices = [], ...numbers } = offers.get(one.residentialQuarterNo) ?? {};
    const saleAveragePrice = prices.length && Math.round(prices.reduce((sum, price) => sum + price, 0) / prices.length);
    return { ...one, ...numbers, ...(saleAveragePrice && { saleAveragePrice }) };
  });
}

function communityOf(firm: Firm, houseNo: string): Community {
  const found = communities(firm).find((one) => one.residentialQuarterNo === houseNo);
  if (!found) throw new Refusal(40040, '小区不存在');
  return found;
}

export const communityOperations: Operations = {
  communityList: ({ params, user, firm }) =>
    indexPage(
      offered(user, firm),
      { ...pinnedFirst(params), ...rangeOf(params.houseArea, 'houseAreaMin', 'houseAreaMax') },
      filters,
    ),
  communityDetail: ({ params: { residentialQuarterNo, collectFlag }, user, firm }) => ({
    ...communityOf(firm, residentialQuarterNo),
    ...(collectFlag && { isCollect: isCollected(firm, user, residentialQuarterNo) }),
  }),
  toggleCommunityTop: ({ params, firm }) => {
    communityOf(firm, params.residentialQuarterNo).isTop = Number(params.isTop);
  },
  toggleCommunityCollection: ({ params, user, firm }) =>
    collect(firm, user, communityOf(firm, params.residentialQuarterNo).residentialQuarterNo, params.isCollect),
  /** Takes along the new houses and listings that belong to it. */
  deleteCommunity: ({ params, user, firm }) => {
    if (user.companyId !== platformCompanyId) throw new Refusal(40300, '只有平台可以删除小区');
    const gone = communityOf(firm, params.residentialQuarterNo).residentialQuarterNo;
    for (const rows of [communities(firm), newHouses(firm), listings(firm)] as { residentialQuarterNo: string }[][])
      rows.splice(0, rows.length, ...rows.filter((one) => one.residentialQuarterNo !== gone));
  },
};
