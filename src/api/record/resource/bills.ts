import type { EmployeeInfo } from '../customer/customer';
import type { AccountType, CoinTransaction } from './payment';

/** Sent in place of a `CoinTransaction` to ask for the company's leads instead of its coins. */
export const packageLog = 4;

/** Which movements of which account are asked for. The names are only shown on screen; the backend ignores them. */
export interface BillQuery {
  accountType: AccountType;
  accountRelatedId?: string;
  companyId?: string;
  companyName?: string;
  employeeName?: string;
  transactionType?: CoinTransaction | typeof packageLog;
  businessId?: string;
  /** One of `billTypes`. */
  businessIdPrefix?: string;
  timeKey?: string;
  startDatetime?: string;
  endDatetime?: string;
  /** Employees joined by "|". */
  createId?: string;
  departmentIdList?: string[];
}

/** One movement of an account. */
export interface BillRecord {
  id: string;
  transactionType?: CoinTransaction;
  businessId?: string;
  /** The coins that moved: those that were paid for, and those that were a gift. */
  changeFee?: number;
  giftAmount?: number;
  beforeBalance?: number;
  beforeGiftAmount?: number;
  afterBalance?: number;
  afterGiftAmount?: number;
  createTime?: string;
  createId?: string;
  createIdInfo?: EmployeeInfo;
  remark?: string;
}

/** One change of how many leads a company has left. */
export interface ResourcePackageLog {
  id: string;
  /** Bought, used up, added by the platform, taken away by it. */
  type?: 1 | 2 | 3 | 4;
  packageLogNo?: string;
  before?: number;
  after?: number;
  createTime?: string;
  createId?: string;
  createIdInfo?: EmployeeInfo;
  remark?: string;
}

/** What a charge was for; the number of its bill begins with it. */
export const billTypes = [
  { id: 'POTF', name: '电话费' },
  { id: 'POSF', name: '短信费' },
  { id: 'PORF', name: '翻译费' },
  { id: 'POFF', name: '400费' },
  { id: 'POBF', name: '推广费' },
  { id: 'PORP', name: '资源费' },
  { id: 'POCMP', name: '转客户费' },
  { id: 'POAE', name: '账号费' },
  { id: 'POPN', name: '小号费' },
] as const;

export type BillType = (typeof billTypes)[number]['id'];
