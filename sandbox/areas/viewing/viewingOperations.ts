import type { Operations } from '../../backend/operation';
import { page } from '../../backend/paging';
import type { Firm } from '../../firm';
import { customerOf } from '../customer/customerOperations';
import { customers } from '../customer/customers';
import { viewingsOf } from './viewings';

/** The viewings of a house by all companies, the latest first. */
const viewingsIn = (houseNo: string, firm: Firm) =>
  customers(firm)
    .flatMap((one) => viewingsOf(one, firm))
    .filter((one) => one.houseNo === houseNo)
    .toSorted((a, b) => (b.lookDate ?? '').localeCompare(a.lookDate ?? ''));

export const viewingOperations: Operations = {
  takeLookList: ({ params, user, firm }) =>
    page(
      params.houseNo ? viewingsIn(params.houseNo, firm) : viewingsOf(customerOf(params.customerId, user, firm), firm),
      params,
    ),

  takeLookHouseCount: ({ params, user, firm }) => {
    const companies = viewingsIn(params.houseNo, firm).map(
      (viewing) => firm.employees.find(({ employeeId }) => employeeId === viewing.employeeId)?.companyId,
    );
    return {
      lookListings: companies.length,
      lookCompany: companies.filter((companyId) => companyId === user.companyId).length,
      companyTakesLook: new Set(companies).size,
    };
  },
};
