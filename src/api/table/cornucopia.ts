import type { LeadTransfer, TransferAnswer } from '../record/customer/transfer';
import { post } from './endpoint';

/** The lead pool: leads, unlocking and conversion. */
export const cornucopiaApi = {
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
};
