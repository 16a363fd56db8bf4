import type { CustomerContact, PhoneCheck, PhoneLookup } from '../record/customer/contact';
import type { CustomerQuery, CustomerRecord } from '../record/customer/customer';
import type { CustomerCalls, CustomerDetail, CustomerHead } from '../record/customer/customerDetail';
import type { BelongerPlace, ContactEdit, CustomerEdit, NewCustomer } from '../record/customer/customerEdit';
import type { ImportTask, ImportUpload } from '../record/customer/importTask';
import type { IntentionHouse } from '../record/customer/intention';
import type { FullPhoneLog, PhoneLogQuery } from '../record/customer/phoneLog';
import type { IndexPageOf, PageOf } from '../record/page';
import { post, postList, postOnce, postRecord } from './endpoint';

export const customerApi = {
  // Customers, their contacts and what they look for.
  searchHouse: post('/api/house/baseHouse/pageHouseSearch'),
  getIntentions: postList<{ myCustomerNo: string; companyId: string }, IntentionHouse>(
    '/api/mycustomer/intention/listByMyCustomerNo',
  ),
  addIntentions: post<{ myCustomerNo: string; companyId: string; houseNo: string }, unknown>(
    '/api/mycustomer/intention/insert',
  ),
  deleteIntentions: post<{ myCustomerNo: string; houseNo: string }, unknown>('/api/mycustomer/intention/delete'),
  /** Returns the number of the new customer. */
  addCustomer: postOnce<NewCustomer, string>('/api/mycustomer/basics/save'),
  customerList: post<CustomerQuery, IndexPageOf<CustomerRecord>>('/api/mycustomer/basics/pageEsList'),
  customerDetail: postRecord<{ myCustomerNo: string; platformFlag?: true }, CustomerDetail>(
    '/api/mycustomer/basics/getByCustomerNo',
  ),
  /** Only some columns of the record, joined by "|". */
  customerDetailColumns: postRecord<{ myCustomerNo: string; columns: string }, Partial<CustomerDetail>>(
    '/api/mycustomer/basics/getColumnsByCustomerNo',
  ),
  customerEdit: post<CustomerEdit, unknown>('/api/mycustomer/basics/update'),
  customerHeadEdit: post<CustomerHead & { myCustomerNo: string }, unknown>('/api/mycustomer/basics/updateHeaderInfo'),
  customerContactList: postList<{ myCustomerNo: string }, CustomerContact>(
    '/api/mycustomer/mcContacts/listByMyCustomerNo',
  ),
  addCustomerContact: postOnce<ContactEdit, unknown>('/api/mycustomer/mcContacts/save'),
  editCustomerContact: post<ContactEdit, unknown>('/api/mycustomer/mcContacts/update'),
  editCustomerBelonger: post<{ myCustomerNo: string; updateVO: BelongerPlace[] }, unknown>(
    '/api/mycustomer/basics/updateAscriptionMan',
  ),
  customerContactDetail: postRecord<{ contactsId: string }, CustomerContact>(
    '/api/mycustomer/mcContacts/getByContactsId',
  ),
  lockCustomer: post<{ myCustomerNo: string; locking: 0 | 1 }, unknown>('/api/mycustomer/basics/lockingCustomer'),
  getFullPhone: postOnce<PhoneLookup, string>('/api/mycustomer/mcContacts/getMyCustomerPhone'),
  getFullPhoneLog: post<PhoneLogQuery, PageOf<FullPhoneLog>>('/api/mycustomer/mcGetPhoneLog/pageList'),
  verifyPhone: post<PhoneCheck, unknown>('/api/mycustomer/mcContacts/verifyPhone'),
  callStatisticsByMyCustomerNo: post<{ myCustomerNo: string }, CustomerCalls | null>(
    '/api/call/callRecord/getCallStatisticsByMyCustomerNo',
  ),

  // Imports.
  uploadData: postOnce<ImportUpload, unknown>('/api/oss/importTask/insertTask'),
  getUploadResult: post<{ taskType?: number }, PageOf<ImportTask>>('/api/oss/importTask/pageList'),
  getUploadDetail: post('/api/oss/importTask/detail'),
  /** Has the result of an import written into a spreadsheet. */
  downloadUploadFile: post<{ taskNo: string }, unknown>('/api/oss/importTask/downloadFail'),
};
