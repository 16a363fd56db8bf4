/*
 * Answers the list request for second-hand houses and supplies the rule of who may see which
 * listing. The firm's listings are first narrowed to the user's share, then mapped by listed, and
 * only then filtered and cut into a page, so no filter can widen what a user sees.
 */
import { platformCompanyId } from '@/api/appConfig';
import { type Operations, Refusal } from '../../backend/operation';
import { type Filters, indexPage } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { type Listing, listed, listings } from './listings';

/** A company sees its own listings and those that the platform shares with every firm; the platform sees all. */
export const seenListings = ({ companyId }: Employee, firm: Firm) =>
  companyId === platformCompanyId
    ? listings(firm)
    : listings(firm).filter((one) => one.companyId === companyId || one.companyId === platformCompanyId);

/**
 * Searches only what the user may see, so a number that belongs to another company is refused with
 * the same message as one that doesn't exist.
 */
export function listingOf(secondHouseNo: string | undefined, user: Employee, firm: Firm): Listing {
  const found = seenListings(user, firm).find((one) => one.secondHouseNo === secondHouseNo);
  if (!found) throw new Refusal(40040, '房源不存在');
  return found;
}

/**
 * Fields outside these three groups don't narrow the list; secondHouseNo stands in two of them,
 * for an exact choice and for the free search.
 */
const filters: Filters<Listing> = {
  oneOf: [
    'secondHouseNo',
    'residentialQuarterNo',
    'cityCode',
    'areaCode',
    'businessCode',
    'buildingName',
    'floorNum',
    'roomNumber',
    'houseStatusId',
    'houseUse',
    'decorateType',
    'transactionType',
    'room',
    'keyFlag',
    'contactsJson',
  ],
  between: ['salePriceSum', 'salePriceAvg', 'houseArea', 'entrustDate', 'callNum', 'callSuccessNum'],
  text: { fuzzySearch: ['residentialQuartersName', 'houseTitle', 'ownerTitle', 'address', 'secondHouseNo'] },
};

export const secondHouseOperations: Operations = {
  secondHouseList: ({ params, user, firm }) => indexPage(seenListings(user, firm).map(listed), params, filters),
};
