import type { PageOf } from '../record/page';
import type { ApplicationQuery, ApplicationRecord, LentDomain, NewSite } from '../record/setting/application';
import type { KvChange, KvDict, KvType, NewKv } from '../record/setting/kvDict';
import type { PhoneKind, PhoneVerifyTask } from '../record/setting/phoneTask';
import type { ComQuestion, NewQuestion, QuestionQuery } from '../record/setting/question';
import type { ComSeo, SeoHouse, SeoPage } from '../record/setting/seo';
import type { SourceRules, SourceRuleTexts } from '../record/setting/sourceRules';
import { get, getList, getRecord, post, postList, postOnce, postRecord, put } from './endpoint';

/** The page type of a site is read with `business` 1, and written without it. */
type SeoText = { content: string } & (SeoPage | SeoHouse);

export const settingApi = {
  // Dictionaries: entries and their children, the options of forms and filters.
  fetchKvList: get<{ kvType: KvType; fuzzy?: string; current?: number; size?: number }, PageOf<KvDict>>(
    '/api/kv_dict/pageList',
  ),
  fetchKvDetail: getRecord<{ id: string }, KvDict>('/api/kv_dict/detailById'),
  addKv: postOnce<NewKv, string>('/api/kv_dict/add'),
  updateKv: put<KvChange, unknown>('/api/kv_dict/update'),
  fetchKvChildren: getList<{ pid: string }, KvDict>('/api/kv_dict/listByPid'),

  // The firm's websites and mini programs, SEO, quick questions.
  applicationList: post<ApplicationQuery, PageOf<ApplicationRecord>>('/api/system/comApplication/pageList'),
  applicationInsert: postOnce<NewSite>('/api/system/comApplication/insert'),
  applicationDetail: postRecord<{ id: string; mobileFlag?: true }, ApplicationRecord>(
    '/api/system/comApplication/detail',
  ),
  /** What isn't sent stays as it is. */
  applicationUpdate: post<{ id: string } & Partial<ApplicationRecord>>('/api/system/comApplication/update'),
  toggleApplicationStatus: post<{ id: string; validStatus: 0 | 1 }>('/api/system/comApplication/updateStatus'),
  distributeDomain: postOnce<{ batchList: LentDomain[] }>('/api/system/comApplication/batchInsert'),
  seoDetail: post<(SeoPage & { business: 1 }) | SeoHouse, ComSeo>('/api/system/comSeo/detail'),
  addSeo: post<SeoText>('/api/system/comSeo/insert'),
  editSeo: post<{ id: string } & SeoText>('/api/system/comSeo/update'),
  addQuickQuestion: postOnce<NewQuestion>('/api/system/comQuestion/insert'),
  quickQuestionList: post<QuestionQuery, PageOf<ComQuestion>>('/api/system/comQuestion/pageList'),
  deleteQuickQuestion: post<{ id: string }>('/api/system/comQuestion/delete'),
  sortQuickQuestion: post<{ list: { id: string; rank: number }[] }>('/api/system/comQuestion/batchUpdate'),
  /** Copies pages from the company to its site: the names of their fields, joined by "|". */
  syncCompanyFooterInfo: post<{ id: string; syncType: string }>('/api/system/comApplication/syncCompanyInfo'),
  /** The picture of a code that opens this page of the firm's mini program. */
  getQRCode: post<{ path: string }, string>('/api/toc-house/application/getWechatQRCode'),

  // Customer source rules and phone-number verification.
  getCustomerConfig: post<void, SourceRuleTexts>('/api/mycustomer/management/getSourceManagement'),
  saveCustomerConfig: post<SourceRules>('/api/mycustomer/management/insertAndUpdateSourceManagement'),
  phoneTruthList: post<object, PageOf<PhoneVerifyTask>>('/api/call/phoneVerifyTask/pageList'),
  addPhoneTruth: postOnce<{ phoneNoList: string[] }>('/api/call/phoneVerifyTask/insertTask'),
  startPhoneTruth: post<{ taskNo: string }>('/api/call/phoneVerifyTask/startTask'),
  copyPhoneTruth: postList<{ taskNo: string; status: PhoneKind }, string>('/api/call/phoneVerifyTaskInfo/listPhoneNo'),
};
