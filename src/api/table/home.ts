import type {
  CalledParty,
  CallFigures,
  CheckedNumber,
  Consumption,
  NumberChecker,
  OtherFigures,
  ReportFilter,
  UncalledCustomer,
  UncalledKind,
} from '../record/home/report';
import { post, postList } from './endpoint';

/** Reports. */
export const homeApi = {
  consumptionPrice: post('/api/customer/report/getTotalConsumption'),
  consumptionStatistics: post<ReportFilter, Consumption | null>('/api/customer/report/consumptionStatistics'),
  callSituation: post<ReportFilter & { type?: CalledParty }, CallFigures | null>(
    '/api/customer/report/customerCallSituation',
  ),
  otherStatistics: post<ReportFilter, OtherFigures | null>('/api/customer/report/otherReportStatistics'),
  companyCheckNumber: postList<ReportFilter, NumberChecker>('/api/mycustomer/mcGetPhoneLog/listByCheckNumber'),
  employeeCheckNumber: postList<ReportFilter, CheckedNumber>('/api/mycustomer/mcGetPhoneLog/listViewNumberByEmpId'),
  unCallInfo: postList<ReportFilter & { type: UncalledKind }, UncalledCustomer>(
    '/api/customer/report/notDialedConnectedList',
  ),
};
