import type { CustomerContact, PhoneCheck, PhoneLookup } from '../record/customer/contact';
import type { CustomerQuery, CustomerRecord } from '../record/customer/customer';
import type { CustomerCalls, CustomerDetail, CustomerHead } from '../record/customer/customerDetail';
import type { BelongerPlace, ContactEdit, CustomerEdit, NewCustomer } from '../record/customer/customerEdit';
import type {
  BrowsedHouse,
  FootprintCounts,
  FootprintDetail,
  FootprintOwnerQuery,
  FootprintQuery,
  FootprintRecord,
  FootprintViewCounts,
  SearchedWord,
} from '../record/customer/footprint';
import type { IntentionHouse } from '../record/customer/intention';
import type { FullPhoneLog, PhoneLogQuery } from '../record/customer/phoneLog';
import type { ReminderQuery, ReminderRecord } from '../record/customer/reminder';
import type { TakeLookQuery, TakeLookRecord } from '../record/customer/takeLook';
import type { CallTranscript } from '../record/customer/transcript';
import type { IndexPageOf, PageOf } from '../record/page';
import { post } from './endpoint';
import { followUpApi } from './followUp';

/** Viewings. */
const takeLookApi = {
  createTakeLook: post('/api/mycustomer/customerLookRecord/createLook'),
  takeLookList: post<TakeLookQuery, PageOf<TakeLookRecord>>('/api/mycustomer/customerLookRecord/page'),
  takeLookDetail: post('/api/mycustomer/customerLookRecord/detail'),
  takeLookEdit: post('/api/mycustomer/customerLookRecord/update'),
  takeLookSign: post('/api/mycustomer/customerLookRecord/lookSign'),
  takeLookAttachemnt: post('/api/mycustomer/customerLookRecord/updateAttachment'),
  takeLookVideo: post('/api/mycustomer/customerLookRecord/updateAttachmentVideo'),
  takeLookUploadRecord: post('/api/mycustomer/customerLookRecord/updateRecording'),
  takeLookLog: post('/api/mycustomer/customerLookLog/page'),
  takeLookHouseCount: post('/api/mycustomer/customerLookRecord/countByHouseNo'),
  deleteTakeLook: post('/api/mycustomer/customerLookRecord/delByLookId'),
};

/** Collaborative reminders. */
const remindApi = {
  addRemind: post<ReminderRecord, unknown>('/api/system/userRemind/insert'),
  remindList: post<ReminderQuery, PageOf<ReminderRecord>>('/api/system/userRemind/pageList'),
  remindDetail: post<{ remindNo: string }, ReminderRecord | null>('/api/system/userRemind/detail'),
  deleteRemind: post<{ remindNo: string }, unknown>('/api/system/userRemind/delete'),
  editRemind: post<ReminderRecord, unknown>('/api/system/userRemind/update'),
};

/** Customers, intentions, contacts, follow-ups and the footprints of web visitors. */
export const customerApi = {
  searchHouse: post('/api/house/baseHouse/pageHouseSearch'),
  getIntentions: post<{ myCustomerNo: string; companyId: string }, IntentionHouse[]>(
    '/api/mycustomer/intention/listByMyCustomerNo',
  ),
  addIntentions: post<{ myCustomerNo: string; companyId: string; houseNo: string }, unknown>(
    '/api/mycustomer/intention/insert',
  ),
  deleteIntentions: post<{ myCustomerNo: string; houseNo: string }, unknown>('/api/mycustomer/intention/delete'),
  /** Answers the number of the new customer. */
  addCustomer: post<NewCustomer, string>('/api/mycustomer/basics/save'),
  customerList: post<CustomerQuery, IndexPageOf<CustomerRecord>>('/api/mycustomer/basics/pageEsList'),
  customerDetail: post<{ myCustomerNo: string; platformFlag?: true }, CustomerDetail>(
    '/api/mycustomer/basics/getByCustomerNo',
  ),
  /** Only some columns of the record, joined by "|". */
  customerDetailColumns: post<{ myCustomerNo: string; columns: string }, Partial<CustomerDetail> | null>(
    '/api/mycustomer/basics/getColumnsByCustomerNo',
  ),
  customerEdit: post<CustomerEdit, unknown>('/api/mycustomer/basics/update'),
  customerHeadEdit: post<CustomerHead & { myCustomerNo: string }, unknown>('/api/mycustomer/basics/updateHeaderInfo'),
  customerContactList: post<{ myCustomerNo: string }, CustomerContact[]>(
    '/api/mycustomer/mcContacts/listByMyCustomerNo',
  ),
  addCustomerContact: post<ContactEdit, unknown>('/api/mycustomer/mcContacts/save'),
  editCustomerContact: post<ContactEdit, unknown>('/api/mycustomer/mcContacts/update'),
  editCustomerBelonger: post<{ myCustomerNo: string; updateVO: BelongerPlace[] }, unknown>(
    '/api/mycustomer/basics/updateAscriptionMan',
  ),
  customerContactDetail: post<{ contactsId: string }, CustomerContact>('/api/mycustomer/mcContacts/getByContactsId'),
  lockCustomer: post<{ myCustomerNo: string; locking: 0 | 1 }, unknown>('/api/mycustomer/basics/lockingCustomer'),
  getFullPhone: post<PhoneLookup, string>('/api/mycustomer/mcContacts/getMyCustomerPhone'),
  getFullPhoneLog: post<PhoneLogQuery, PageOf<FullPhoneLog>>('/api/mycustomer/mcGetPhoneLog/pageList'),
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
  verifyPhone: post<PhoneCheck, unknown>('/api/mycustomer/mcContacts/verifyPhone'),
  callStatisticsByMyCustomerNo: post<{ myCustomerNo: string }, CustomerCalls | null>(
    '/api/call/callRecord/getCallStatisticsByMyCustomerNo',
  ),
  ...followUpApi,
  ...takeLookApi,
  ...remindApi,
};
