import type { CallBindRequest } from '../record/customer/contact';
import type { ImportTask } from '../record/customer/importTask';
import type { QuickFollowPhrase } from '../record/customer/quickFollow';
import type { Names } from '../record/names';
import type { NoticeRecord } from '../record/notice';
import type {
  LoginAnswer,
  LoginInfo,
  LoginParams,
  PhoneEntry,
  RegisterParams,
  SoloInfoParams,
} from '../record/organization/signIn';
import type { PageOf } from '../record/page';
import type { PayAccountBalance } from '../record/payment';
import type { PlaceCodes } from '../record/place';
import type { UploadSign, UploadSignParams } from '../record/upload';
import type { VideoVersions } from '../record/video';
import { get, post } from './endpoint';

/** Sign-in, uploads, coins and bills, call binding, positions, notices and other single operations. */
export const commonApi = {
  login: post<LoginParams, LoginAnswer>('/api/auth/login'),
  logout: post<void, unknown>('/api/auth/login/logout'),
  getUploadSign: get<UploadSignParams | undefined, UploadSign>('/api/oss/sts/getSign'),
  loginCode: post<{ phone: string }, unknown>('/api/auth/login/loginSmsCaptcha'),
  companyBalance: get('/api/pay/payAccount/balance/company'),
  userBalance: get<{ employeeId?: string } | undefined, PayAccountBalance>('/api/pay/payAccount/balance/user'),
  manualChangeBalance: post('/api/pay/payAccount/manual-change'),
  billList: get('/api/pay/payAccount/order'),
  billStatistics: get('/api/pay/payAccount/orderStatistics'),
  wechatRecharge: post('/api/pay/wx/recharge-app'),
  callBind: post<CallBindRequest, string>('/api/call/callBind/bind'),
  didBind: post<CallBindRequest, unknown>('/api/call/callBind/bindDid'),
  selfPhone: post<void, PhoneEntry[]>('/api/call/callResourcePn/listPhoneNoByEmployeeId'),
  thirdBind: post<{ bindType: 1; type: 1; code: string; employeeId: string }, unknown>('/api/auth/login/thirdBind'),
  getMyInfo: post('/api/system/my/getMyInfo'),
  translate: post<{ translateObj: string }, Names>('/api/kv_dict/translateKv'),
  postLocation: post<void, unknown>('/api/system/location/insertLocation'),
  callStatistics: post('/api/call/callRecord/callHistoryStatistics'),
  allCallStatistics: post('/api/call/callRecord/getCallTimeList'),
  dialingCall: post('/api/mycustomer/mcContacts/getOrAddMyCustomerByPhone'),
  resourcePackageInfo: post('/api/resource/resourcePackage/resourcePackageInfo'),
  resourcePackageBuy: post('/api/resource/resourcePackage/buy'),
  addOrSubResourceNum: post('/api/resource/resourcePackage/platformAddOrSub'),
  getResourceLeftNum: post('/api/resource/resourcePackage/totalRemainingNum'),
  resourcePackageLog: post('/api/resource/resourcePackageLog/pageList'),
  lockRecordList: post('/api/mycustomer/radioKeyword/page'),
  unlockRecord: post('/api/mycustomer/radioKeyword/unblock'),
  manualInsertResource: post('/api/resource/resourceAnalysis/manualInsert'),
  employeeTrack: post('/api/system/location/getLocationByTime'),
  getQRCode: post('/api/toc-house/application/getWechatQRCode'),
  addQuickFollow: post('/api/mycustomer/fastFollow/add'),
  getQuickFollow: post<void, QuickFollowPhrase[]>('/api/mycustomer/fastFollow/list'),
  delQuickFollow: post('/api/mycustomer/fastFollow/remove'),
  editQuickFollow: post('/api/mycustomer/fastFollow/update'),
  uploadData: post('/api/oss/importTask/insertTask'),
  getUploadResult: post<{ taskType?: number }, PageOf<ImportTask>>('/api/oss/importTask/pageList'),
  getUploadDetail: post('/api/oss/importTask/detail'),
  /** Has the result of an import written into a spreadsheet. */
  downloadUploadFile: post<{ taskNo: string }, unknown>('/api/oss/importTask/downloadFail'),
  checkVersion: post<{ osType?: string }, { miniVersion?: string }>('/api/oss/toc/app/getMiniVersion'),
  registerAccount: post<RegisterParams, LoginInfo>('/api/auth/login/personalRegister'),
  updateSoloInfo: post<SoloInfoParams, { name?: string; employeeId?: string }>('/api/system/user/personalUserUpdate'),
  generateRecommendCode: post('/api/system/user/createReferralCode'),
  getImposeAuthItems: post<void, { cameraLimit?: boolean; contactsLimit?: boolean }>(
    '/api/auth/role/getCameraContactsAuthConfig',
  ),
  checkWhite: post<{ macAddress: string }, unknown>('/api/auth/login/whitelist'),
  getVariousDefinitionUrl: post<{ url: string }, VideoVersions>('/api/oss/toc/videoCompression'),
  getPositionCode: post<{ cityName: string; areaName: string }, Partial<PlaceCodes>>(
    '/api/system/toc/dataCode/getByName',
  ),
  getUserSig: post<void, string>('/api/oss/im/getUserSig'),
  getUnReadCount: post<void, number>('/api/oss/imPushLog/getUnreadCount'),
  getUnreadCountDetail: post<void, Record<string, number | undefined>>('/api/oss/imPushLog/getUnreadCountDetail'),
  getSystemList: post<{ type?: string }, PageOf<NoticeRecord>>('/api/oss/imPushLog/listPush'),
  readOrDelete: post<{ id: string; validStatus: 0 | 1 }, unknown>('/api/oss/imPushLog/updatePushStatus'),
  batchReadOrDelete: post<{ validStatus: 0 | 1 }, unknown>('/api/oss/imPushLog/oneClickPushStatus'),
};
