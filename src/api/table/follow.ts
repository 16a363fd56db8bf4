import type {
  FollowUpChange,
  FollowUpQuery,
  FollowUpRecord,
  FollowUpReply,
  NewFollowUp,
} from '../record/follow/followUp';
import type {
  BrowsedHouse,
  FootprintCounts,
  FootprintDetail,
  FootprintOwnerQuery,
  FootprintQuery,
  FootprintRecord,
  FootprintViewCounts,
  SearchedWord,
} from '../record/follow/footprint';
import type { QuickFollowPhrase } from '../record/follow/quickFollow';
import type { ReminderQuery, ReminderRecord } from '../record/follow/reminder';
import type { CallTranscript } from '../record/follow/transcript';
import type { IndexPageOf, PageOf } from '../record/page';
import { post, postList, postOnce, postRecord } from './endpoint';

type FollowUpNo = { followUpNo: string };

export const followApi = {
  // Follow-ups of customers and their twins of second-hand listings: the same calls at other addresses.
  addCustomerFollow: postOnce<NewFollowUp, unknown>('/api/mycustomer/followUp/insert'),
  customerFollowList: post<FollowUpQuery, IndexPageOf<FollowUpRecord>>('/api/mycustomer/followUp/pageEsList'),
  customerFollowReply: postOnce<FollowUpReply, unknown>('/api/mycustomer/followUp/insertReply'),
  customerFollowTop: post<FollowUpNo & { isTop: 0 | 1 }, unknown>('/api/mycustomer/followUp/top'),
  deleteCustomerFollow: post('/api/mycustomer/followUp/delete'),
  customerFollowDetail: postRecord<FollowUpNo, FollowUpRecord>('/api/mycustomer/followUp/detail'),
  editCustomerFollow: post<FollowUpChange, unknown>('/api/mycustomer/followUp/update'),
  withDrawFollow: post<FollowUpNo, unknown>('/api/mycustomer/followUp/withdraw'),
  addSHFollow: postOnce<NewFollowUp, unknown>('/api/house/hbShFollowUp/insert'),
  SHFollowList: post<FollowUpQuery, IndexPageOf<FollowUpRecord>>('/api/house/hbShFollowUp/pageEsList'),
  SHFollowReply: postOnce<FollowUpReply, unknown>('/api/house/hbShFollowUp/insertReply'),
  SHFollowTop: post<FollowUpNo & { isTop: 0 | 1 }, unknown>('/api/house/hbShFollowUp/top'),
  deleteSHFollow: post('/api/house/hbShFollowUp/delete'),
  SHFollowDetail: postRecord<FollowUpNo, FollowUpRecord>('/api/house/hbShFollowUp/detail'),
  editSHFollow: post<FollowUpChange, unknown>('/api/house/hbShFollowUp/update'),
  /** Listings share this address with customers. */
  withDrawSHFollow: post<FollowUpNo, unknown>('/api/mycustomer/followUp/withdraw'),

  // Phrases that are inserted into follow-ups.
  addQuickFollow: postOnce<{ content: string }, unknown>('/api/mycustomer/fastFollow/add'),
  getQuickFollow: postList<void, QuickFollowPhrase>('/api/mycustomer/fastFollow/list'),
  delQuickFollow: post('/api/mycustomer/fastFollow/remove'),
  editQuickFollow: post('/api/mycustomer/fastFollow/update'),

  // Collaborative reminders.
  addRemind: postOnce<ReminderRecord, unknown>('/api/system/userRemind/insert'),
  remindList: post<ReminderQuery, PageOf<ReminderRecord>>('/api/system/userRemind/pageList'),
  remindDetail: postRecord<{ remindNo: string }, ReminderRecord>('/api/system/userRemind/detail'),
  deleteRemind: post<{ remindNo: string }, unknown>('/api/system/userRemind/delete'),
  editRemind: post<ReminderRecord, unknown>('/api/system/userRemind/update'),

  // The footprints of web visitors, and what was said in calls.
  trackCount: post<FootprintOwnerQuery & { isLastFootmark?: true }, FootprintViewCounts | null>(
    '/api/customer/customerPhoneAssociate/getViewCount',
  ),
  trackPlatformCount: post<FootprintOwnerQuery, FootprintCounts | null>(
    '/api/customer/customerPhoneAssociate/getGlobalFootmarkCount',
  ),
  trackList: post<FootprintQuery, IndexPageOf<FootprintRecord>>(
    '/api/customer/customerPhoneAssociate/listESByGlobalFootmark',
  ),
  trackSearchList: post<FootprintOwnerQuery, IndexPageOf<SearchedWord>>(
    '/api/customer/customerPhoneAssociate/listGlobalFootmarkSearchKeyword',
  ),
  trackMapList: post<FootprintQuery, IndexPageOf<FootprintRecord>>(
    '/api/customer/customerPhoneAssociate/pageGlobalFootmark',
  ),
  trackHouseList: post<FootprintOwnerQuery, IndexPageOf<BrowsedHouse>>(
    '/api/customer/customerPhoneAssociate/pageBrowseHouse',
  ),
  trackDetail: post<{ id: string; myCustomerNo?: string }, FootprintDetail | null>(
    '/api/customer/customerPhoneAssociate/getFootmarkDetail',
  ),
  translateRecord: post<{ relatedRecordId: string; myCustomerNo?: string }, CallTranscript>(
    '/api/call/radioTransRecord/getOneByRelatedRecordId',
  ),
};
