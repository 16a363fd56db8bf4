import type { Amount } from '../record/amount';
import type { HouseFacts, NewCampaign, PromoIdea, SuggestedKeyword } from '../record/marketing/campaign';
import type { DouyinRelation, NewDouyinRelation } from '../record/marketing/douyinRelation';
import type { MarketingIdea } from '../record/marketing/idea';
import type { KeywordChange, MarketingKeyword, SearchTermRow } from '../record/marketing/keyword';
import type { MarketingPlan, PlanChange, PlanQuery } from '../record/marketing/plan';
import type {
  DomainAccounts,
  Figures,
  InnerQuery,
  PromotionBalance,
  PromotionRegion,
} from '../record/marketing/promotion';
import type { MarketingUnit, UnitArea, UnitChange, UnitDetailRecord, UnitQuery } from '../record/marketing/unit';
import type { PageOf } from '../record/page';
import { get, getList, getRecord, post, postOnce } from './endpoint';

type Id = { id: string };
type Ids = { ids: string[] };
type PlanIds = { planIds: string[] };
/** One or several units. */
type UnitIds = { unitId: string[] };

export const marketingApi = {
  // Search advertising.
  getMarketingCity: getList<void, PromotionRegion>('/api/marketing/marketingCity/listCity'),
  addMarketing: postOnce<NewCampaign>('/api/marketing/base/create'),
  getHouseInfoByNo: post<{ houseNo: string }, HouseFacts>('/api/marketing/base/getHouseInfo'),
  extentionWord: post<{ keyword: string; pageSize?: number }, PageOf<SuggestedKeyword>>(
    '/api/marketing/extensionWord/listByKeyword',
  ),
  marketingPriceInfo: post<void, PromotionBalance>('/api/marketing/marketingBudget/getCompanyBudget'),
  setMarketingBudget: post<{ baiduBudget: Amount }>('/api/marketing/marketingBudget/setupBudget'),
  getMarketingData: post<{ companyId: string; hourDate: string }, Figures>(
    '/api/marketing/baiduReportData/getReportDataByCompanyId',
  ),

  // Plans of search advertising.
  getPlanArea: get('/api/marketing/baiduPromotionCampaign/listByCity'),
  getPlanAccount: get('/api/marketing/baiduPromotionCampaign/listByDomainAccount'),
  planList: post<PlanQuery, PageOf<MarketingPlan>>('/api/marketing/baiduPromotionCampaign/page'),
  editPlan: post<PlanIds & PlanChange>('/api/marketing/baiduPromotionCampaign/update'),
  syncHouseByPlan: post<{ planId: string }>('/api/marketing/baiduPromotionCampaign/syncHouseName'),
  getDomainAccount: getList<void, DomainAccounts>('/api/marketing/baiduPromotionCampaign/listByDomainAccount'),
  getCityByPlan: getList<void, PromotionRegion>('/api/marketing/baiduPromotionCampaign/listByCity'),
  planDetail: getRecord<{ planId: string }, MarketingPlan>('/api/marketing/baiduPromotionCampaign/getCampaign'),
  deletePlan: post<PlanIds>('/api/marketing/baiduPromotionCampaign/delete'),

  // Units of search advertising.
  unitList: post<UnitQuery, PageOf<MarketingUnit>>('/api/marketing/baiduPromotionAdgroup/page'),
  unitDetail: getRecord<{ unitId: string }, UnitDetailRecord>('/api/marketing/baiduPromotionAdgroup/getAdgroup'),
  getUnitArea: getList<void, UnitArea>('/api/marketing/baiduPromotionAdgroup/adgroupCityCode'),
  editUnit: post<UnitIds & UnitChange>('/api/marketing/baiduPromotionAdgroup/updateAdgroup'),
  deleteUnit: post<Ids>('/api/marketing/baiduPromotionAdgroup/delete'),
  syncHouseByUnit: post<{ unitIds: string[] }>('/api/marketing/baiduPromotionAdgroup/syncHouseName'),

  // Keywords and search terms of search advertising.
  keywordList: post<InnerQuery, PageOf<MarketingKeyword>>('/api/marketing/baiduPromotionKeyword/page'),
  keywordDetail: getRecord<Id, MarketingKeyword>('/api/marketing/baiduPromotionKeyword/get'),
  editKeyword: post<Ids & KeywordChange>('/api/marketing/baiduPromotionKeyword/update'),
  deleteKeyword: post<Ids>('/api/marketing/baiduPromotionKeyword/delete'),
  searchWords: post<InnerQuery, PageOf<SearchTermRow>>('/api/marketing/baiduPromotionKeyword/pageSearchTerm'),

  // Creatives of search advertising.
  ideaList: post<InnerQuery, PageOf<MarketingIdea>>('/api/marketing/marketing/baiduPromotionCreatives/page'),
  ideaDetail: getRecord<Id, MarketingIdea>('/api/marketing/marketing/baiduPromotionCreatives/get'),
  deleteIdea: post<Ids>('/api/marketing/marketing/baiduPromotionCreatives/delete'),
  editIdea: post<PromoIdea & Id>('/api/marketing/marketing/baiduPromotionCreatives/update'),

  // Douyin accounts linked to houses.
  getDyRelation: post<object, PageOf<DouyinRelation>>('/api/resource/resourceDyRelation/pageList'),
  addDyRelation: postOnce<NewDouyinRelation, unknown>('/api/resource/resourceDyRelation/insert'),
  delDyRelation: post<{ id: string }, unknown>('/api/resource/resourceDyRelation/delete'),
};
