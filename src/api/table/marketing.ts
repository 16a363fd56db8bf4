import { get, post } from './endpoint';

export const marketingApi = {
  // Search advertising.
  getMarketingCity: get('/api/marketing/marketingCity/listCity'),
  addMarketing: post('/api/marketing/base/create'),
  getHouseInfoByNo: post('/api/marketing/base/getHouseInfo'),
  extentionWord: post('/api/marketing/extensionWord/listByKeyword'),
  marketingPriceInfo: post('/api/marketing/marketingBudget/getCompanyBudget'),
  setMarketingBudget: post('/api/marketing/marketingBudget/setupBudget'),
  getMarketingData: post('/api/marketing/baiduReportData/getReportDataByCompanyId'),

  // Its plans.
  getPlanArea: get('/api/marketing/baiduPromotionCampaign/listByCity'),
  getPlanAccount: get('/api/marketing/baiduPromotionCampaign/listByDomainAccount'),
  planList: post('/api/marketing/baiduPromotionCampaign/page'),
  editPlan: post('/api/marketing/baiduPromotionCampaign/update'),
  syncHouseByPlan: post('/api/marketing/baiduPromotionCampaign/syncHouseName'),
  getDomainAccount: get('/api/marketing/baiduPromotionCampaign/listByDomainAccount'),
  getCityByPlan: get('/api/marketing/baiduPromotionCampaign/listByCity'),
  planDetail: get('/api/marketing/baiduPromotionCampaign/getCampaign'),
  deletePlan: post('/api/marketing/baiduPromotionCampaign/delete'),

  // Its units.
  unitList: post('/api/marketing/baiduPromotionAdgroup/page'),
  unitDetail: get('/api/marketing/baiduPromotionAdgroup/getAdgroup'),
  getUnitArea: get('/api/marketing/baiduPromotionAdgroup/adgroupCityCode'),
  editUnit: post('/api/marketing/baiduPromotionAdgroup/updateAdgroup'),
  deleteUnit: post('/api/marketing/baiduPromotionAdgroup/delete'),
  syncHouseByUnit: post('/api/marketing/baiduPromotionAdgroup/syncHouseName'),

  // Its keywords and search terms.
  keywordList: post('/api/marketing/baiduPromotionKeyword/page'),
  keywordDetail: get('/api/marketing/baiduPromotionKeyword/get'),
  editKeyword: post('/api/marketing/baiduPromotionKeyword/update'),
  deleteKeyword: post('/api/marketing/baiduPromotionKeyword/delete'),
  searchWords: post('/api/marketing/baiduPromotionKeyword/pageSearchTerm'),

  // Its creatives.
  ideaList: post('/api/marketing/marketing/baiduPromotionCreatives/page'),
  ideaDetail: get('/api/marketing/marketing/baiduPromotionCreatives/get'),
  deleteIdea: post('/api/marketing/marketing/baiduPromotionCreatives/delete'),
  editIdea: post('/api/marketing/marketing/baiduPromotionCreatives/update'),

  // Douyin accounts linked to houses.
  getDyRelation: post('/api/resource/resourceDyRelation/pageList'),
  addDyRelation: post('/api/resource/resourceDyRelation/insert'),
  delDyRelation: post('/api/resource/resourceDyRelation/delete'),
};
