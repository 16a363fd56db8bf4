import type { Consumption, ReportFilter } from '../record/home/report';
import { post } from './endpoint';

/** Reports. */
export const homeApi = {
  consumptionPrice: post('/api/customer/report/getTotalConsumption'),
  consumptionStatistics: post<ReportFilter, Consumption | null>('/api/customer/report/consumptionStatistics'),
  callSituation: post('/api/customer/report/customerCallSituation'),
  otherStatistics: post('/api/customer/report/otherReportStatistics'),
  companyCheckNumber: post('/api/mycustomer/mcGetPhoneLog/listByCheckNumber'),
  employeeCheckNumber: post('/api/mycustomer/mcGetPhoneLog/listViewNumberByEmpId'),
  unCallInfo: post('/api/customer/report/notDialedConnectedList'),
};
