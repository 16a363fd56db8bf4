import { platformCompanyId } from '@/api/appConfig';
import { type Operations, Refusal } from '../../backend/operation';
import { type Filters, indexPage } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { subtree } from '../organization/employeeOperations';
import { detailed } from './detailed';
import { type Listing, listed, listings } from './listings';

/** A company sees its own listings and those that the platform shares with every firm; the platform sees all. */
export const seenListings = ({ companyId }: Employee, firm: Firm) =>
  companyId === platformCompanyId
    ? listings(firm)
    : listings(firm).filter((one) => one.companyId === companyId || one.companyId === platformCompanyId);

export function listingOf(secondHouseNo: string | undefined, user: Employee, firm: Firm): Listing {
  const found = seenListings(user, firm).find((one) => one.secondHouseNo === secondHouseNo);
  if (!found) throw new Refusal(40040, '房源不存在');
  return found;
}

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
    'saleDirectFlag',
    'payLessFlag',
    'quickSaleFlag',
    'liftFlag',
    'contactsJson',
  ],
  between: ['photoNum', 'salePriceSum', 'salePriceAvg', 'houseArea', 'entrustDate', 'callNum', 'callSuccessNum'],
  text: { fuzzySearch: ['residentialQuartersName', 'houseTitle', 'ownerTitle', 'address', 'secondHouseNo'] },
};

export const secondHouseOperations: Operations = {
  secondHouseList({ params: { employeeId, departmentId, ...params }, user, firm }) {
    const departments = departmentId ? subtree(firm, departmentId) : [];
    const staff = firm.employees.filter((one) => departments.includes(one.departmentId)).map((one) => one.employeeId);
    const asked = employeeId?.split(',') ?? staff;
    /** Those who brought it in, sell it or let it. */
    const isTheirs = ({ entryId = '', validSaleUser = '', validRentUser = '' }: Listing) =>
      [entryId, validSaleUser, validRentUser].some((id) => asked.includes(id));
    const seen = seenListings(user, firm).map((one) => detailed(one, firm));
    return indexPage((employeeId || departmentId ? seen.filter(isTheirs) : seen).map(listed), params, filters);
  },
};
