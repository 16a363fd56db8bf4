import type { CustomerContact, PhoneLookup } from '../record/customer/contact';
import type { ContactEdit } from '../record/customer/customerEdit';
import type { FullPhoneLog, PhoneLogQuery } from '../record/customer/phoneLog';
import type { IndexPageOf, PageOf } from '../record/page';
import type { SecondHouseQuery, SecondHouseRecord } from '../record/secondHouse/secondHouse';
import { post } from './endpoint';

/** Second-hand listings, owner contacts, keys and room records. */
export const secondHouseApi = {
  secondHouseList: post<SecondHouseQuery, IndexPageOf<SecondHouseRecord>>('/api/house/secondHouse/pageEsList'),
  addSecondHouse: post('/api/house/secondHouse/insert'),
  secondHouseDetail: post('/api/house/secondHouse/detail'),
  uploadSecondHousePhoto: post('/api/house/secondHouse/uploadShPhotoInfo'),
  uploadSecondHouseVideo: post('/api/house/secondHouse/uploadShVideo'),
  updateSecondHouse: post('/api/house/secondHouse/updateSh'),
  getSHFullPhoneLog: post<PhoneLogQuery, PageOf<FullPhoneLog>>('/api/house/shGetPhoneLog/pageList'),
  sHContactDetail: post<{ contactsId: string }, CustomerContact>('/api/house/hbShContacts/getByContactsId'),
  getSHFullPhone: post<PhoneLookup, string>('/api/house/hbShContacts/getShContactsPhone'),
  addSHContact: post<ContactEdit, unknown>('/api/house/hbShContacts/insert'),
  getSHContacts: post<{ secondHouseNo: string }, CustomerContact[]>('/api/house/hbShContacts/listBySecondHouseNo'),
  updateSHContactInfo: post<ContactEdit, unknown>('/api/house/hbShContacts/update'),
  existRoomKey: post('/api/house/secondHouse/existRoomKey'),
  SHEditLog: post('/api/house/hbShRecord/pageList'),
  getSHRoom: post('/api/house/secondHouse/getShRoom'),
  getSHRoomLog: post<PhoneLogQuery, PageOf<FullPhoneLog>>('/api/house/hbShGetRoomLog/pageList'),
};
