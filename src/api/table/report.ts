import type { Consumption, ReportFilter } from '../record/organization/report';
import { post } from './endpoint';

/** Company reports and number-check logs. */
export const reportApi = {
  consumptionPrice: post('/api/customer/report/getTotalConsumption'),
  consumptionStatistics: post<ReportFilter, Consumption | null>('/api/customer/report/consumptionStatistics'),
  callSituation: post('/api/customer/report/customerCallSituation'),
  otherStatistics: post('/api/customer/report/otherReportStatistics'),
  companyCheckNumber: post('/api/mycustomer/mcGetPhoneLog/listByCheckNumber'),
  employeeCheckNumber: post('/api/mycustomer/mcGetPhoneLog/listViewNumberByEmpId'),
  unCallInfo: post('/api/customer/report/notDialedConnectedList'),
};
