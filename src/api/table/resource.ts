import type { CustomerRecord } from '../record/customer/customer';
import type { CornucopiaItem } from '../record/resource/lead';
import type { CornucopiaPage, CornucopiaQuery, LeadKey, OriginCounts } from '../record/resource/leadQuery';
import type { PayAccountBalance } from '../record/resource/payment';
import type { LeadTransfer, TransferAnswer } from '../record/resource/transfer';
import { get, post } from './endpoint';

export const resourceApi = {
  // The lead pool: leads, unlocking and conversion.
  getCornucopiaList: post<CornucopiaQuery, CornucopiaPage>('/api/resource/resourcePool/pageOfEs'),
  getCornucopiaDetail: post('/api/resource/resourcePool/detail'),
  getCornucopiaDetail2: post<LeadKey, CornucopiaItem>('/api/resource/resourcePool/detail2'),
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
  copyCustomer: post<{ myCustomerNo: string }, string>('/api/mycustomer/basics/copyMcToCompany'),
  resourceOriginStatistics: post<{ startTime: string; endTime: string }, OriginCounts | null>(
    '/api/resource/resourcePool/customerSourceStatistics',
  ),
  /** Takes a spreadsheet and answers what became of it. */
  importResources: post<void>('/api/resource/resourceImport/toc/uploadFile'),
  manualInsertResource: post('/api/resource/resourceAnalysis/manualInsert'),

  // Coins and bills.
  companyBalance: get('/api/pay/payAccount/balance/company'),
  userBalance: get<{ employeeId?: string } | undefined, PayAccountBalance>('/api/pay/payAccount/balance/user'),
  manualChangeBalance: post('/api/pay/payAccount/manual-change'),
  billList: get('/api/pay/payAccount/order'),
  billStatistics: get('/api/pay/payAccount/orderStatistics'),
  wechatRecharge: post('/api/pay/wx/recharge-app'),

  // Resource packages and their prices.
  resourcePackageInfo: post('/api/resource/resourcePackage/resourcePackageInfo'),
  resourcePackageBuy: post('/api/resource/resourcePackage/buy'),
  addOrSubResourceNum: post('/api/resource/resourcePackage/platformAddOrSub'),
  getResourceLeftNum: post('/api/resource/resourcePackage/totalRemainingNum'),
  resourcePackageLog: post('/api/resource/resourcePackageLog/pageList'),
  resourceConfig: post('/api/resource/resourcePackageConfig/pageList'),
  resourceConfigSet: post('/api/resource/resourcePackageConfig/updateBatch'),
  getResourceConfig: post('/api/resource/resourcePersonalConfig/getByCityCode'),
  setResourceConfig: post('/api/resource/resourcePersonalConfig/addOrUpdate'),
};
