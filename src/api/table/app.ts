/*
 * Maps the names of general backend operations, from sign-in to notices, to their paths, and ties
 * each to the types of its parameters and answer. A caller passes a key as `fetchName`; `request`
 * looks up the entry, takes path and method from it, and the types decide what `params` and
 * `success` may be. `getUploadSign` is the one entry made with `get`, so its parameters travel in
 * the query string, while those of the others form the body.
 */
import type { NoticeRecord } from '../record/app/notice';
import type { CityGroup, PlaceCode, PlaceCodes } from '../record/app/place';
import type {
  LoginAnswer,
  LoginInfo,
  LoginParams,
  LoginRecordEntry,
  RegisterParams,
  SoloInfoParams,
  wechatBinding,
} from '../record/app/signIn';
import type { UploadSign, UploadSignParams } from '../record/app/upload';
import type { VideoVersions } from '../record/app/video';
import type { Names } from '../record/names';
import type { PageOf } from '../record/page';
import type { TracePoint, TraceQuery } from '../record/viewing/trace';
import { get, post, postList } from './endpoint';

/**
 * Keys are part of the behaviour, not just labels: `request` compares with 'login' to fill in a
 * missing position, so renaming that key alone would end the fallback. `postLocation` takes no
 * parameters because `reportPosition` sends the position in a header. In `thirdBind` the union
 * demands a `code` for binding and has none for unbinding.
 */
export const appApi = {
  // Sign-in and registration.
  login: post<LoginParams, LoginAnswer>('/api/auth/login'),
  logout: post<void, unknown>('/api/auth/login/logout'),
  loginCode: post<{ phone: string }, unknown>('/api/auth/login/loginSmsCaptcha'),
  /** `type` 1 is WeChat. */
  thirdBind: post<
    { type: 1; employeeId: string } & (
      | { bindType: typeof wechatBinding.bind; code: string }
      | { bindType: typeof wechatBinding.unbind }
    ),
    unknown
  >('/api/auth/login/thirdBind'),
  registerAccount: post<RegisterParams, LoginInfo>('/api/auth/login/personalRegister'),
  updateSoloInfo: post<SoloInfoParams, { name?: string; employeeId?: string }>('/api/system/user/personalUserUpdate'),
  checkWhite: post<{ macAddress: string }, unknown>('/api/auth/login/whitelist'),
  loginRecord: postList<{ macAddress: string }, LoginRecordEntry>('/api/system/authDeviceAuthorize/loginRecord'),
  getImposeAuthItems: post<void, { cameraLimit?: boolean; contactsLimit?: boolean }>(
    '/api/auth/role/getCameraContactsAuthConfig',
  ),

  // Versions, uploads, places, names and where employees are.
  checkVersion: post<{ osType?: string }, { miniVersion?: string }>('/api/oss/toc/app/getMiniVersion'),
  getUploadSign: get<UploadSignParams | undefined, UploadSign>('/api/oss/sts/getSign'),
  getVariousDefinitionUrl: post<{ url: string }, VideoVersions>('/api/oss/toc/videoCompression'),
  getCitys: postList<void, CityGroup>('/api/system/dataCode/listCityCode'),
  getSubCodes: postList<{ pid: string }, PlaceCode>('/api/system/dataCode/listCityCodeByPid'),
  translateCode: post<string[], Names>('/api/system/dataCode'),
  getPositionCode: post<{ cityName: string; areaName: string }, Partial<PlaceCodes>>(
    '/api/system/toc/dataCode/getByName',
  ),
  translate: post<{ translateObj: string }, Names>('/api/kv_dict/translateKv'),
  postLocation: post<void, unknown>('/api/system/location/insertLocation'),
  employeeTrack: postList<TraceQuery, TracePoint>('/api/system/location/getLocationByTime'),

  // Notices and instant messaging.
  getUserSig: post<void, string>('/api/oss/im/getUserSig'),
  getUnReadCount: post('/api/oss/imPushLog/getUnreadCount'),
  getUnreadCountDetail: post<void, Record<string, number | undefined>>('/api/oss/imPushLog/getUnreadCountDetail'),
  getSystemList: post<{ type?: string }, PageOf<NoticeRecord>>('/api/oss/imPushLog/listPush'),
  readOrDelete: post<{ id: string | number; validStatus: 0 | 1 }, unknown>('/api/oss/imPushLog/updatePushStatus'),
  batchReadOrDelete: post<{ validStatus: 0 | 1 }, unknown>('/api/oss/imPushLog/oneClickPushStatus'),
};
