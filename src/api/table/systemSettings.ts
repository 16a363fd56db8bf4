import type { Names } from '../record/names';
import type { OptionItem } from '../record/option';
import type { LoginRecordEntry } from '../record/organization/signIn';
import type { CityGroup, PlaceCode } from '../record/place';
import { get, post, put } from './endpoint';

/** Dictionaries: entries and their children, the options of forms and filters. */
const kvDictApi = {
  fetchKvList: get('/api/kv_dict/pageList'),
  fetchKvDetail: get('/api/kv_dict/detailById'),
  addKv: post('/api/kv_dict/add'),
  updateKv: put('/api/kv_dict/update'),
  fetchKvChildren: get<{ pid: string }, OptionItem[]>('/api/kv_dict/listByPid'),
};

/** Roles, their menus and data-scope rules, authorised login devices, login history. */
const roleApi = {
  roleList: post('/api/auth/role/pageList'),
  roleDetail: post('/api/auth/role/detail'),
  addRole: post('/api/auth/role/insert'),
  editRole: post('/api/auth/role/update'),
  deleteRole: post('/api/auth/role/delete'),
  copyRole: post('/api/auth/role/copyRole'),
  loginAuthList: post('/api/system/authDeviceAuthorize/pageList'),
  toggleLoginAuth: post('/api/system/authDeviceAuthorize/loginAuthorization'),
  loginAuthDetail: post('/api/system/authDeviceAuthorize/getById'),
  loginHistory: post('/api/system/loginHistory/pageList'),
  loginRecord: post<{ macAddress: string }, LoginRecordEntry[]>('/api/system/authDeviceAuthorize/loginRecord'),
  getRoleMenus: post('/api/auth/roleMenu/pageList'),
  toggleRoleMenus: post('/api/auth/roleMenu/updateBatch'),
  getRoleAuth: post('/api/auth/roleMenuPath/getAuth'),
  saveRoleAuth: post('/api/auth/roleMenuPath/insertAuth'),
  bindRoles: post('/api/auth/role/bindUser'),
  unbindRoles: post('/api/auth/role/unBindUser'),
};

/** City, area and business-circle codes and their names. */
const areaCodeApi = {
  getCitys: post<void, CityGroup[]>('/api/system/dataCode/listCityCode'),
  getSubCodes: post<{ pid: string }, PlaceCode[]>('/api/system/dataCode/listCityCodeByPid'),
  translateCode: post<string[], Names>('/api/system/dataCode'),
};

/** Call seats, their extensions, virtual numbers and AI lines. */
const callResourceApi = {
  seatList: post('/api/call/callResourceSeat/pageList'),
  seatDetail: post('/api/call/callResourceSeat/detail'),
  bindExt: post('/api/call/callBindExt/batchBindSeat'),
  unBindExt: post('/api/call/callBindExt/batchUnBindSeat'),
  toggleExt: post('/api/call/callBindExt/batchUpdateStatus'),
  onlyOneExtCount: post('/api/call/callBindExt/countExtOnlyBindSeat'),
  sendBackSeat: post('/api/call/callResourceSeat/batchRecoverSeat'),
  distributeSeat: post('/api/call/callResourceSeat/batchDistributeSeat'),
  clearSeat: post('/api/call/callResourceSeat/batchEmptySeat'),
  toggleBindSeat: post('/api/call/callResourceSeat/distributeEmployeeSeat'),
  conversionSeat: post('/api/call/callResourceSeat/transferSeat'),
  phoneList: post('/api/call/callResourcePn/pageList'),
  deletePhones: post('/api/call/callResourcePn/platformDeleteBatch'),
  addPhones: post('/api/call/callResourcePn/platformInsertBatch'),
  distributePhone: post('/api/call/callResourcePn/platformDistributeBatch'),
  sendBackPhone: post('/api/call/callResourcePn/platformRecoveryBatch'),
  sendBackPhoneCompany: post('/api/call/callResourcePn/companyReturnBatch'),
  phoneDetail: post('/api/call/callResourcePn/detail'),
  phoneRelatedPerson: post('/api/call/callResourcePn/relate'),
  updatePhones: post('/api/call/callResourcePn/updateBatch'),
  addLine: post('/api/wa/line/add'),
  lineList: post('/api/wa/companyLine/listCompanyLine'),
  AssignLine: post('/api/wa/companyLine/lineAssignmentCompany'),
  BindLine: post('/api/wa/waSeat/createSeat'),
  LineDetail: post('/api/wa/line/detail'),
  UnBindLine: post('/api/wa/line/clearLine'),
};

/** The firm's websites and mini programs, SEO, quick questions. */
const applicationApi = {
  applicationList: post('/api/system/comApplication/pageList'),
  applicationInsert: post('/api/system/comApplication/insert'),
  applicationDetail: post('/api/system/comApplication/detail'),
  applicationUpdate: post('/api/system/comApplication/update'),
  toggleApplicationStatus: post('/api/system/comApplication/updateStatus'),
  distributeDomain: post('/api/system/comApplication/batchInsert'),
  seoDetail: post('/api/system/comSeo/detail'),
  addSeo: post('/api/system/comSeo/insert'),
  editSeo: post('/api/system/comSeo/update'),
  addQuickQuestion: post('/api/system/comQuestion/insert'),
  quickQuestionList: post('/api/system/comQuestion/pageList'),
  deleteQuickQuestion: post('/api/system/comQuestion/delete'),
  sortQuickQuestion: post('/api/system/comQuestion/batchUpdate'),
  syncCompanyFooterInfo: post('/api/system/comApplication/syncCompanyInfo'),
};

/** Customer source rules, phone-number verification, resource packages and per-city resource settings. */
const sourceConfigApi = {
  getCustomerConfig: post('/api/mycustomer/management/getSourceManagement'),
  saveCustomerConfig: post('/api/mycustomer/management/insertAndUpdateSourceManagement'),
  phoneTruthList: post('/api/call/phoneVerifyTask/pageList'),
  addPhoneTruth: post('/api/call/phoneVerifyTask/insertTask'),
  startPhoneTruth: post('/api/call/phoneVerifyTask/startTask'),
  copyPhoneTruth: post('/api/call/phoneVerifyTaskInfo/listPhoneNo'),
  resourceConfig: post('/api/resource/resourcePackageConfig/pageList'),
  resourceConfigSet: post('/api/resource/resourcePackageConfig/updateBatch'),
  getResourceConfig: post('/api/resource/resourcePersonalConfig/getByCityCode'),
  setResourceConfig: post('/api/resource/resourcePersonalConfig/addOrUpdate'),
};

export const systemSettingsApi = {
  ...kvDictApi,
  ...roleApi,
  ...areaCodeApi,
  ...callResourceApi,
  ...applicationApi,
  ...sourceConfigApi,
};
