import type { HouseLog } from '../record/house/houseLog';
import type { PageOf } from '../record/page';
import type { AttachmentChange, NewAttachedVideos } from '../record/viewing/attachment';
import type {
  NewTakeLook,
  SignInEntry,
  TakeLookCounts,
  TakeLookDetail,
  TakeLookEdit,
  TakeLookQuery,
  TakeLookRecord,
} from '../record/viewing/takeLook';
import { post, postOnce, postRecord } from './endpoint';

/** Viewings. */
export const viewingApi = {
  /** Returns the `lookId`. */
  createTakeLook: postOnce<NewTakeLook, string>('/api/mycustomer/customerLookRecord/createLook'),
  takeLookList: post<TakeLookQuery, PageOf<TakeLookRecord>>('/api/mycustomer/customerLookRecord/page'),
  takeLookDetail: postRecord<{ lookId: string }, TakeLookDetail>('/api/mycustomer/customerLookRecord/detail'),
  takeLookEdit: post<TakeLookEdit, unknown>('/api/mycustomer/customerLookRecord/update'),
  takeLookSign: postOnce<{ lookId: string } & SignInEntry, unknown>('/api/mycustomer/customerLookRecord/lookSign'),
  takeLookAttachemnt: post<AttachmentChange, unknown>('/api/mycustomer/customerLookRecord/updateAttachment'),
  takeLookVideo: post<NewAttachedVideos, unknown>('/api/mycustomer/customerLookRecord/updateAttachmentVideo'),
  /** `duration` in seconds. */
  takeLookUploadRecord: post<{ lookId: string; src: string; duration: number }, unknown>(
    '/api/mycustomer/customerLookRecord/updateRecording',
  ),
  takeLookLog: post<{ lookId: string; size?: number }, PageOf<HouseLog>>('/api/mycustomer/customerLookLog/page'),
  takeLookHouseCount: post<{ houseNo: string }, TakeLookCounts>('/api/mycustomer/customerLookRecord/countByHouseNo'),
  deleteTakeLook: post<{ lookId: string }, unknown>('/api/mycustomer/customerLookRecord/delByLookId'),
};
