import type { CustomerContact, PhoneLookup } from '../record/customer/contact';
import type { ContactEdit } from '../record/customer/customerEdit';
import type { FullPhoneLog, PhoneLogQuery } from '../record/customer/phoneLog';
import type { PhotoChange, VideoChange } from '../record/house/album';
import type { IndexPageOf, PageOf } from '../record/page';
import type { SecondHouseQuery, SecondHouseRecord } from '../record/secondHouse/secondHouse';
import type {
  NewSecondHouse,
  RevealedRoom,
  SecondHouseDetail,
  SecondHouseDetailQuery,
  SecondHouseEdit,
  SecondHouseNo,
  TakenRoomsQuery,
} from '../record/secondHouse/secondHouseDetail';
import type { SecondHouseLog, SecondHouseLogQuery } from '../record/secondHouse/secondHouseLog';
import { post, postList, postOnce, postRecord } from './endpoint';

type ShNo = Pick<SecondHouseDetailQuery, 'shNo'>;

/** Second-hand listings, owner contacts, keys and room records. */
export const secondHouseApi = {
  secondHouseList: post<SecondHouseQuery, IndexPageOf<SecondHouseRecord>>('/api/house/secondHouse/pageEsList'),
  addSecondHouse: postOnce<NewSecondHouse, string>('/api/house/secondHouse/insert'),
  secondHouseDetail: postRecord<SecondHouseDetailQuery, SecondHouseDetail>('/api/house/secondHouse/detail'),
  uploadSecondHousePhoto: post<ShNo & PhotoChange>('/api/house/secondHouse/uploadShPhotoInfo'),
  uploadSecondHouseVideo: post<ShNo & VideoChange>('/api/house/secondHouse/uploadShVideo'),
  updateSecondHouse: post<SecondHouseEdit>('/api/house/secondHouse/updateSh'),
  getSHFullPhoneLog: post<PhoneLogQuery, PageOf<FullPhoneLog>>('/api/house/shGetPhoneLog/pageList'),
  sHContactDetail: postRecord<{ contactsId: string }, CustomerContact>('/api/house/hbShContacts/getByContactsId'),
  getSHFullPhone: postOnce<PhoneLookup, string>('/api/house/hbShContacts/getShContactsPhone'),
  addSHContact: postOnce<ContactEdit, unknown>('/api/house/hbShContacts/insert'),
  getSHContacts: postList<SecondHouseNo, CustomerContact>('/api/house/hbShContacts/listBySecondHouseNo'),
  updateSHContactInfo: post<ContactEdit, unknown>('/api/house/hbShContacts/update'),
  existRoomKey: postList<TakenRoomsQuery, string>('/api/house/secondHouse/existRoomKey'),
  SHEditLog: post<SecondHouseLogQuery, PageOf<SecondHouseLog>>('/api/house/hbShRecord/pageList'),
  getSHRoom: post<SecondHouseNo, RevealedRoom>('/api/house/secondHouse/getShRoom'),
  getSHRoomLog: post<PhoneLogQuery, PageOf<FullPhoneLog>>('/api/house/hbShGetRoomLog/pageList'),
};
