import { platformCompanyId } from '@/api/appConfig';
import type { ReportFilter } from '@/api/record/home/report';
import { type Operations, Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { type Customer, customers } from '../customer/customers';
import { subtree } from '../organization/employeeOperations';
import { leads } from '../resource/leads';

/** Kinds of lead that a firm pays for, and what one costs: calls to its numbers, appointments, resources. */
const prices: Record<string, number> = { '1-2': 68, '2-0': 42.5, '4-0': 5 };
const resource = '4-0';
const publicCustomer = 2;

/** Follows what the firm's agents do: leads that they take over, customers whom they call. */
export const reportOperations: Operations = {
  consumptionStatistics: ({ params, user, firm }) => {
    const bought = customersOf(params, user, firm).filter(({ keyType = '' }) => keyType in prices);
    const resources = bought.filter(({ keyType }) => keyType === resource);
    const appointments = bought.filter(({ keyType }) => keyType !== resource);
    const repeated = (among: Customer[]) => among.filter((one) => one.attributeId === publicCustomer).length;
    const about = (among: Customer[], prefix: string) =>
      among.filter(({ latestIntentionHouse }) => (latestIntentionHouse ?? 'BNH').startsWith(prefix)).length;
    return {
      nhAppointment: about(appointments, 'BNH'),
      shAppointment: about(appointments, 'SH'),
      rdAppointment: about(appointments, 'RD'),
      nhResource: about(resources, 'BNH'),
      shResource: about(resources, 'SH'),
      rdResource: about(resources, 'RD'),
      repeatAppointment: repeated(appointments),
      repeatResource: repeated(resources),
      resourceObtainedNumber: resources.filter(({ isRealNumber }) => isRealNumber === 2).length,
      totalConsumption: bought.reduce((sum, { keyType = '' }) => sum + (prices[keyType] ?? 0), 0),
      transferredCustomer: bought.length,
      notTransferredCustomer: leads(firm).filter(({ left }) => left > 0).length,
      notDialed: bought.filter(({ callNum }) => !callNum).length,
      notConnected: bought.filter(({ callNum, callSuccessNum }) => callNum && !callSuccessNum).length,
    };
  },
};

function customersOf({ idType, ids, startTime, endTime }: ReportFilter, user: Employee, firm: Firm): Customer[] {
  const isPlatform = user.companyId === platformCompanyId;
  if (idType === 1 && ids !== user.companyId && !isPlatform) throw new Refusal(40300, '无权查看其他公司的报表');
  const departments = idType === 2 ? subtree(firm, ids) : [];
  const staff = firm.employees.flatMap(({ employeeId, departmentId }) =>
    (idType === 2 ? departments.includes(departmentId) : ids.split('|').includes(employeeId)) ? employeeId : [],
  );
  const isAsked = ({ companyId, topEmployeeId = '' }: Customer) =>
    idType === 1 ? ids === platformCompanyId || companyId === ids : staff.includes(topEmployeeId);
  return customers(firm).filter(
    (one) =>
      (isPlatform || one.companyId === user.companyId) &&
      isAsked(one) &&
      (one.entrustDate ?? '') >= startTime &&
      (one.entrustDate ?? '') <= endTime,
  );
}
