/*
 * Answers requests about communities: the list, the detail, pinning, collecting, deleting, change
 * records and scores. The list and the detail read rows made by `offered`, which copies the stored
 * communities and adds figures from the listings that the asking user gets. Whatever changes a
 * community needs `communityOf` instead, because that returns the stored record itself and refuses
 * an unknown number. The scores and the records of who changed what are worked out elsewhere and
 * merely passed on here.
 */
import { platformCompanyId } from '@/api/appConfig';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import type { AlbumGroup } from '@/api/record/house/album';
import { validStatus } from '@/api/record/secondHouse/secondHouse';
import { readList } from '@/api/value/readJson';
import { columnsOf } from '../../backend/columns';
import { type Operations, Refusal } from '../../backend/operation';
import { type Filters, indexPage, page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { mediaIn } from '../house/albums';
import { collect, isCollected } from '../house/collected';
import { givenBy } from '../house/history';
import { pinnedFirst, rangeOf } from '../house/houseFilters';
import { newHouses } from '../newHouse/newHouses';
import { listings } from '../secondHouse/listings';
import { seenListings } from '../secondHouse/secondHouseOperations';
import { buildings } from './buildings';
import { type Community, communities } from './communities';
import { historyOfCommunity } from './communityHistory';
import { roomLayouts } from './roomLayouts';
import { contributionsUnder, perfectPointOf, scoreOf } from './scores';

/**
 * `saleAveragePrice` is set by `offered`, so these filters have to run over its rows and not over
 * the stored communities. A community has a span of home sizes, which is why the area is compared
 * as an overlap of two fields.
 */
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

/**
 * No prices give undefined, where dividing by the length would give NaN. Otherwise the mean is
 * rounded: 100 and 201 make 150.5 and so 151.
 */
const average = (prices: number[]) =>
  prices.length ? Math.round(prices.reduce((sum, price) => sum + price, 0) / prices.length) : undefined;

/** The communities, with what is on offer in each and how complete their records are. */
export function offered(user: Employee, firm: Firm): Community[] {
  // Gathered in one pass over the listings and keyed by community number, so that the listings
  // need not be searched again for each community.
  const offers = new Map<string, { saleNum: number; rentNum: number; prices: number[]; rents: number[] }>();
  const valid = seenListings(user, firm).filter(({ houseStatusId }) => houseStatusId === validStatus);
  for (const { residentialQuarterNo, transactionType, salePriceAvg, rentPriceSum, room } of valid) {
    // The entry is put into the map before it is filled; the lines below change that same object,
    // so nothing has to be written back.
    const offer = offers.get(residentialQuarterNo) ?? { saleNum: 0, rentNum: 0, prices: [], rents: [] };
    offers.set(residentialQuarterNo, offer);
    // Type 1 counts for sale, type 2 for rent, and any other type for both. One listing each of
    // types 1, 2 and 3 gives `saleNum` 2 and `rentNum` 2.
    if (transactionType !== 2) offer.saleNum++;
    if (transactionType !== 1) offer.rentNum++;
    // A missing or zero price is left out, as it would pull the average down.
    if (salePriceAvg) offer.prices.push(salePriceAvg);
    // Only rents of two-room homes are gathered, since they feed the `2avg` field alone.
    if (rentPriceSum && room === 2) offer.rents.push(rentPriceSum);
  }
  return communities(firm).map((one) => {
    // For a community without valid listings `numbers` is empty, so the spread below leaves
    // `saleNum` and `rentNum` as the record has them, while both averages become undefined.
    const { prices = [], rents = [], ...numbers } = offers.get(one.residentialQuarterNo) ?? {};
    return {
      ...one,
      ...numbers,
      saleAveragePrice: average(prices),
      '2avg': average(rents),
      perfectPoint: perfectPointOf(one.residentialQuarterNo, firm),
    };
  });
}

/**
 * Returns the stored object, not a copy, so assigning to its fields changes the community for
 * everybody in the firm. A missing or unknown number throws, which lets callers use the result
 * without a check.
 */
export function communityOf(firm: Firm, houseNo: string | undefined): Community {
  const found = communities(firm).find((one) => one.residentialQuarterNo === houseNo);
  if (!found) throw new Refusal(40040, '小区不存在');
  return found;
}

/** Lists leave out the JSON texts of a record. */
export function listed(community: Community): Community {
  // The six names are picked out just to keep them from `row`. The community passed in is not
  // changed.
  const { photoInfo, videoInfo, explainInfo, buildingPicInfo, advanceSaleNumInfo, aroundDeviceInfo, ...row } =
    community;
  return row;
}

/** A community as its own pages read it. */
export function detailOf(residentialQuarterNo: string, user: Employee, firm: Firm): CommunityDetail {
  // Called for its refusal alone: without it an unknown number would give a detail with no data
  // instead of an error.
  communityOf(firm, residentialQuarterNo);
  const found = offered(user, firm).find((one) => one.residentialQuarterNo === residentialQuarterNo);
  // The years are a list in the record but one text in the detail: 2008 and 2010 become
  // `2008|2010`.
  return { ...found, constructionYear: found?.constructionYear.join('|') };
}

export const communityOperations: Operations = {
  communityList: ({ params, user, firm }) => {
    // The area arrives as one parameter and leaves `rangeOf` under the two names that `filters`
    // compares.
    const asked = { ...pinnedFirst(params), ...rangeOf(params.houseArea, 'houseAreaMin', 'houseAreaMax') };
    return indexPage(offered(user, firm).map(listed), asked, filters);
  },
  // `isCollect` is added after the columns are chosen, so it is present whenever `collectFlag` is
  // set, even if `selectColumns` does not name it.
  communityDetail: ({ params: { residentialQuarterNo, collectFlag, selectColumns }, user, firm }) => ({
    ...columnsOf(detailOf(residentialQuarterNo, user, firm), selectColumns),
    ...(collectFlag && { isCollect: isCollected(firm, user, residentialQuarterNo) }),
  }),
  // Has to write to the stored record: a row from `offered` is a copy, and the change would be
  // lost with it.
  toggleCommunityTop: ({ params, firm }) => {
    communityOf(firm, params.residentialQuarterNo).isTop = Number(params.isTop);
  },
  // Looking the community up first refuses an unknown number before anything is collected.
  toggleCommunityCollection: ({ params, user, firm }) =>
    collect(firm, user, communityOf(firm, params.residentialQuarterNo).residentialQuarterNo, params.isCollect),
  /** Also deletes everything that belongs to the community. */
  deleteCommunity: ({ params, user, firm }) => {
    // Checked before the lookup, so another company gets this refusal whether or not the community
    // exists.
    if (user.companyId !== platformCompanyId) throw new Refusal(40300, '只有平台可以删除小区');
    const gone = communityOf(firm, params.residentialQuarterNo).residentialQuarterNo;
    // All five lists are fetched before the loop removes anything, because the first room layouts
    // are made from the communities and their positions.
    const belonging = [communities, newHouses, listings, roomLayouts, buildings].map((recordsOf) => recordsOf(firm));
    // The rows are replaced inside the existing array, since that array is what the other
    // operations read and change. Assigning a filtered copy would leave the firm's list as it was.
    for (const rows of belonging as { residentialQuarterNo: string }[][])
      rows.splice(0, rows.length, ...rows.filter((one) => one.residentialQuarterNo !== gone));
  },

  getResidentialRecord: ({ params, user, firm }) => {
    const community = communityOf(firm, params.residentialQuarterNo);
    const staff = firm.employees.flatMap((one) => (one.companyId === user.companyId ? [one.employeeId] : []));
    // Keeps the `uid` of each medium whose creator works for the user's company; media by others,
    // or without a known creator, drop out.
    const uploaded = (album: string | undefined) =>
      mediaIn(readList<AlbumGroup>(album)).flatMap(({ uid, creator = '' }) => (staff.includes(creator) ? [uid] : []));
    // The two albums come last so that they replace whatever `givenBy` returns under the same
    // names.
    return {
      ...givenBy(user, historyOfCommunity(community, firm), firm),
      photoInfo: uploaded(community.photoInfo),
      videoInfo: uploaded(community.videoInfo),
    };
  },
  getCommunityLog: ({ params, firm }) =>
    page(historyOfCommunity(communityOf(firm, params.residentialQuarterNo), firm).log, params),
  communityScore: ({ params, firm }) => scoreOf(communityOf(firm, params.residentialQuarterNo), firm),
  // `childNo` wins over `fieldName` when both are given. Either may join several keys of the
  // score: `ldtsc|ldt` asks for two.
  communityPointDetail: ({ params: { residentialQuarterNo, fieldName, childNo }, firm }) =>
    contributionsUnder((childNo || fieldName).split('|'), communityOf(firm, residentialQuarterNo), firm),
};
