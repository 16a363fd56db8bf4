import type { PayAccountBalance } from '../record/resource/payment';
import type { LeadTransfer, TransferAnswer } from '../record/resource/transfer';
import { get, post } from './endpoint';

export const resourceApi = {
  // The lead pool: leads, unlocking and conversion.
  getCornucopiaList: post('/api/resource/resourcePool/pageOfEs'),
  getCornucopiaDetail: post('/api/resource/resourcePool/detail'),
  getCornucopiaDetail2: post('/api/resource/resourcePool/detail2'),
  transferCustomer: post<LeadTransfer, TransferAnswer>('/api/mycustomer/transfer/changeToMyCustomer'),
  transferHouse: post<LeadTransfer, TransferAnswer>('/api/house/transfer/changeToHouse'),
  updateResource: post('/api/resource/resourceCompany/updateResourceCompany'),
  searchResembleCustomer: post('/api/mycustomer/suspect/suspectMyCustomer'),
  unlockResource: post('/api/resource/resourceCompany/unlock'),
  unlockResourceByIp: post('/api/resource/resourceCompany/unlockByIp'),
  activeResource: post('/api/resource/resourceCompany/manualSuspect'),
  copyCustomer: post<{ myCustomerNo: string }, string>('/api/mycustomer/basics/copyMcToCompany'),
  resourceOriginStatistics: post('/api/resource/resourcePool/customerSourceStatistics'),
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
