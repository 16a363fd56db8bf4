import type { OptionItem } from '../record/option';
import type { PageOf } from '../record/page';
import type { ApplicationQuery, ApplicationRecord } from '../record/setting/application';
import type { KvChange, KvDict, KvType, NewKv } from '../record/setting/kvDict';
import { get, post, put } from './endpoint';

export const settingApi = {
  // Dictionaries: entries and their children, the options of forms and filters.
  fetchKvList: get<{ kvType: KvType; fuzzy?: string }, PageOf<KvDict>>('/api/kv_dict/pageList'),
  fetchKvDetail: get<{ id: string }, KvDict>('/api/kv_dict/detailById'),
  addKv: post<NewKv, string>('/api/kv_dict/add'),
  updateKv: put<KvChange, unknown>('/api/kv_dict/update'),
  fetchKvChildren: get<{ pid: string }, OptionItem[]>('/api/kv_dict/listByPid'),

  // The firm's websites and mini programs, SEO, quick questions.
  applicationList: post<ApplicationQuery, PageOf<ApplicationRecord>>('/api/system/comApplication/pageList'),
  applicationInsert: post('/api/system/comApplication/insert'),
  applicationDetail: post<{ id: string }, ApplicationRecord>('/api/system/comApplication/detail'),
  /** What isn't sent stays as it is. */
  applicationUpdate: post<{ id: string } & Partial<ApplicationRecord>>('/api/system/comApplication/update'),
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
  /** The picture of a code that opens this page of the firm's mini program. */
  getQRCode: post<{ path: string }, string>('/api/toc-house/application/getWechatQRCode'),

  // Customer source rules and phone-number verification.
  getCustomerConfig: post('/api/mycustomer/management/getSourceManagement'),
  saveCustomerConfig: post('/api/mycustomer/management/insertAndUpdateSourceManagement'),
  phoneTruthList: post('/api/call/phoneVerifyTask/pageList'),
  addPhoneTruth: post('/api/call/phoneVerifyTask/insertTask'),
  startPhoneTruth: post('/api/call/phoneVerifyTask/startTask'),
  copyPhoneTruth: post('/api/call/phoneVerifyTaskInfo/listPhoneNo'),
};
