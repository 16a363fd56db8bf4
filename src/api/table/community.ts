import type { CommunityQuery, CommunityRecord } from '../record/community/community';
import type { HouseDetail } from '../record/house/houseDetail';
import type { IndexPageOf } from '../record/page';
import { post } from './endpoint';

/** Communities with their room layouts, buildings, records and scores. */
export const communityApi = {
  communityList: post<CommunityQuery, IndexPageOf<CommunityRecord>>('/api/house/residentialQuarter/pageEsList'),
  addCommunity: post('/api/house/residentialQuarter/insert'),
  communityDetail: post<{ residentialQuarterNo: string; collectFlag?: true }, HouseDetail>(
    '/api/house/residentialQuarter/detail',
  ),
  editCommunityHeader: post('/api/house/residentialQuarter/updateHead'),
  editCommunityAddress: post('/api/house/residentialQuarter/updateAddress'),
  editCommunityHouse: post('/api/house/residentialQuarter/updateRealEstateInfo'),
  editCommunityBuild: post('/api/house/residentialQuarter/updateBuildingInfo'),
  editCommunityParking: post('/api/house/residentialQuarter/updateParkingInfo'),
  editCommunityFee: post('/api/house/residentialQuarter/updateCostInfo'),
  editCommunityFacilities: post('/api/house/residentialQuarter/updateRealFacilities'),
  getRoomLayout: post('/api/house/hbRoomLayout/pageList'),
  addRoomLayout: post('/api/house/hbRoomLayout/insert'),
  roomLayoutDetail: post('/api/house/hbRoomLayout/detail'),
  editRoomLayout: post('/api/house/hbRoomLayout/update'),
  sortRoomLayout: post('/api/house/hbRoomLayout/updateRankBatch'),
  deleteRoomLayout: post('/api/house/hbRoomLayout/delete'),
  restoreRoomLayout: post('/api/house/hbRoomLayout/setAutoRank'),
  getResidentialRecord: post('/api/house/hbResidentialRecord/getResidentialRecord'),
  getResidentialLayoutRecord: post('/api/house/hbResidentialRecord/getResidentialLayoutRecord'),
  getCommunityLog: post('/api/house/residentialLog/page'),
  getBuilds: post('/api/house/hbFloorInfo/pageList'),
  addBuild: post('/api/house/hbFloorInfo/insert'),
  addBuildBatch: post('/api/house/hbFloorInfo/insertBatch'),
  editBuildInfo: post('/api/house/hbFloorInfo/update'),
  uploadCommunityPhoto: post('/api/house/residentialQuarter/uploadHbRdPhotoInfo'),
  uploadCommunityVideo: post('/api/house/residentialQuarter/uploadHbRdVideo'),
  communityScore: post('/api/house/hbRdPerfectScore/getHbRdPerfectScore'),
  communityPersale: post('/api/house/residentialQuarter/updateAdvanceSaleNum'),
  communityHomePage: post('/api/house/residentialQuarter/setCoverMap'),
  communityExpalinInfo: post('/api/house/residentialQuarter/explainInfoVideoUpload'),
  toggleCommunityTop: post<{ isTop: 0 | 1; residentialQuarterNo: string }>('/api/house/residentialQuarter/updateIsTop'),
  toggleCommunityCollection: post<{ isCollect: boolean; residentialQuarterNo: string }>(
    '/api/house/house/hbResidentialCollect/collectAdd',
  ),
  addSchoolInfo: post('/api/house/residentialQuarter/saveAround'),
  communityPointDetail: post('/api/house/hbRdPerfectScore/getHbRdPerfectScoreDetail'),
  mapSearchRD: post('/api/house/mapHouse/hbRdMap'),
  setBuildInfo: post('/api/house/residentialQuarter/updateBuildingPicInfo'),
  deleteCommunity: post<{ residentialQuarterNo: string }>('/api/house/residentialQuarter/delete'),
};
