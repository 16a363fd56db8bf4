import type { ImageSource } from '../../value/toUri';
import type { EmployeeInfo } from '../customer/customer';

/** What the customer wants: to buy, to rent, or either. */
export const tradeTypes = { buy: 1, rent: 2, either: 3 } as const;

/** A viewing: an agent shows a customer a house. */
export interface TakeLookRecord {
  id: string;
  lookId: string;
  /** Day and time. */
  lookDate?: string;
  employeeId?: string;
  employeeIdInfo?: EmployeeInfo;
  /** One of `tradeTypes`. */
  tradeType?: number | string;
  lookStatus?: string;
  lookStatusName?: string;
  approvalStatus?: string;
  approvalStatusName?: string;
  /** Colleagues who came along, by ids joined by "|". */
  keepEmployeeId?: string;
  keepEmployeeIdName?: string;
  keepName?: string;
  /** JSON text that names the `approver`. */
  approvalInfo?: string;
  houseNo?: string;
  residentialQuartersName?: string;
}

export interface Approver {
  name?: string;
  photo?: string | ImageSource;
}

export interface TakeLookQuery {
  customerId?: string;
  /** The viewings of a house. */
  houseNo?: string;
  current?: number;
  size?: number;
}

/** How often a house was shown: in all and by the user's company, and by how many companies. */
export interface TakeLookCounts {
  lookListings?: number;
  lookCompany?: number;
  companyTakesLook?: number;
}
