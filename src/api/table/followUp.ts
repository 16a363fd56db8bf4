import type {
  FollowUpChange,
  FollowUpQuery,
  FollowUpRecord,
  FollowUpReply,
  NewFollowUp,
} from '../record/customer/followUp';
import type { IndexPageOf } from '../record/page';
import { post } from './endpoint';

type FollowUpNo = { followUpNo: string };

/** Follow-ups of customers and their twins of second-hand listings: the same calls at other addresses. */
export const followUpApi = {
  addCustomerFollow: post<NewFollowUp, unknown>('/api/mycustomer/followUp/insert'),
  customerFollowList: post<FollowUpQuery, IndexPageOf<FollowUpRecord>>('/api/mycustomer/followUp/pageEsList'),
  customerFollowReply: post<FollowUpReply, unknown>('/api/mycustomer/followUp/insertReply'),
  customerFollowTop: post<FollowUpNo & { isTop: 0 | 1 }, unknown>('/api/mycustomer/followUp/top'),
  deleteCustomerFollow: post<FollowUpNo, unknown>('/api/mycustomer/followUp/delete'),
  customerFollowDetail: post<FollowUpNo, FollowUpRecord>('/api/mycustomer/followUp/detail'),
  editCustomerFollow: post<FollowUpChange, unknown>('/api/mycustomer/followUp/update'),
  withDrawFollow: post<FollowUpNo, unknown>('/api/mycustomer/followUp/withdraw'),

  addSHFollow: post<NewFollowUp, unknown>('/api/house/hbShFollowUp/insert'),
  SHFollowList: post<FollowUpQuery, IndexPageOf<FollowUpRecord>>('/api/house/hbShFollowUp/pageEsList'),
  SHFollowReply: post<FollowUpReply, unknown>('/api/house/hbShFollowUp/insertReply'),
  SHFollowTop: post<FollowUpNo & { isTop: 0 | 1 }, unknown>('/api/house/hbShFollowUp/top'),
  deleteSHFollow: post<FollowUpNo, unknown>('/api/house/hbShFollowUp/delete'),
  SHFollowDetail: post<FollowUpNo, FollowUpRecord>('/api/house/hbShFollowUp/detail'),
  editSHFollow: post<FollowUpChange, unknown>('/api/house/hbShFollowUp/update'),
  /** Deletions are withdrawn in one place. */
  withDrawSHFollow: post<FollowUpNo, unknown>('/api/mycustomer/followUp/withdraw'),
};
