import type { PageOf } from '../record/page';
import type { TakeLookCounts, TakeLookQuery, TakeLookRecord } from '../record/viewing/takeLook';
import { post } from './endpoint';

/** Viewings. */
export const viewingApi = {
  createTakeLook: post('/api/mycustomer/customerLookRecord/createLook'),
  takeLookList: post<TakeLookQuery, PageOf<TakeLookRecord>>('/api/mycustomer/customerLookRecord/page'),
  takeLookDetail: post('/api/mycustomer/customerLookRecord/detail'),
  takeLookEdit: post('/api/mycustomer/customerLookRecord/update'),
  takeLookSign: post('/api/mycustomer/customerLookRecord/lookSign'),
  takeLookAttachemnt: post('/api/mycustomer/customerLookRecord/updateAttachment'),
  takeLookVideo: post('/api/mycustomer/customerLookRecord/updateAttachmentVideo'),
  takeLookUploadRecord: post('/api/mycustomer/customerLookRecord/updateRecording'),
  takeLookLog: post('/api/mycustomer/customerLookLog/page'),
  takeLookHouseCount: post<{ houseNo: string }, TakeLookCounts>('/api/mycustomer/customerLookRecord/countByHouseNo'),
  deleteTakeLook: post('/api/mycustomer/customerLookRecord/delByLookId'),
};
