import type { WechatPayment } from '@/platform/wechat/types';
import type { CustomerRecord } from '../record/customer/customer';
import type { PageOf } from '../record/page';
import type { BillQuery, BillRecord, ResourcePackageLog } from '../record/resource/bills';
import type { LeadInsertion } from '../record/resource/insertion';
import type { CornucopiaItem } from '../record/resource/lead';
import type { CornucopiaPage, CornucopiaQuery, LeadKey, OriginCounts } from '../record/resource/leadQuery';
import type {
  PackageChange,
  PackageQuery,
  ResourcePackageConfig,
  ResourcePackageInfo,
} from '../record/resource/packages';
import type { BalanceChange, PayAccountBalance, RechargeOrder } from '../record/resource/payment';
import type { ResourcePersonalConfig, SoloPriceChange } from '../record/resource/soloPrices';
import type { LeadTransfer, TransferAnswer } from '../record/resource/transfer';
import { get, post, postOnce, postRecord } from './endpoint';

export const resourceApi = {
  // The lead pool: leads, unlocking and conversion.
  getCornucopiaList: post<CornucopiaQuery, CornucopiaPage>('/api/resource/resourcePool/pageOfEs'),
  getCornucopiaDetail: post('/api/resource/resourcePool/detail'),
  getCornucopiaDetail2: postRecord<LeadKey, CornucopiaItem>('/api/resource/resourcePool/detail2'),
  transferCustomer: post<LeadTransfer, TransferAnswer>('/api/mycustomer/transfer/changeToMyCustomer'),
  transferHouse: post<LeadTransfer, TransferAnswer>('/api/house/transfer/changeToHouse'),
  /** What the agent thinks of the visitor, a key of `leadMarks`. */
  updateResource: post<{ resourceNo: string; markLevel: string }, unknown>(
    '/api/resource/resourceCompany/updateResourceCompany',
  ),
  /** Customers who may be the visitor: found by what was looked at (1), or by the visitor's address (2). */
  searchResembleCustomer: post<
    { resourceNo: string; suspectType?: 1 | 2 },
    { myCustomerNoList?: CustomerRecord[]; data?: CustomerRecord[] }
  >('/api/mycustomer/suspect/suspectMyCustomer'),
  unlockResource: post<{ resourceNo: string }, unknown>('/api/resource/resourceCompany/unlock'),
  /** Starts the search by the visitor's address. */
  unlockResourceByIp: post<{ resourceNo: string }, unknown>('/api/resource/resourceCompany/unlockByIp'),
  activeResource: post('/api/resource/resourceCompany/manualSuspect'),
  copyCustomer: postOnce<{ myCustomerNo: string }, string>('/api/mycustomer/basics/copyMcToCompany'),
  resourceOriginStatistics: post<{ startTime: string; endTime: string }, OriginCounts | null>(
    '/api/resource/resourcePool/customerSourceStatistics',
  ),
  /** Takes a spreadsheet and returns what became of it. */
  importResources: postOnce<void>('/api/resource/resourceImport/toc/uploadFile'),
  manualInsertResource: postOnce<LeadInsertion, void>('/api/resource/resourceAnalysis/manualInsert'),

  // Coins and bills.
  companyBalance: get<{ companyId: string }, PayAccountBalance>('/api/pay/payAccount/balance/company'),
  userBalance: get<{ employeeId?: string } | undefined, PayAccountBalance>('/api/pay/payAccount/balance/user'),
  manualChangeBalance: postOnce<BalanceChange, void>('/api/pay/payAccount/manual-change'),
  billList: get<BillQuery, PageOf<BillRecord>>('/api/pay/payAccount/order'),
  billStatistics: get<BillQuery, { sumFee?: number }>('/api/pay/payAccount/orderStatistics'),
  wechatRecharge: post<RechargeOrder, WechatPayment & { packageValue?: string }>('/api/pay/wx/recharge-app'),

  // Packages of leads and their prices.
  resourcePackageInfo: post<void, ResourcePackageInfo>('/api/resource/resourcePackage/resourcePackageInfo'),
  resourcePackageBuy: postOnce<{ resourcePackageConfigId: string }, void>('/api/resource/resourcePackage/buy'),
  /** The platform gives a company leads (3) or takes some away (4). */
  addOrSubResourceNum: postOnce<{ companyId: string; type: 3 | 4; resourceNum: number | string; remark: string }, void>(
    '/api/resource/resourcePackage/platformAddOrSub',
  ),
  getResourceLeftNum: post<{ companyId: string }, { totalRemainingNum?: number }>(
    '/api/resource/resourcePackage/totalRemainingNum',
  ),
  resourcePackageLog: post<BillQuery, PageOf<ResourcePackageLog>>('/api/resource/resourcePackageLog/pageList'),
  resourceConfig: post<PackageQuery, PageOf<ResourcePackageConfig>>('/api/resource/resourcePackageConfig/pageList'),
  resourceConfigSet: postOnce<{ resourcePackageConfigBeanList: PackageChange[] }, void>(
    '/api/resource/resourcePackageConfig/updateBatch',
  ),
  /** Nothing for a city without prices of its own. */
  getResourceConfig: post<{ cityCode: string }, ResourcePersonalConfig | null>(
    '/api/resource/resourcePersonalConfig/getByCityCode',
  ),
  setResourceConfig: post<SoloPriceChange, void>('/api/resource/resourcePersonalConfig/addOrUpdate'),
};
