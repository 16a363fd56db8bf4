/*
 * Sets up a separate firm with its records and lets a test call operations as plain functions,
 * without a server. Each caller is bound to one employee, who is passed along with every call.
 */
import { platformCompanyId, soloCompanyId } from '@/api/appConfig';
import type { DataOf, FetchName, ParamsOf } from '@/api/table/operations';
import { operations } from './areas/all';
import { suzhou, wuxi } from './areas/organization/companies';
import { makeRecords } from './backend/records';
import { createFirm } from './firm';

/** A firm of its own for a test, with the backend as an employee of each company calls it. */
export function testFirm() {
  const firm = createFirm();
  makeRecords(firm);
  const callsOf = (companyId: string, employeeId?: string) => {
    // Without an id, the first employee of the company is taken. An id from another company finds
    // nobody.
    const user = firm.employees.find(
      (one) => one.companyId === companyId && (!employeeId || one.employeeId === employeeId),
    );
    // Being async, it turns an error thrown by the operation into a rejected promise.
    return async <Name extends FetchName>(name: Name, params: ParamsOf<Name>): Promise<DataOf<Name>> =>
      (operations[name] as unknown as (call: object) => DataOf<Name>)({ params, user, firm });
  };
  return {
    firm,
    own: callsOf(suzhou),
    colleague: (employeeId: string) => callsOf(suzhou, employeeId),
    neighbour: callsOf(wuxi),
    platform: callsOf(platformCompanyId),
    solo: callsOf(soloCompanyId),
  };
}
