import type { NewSchool } from '../record/community/aroundPlace';
import type {
  BuildingEdit,
  BuildingQuery,
  BuildingRecord,
  NewBuilding,
  NewBuildings,
} from '../record/community/building';
import type { CommunityQuery, CommunityRecord } from '../record/community/community';
import type {
  CommunityAddress,
  CommunityConstruction,
  CommunityDetail,
  CommunityDetailQuery,
  CommunityEstate,
  CommunityFees,
  CommunityHeadEdit,
  CommunityNo,
  CommunityParking,
  ContributionRecord,
  NewCommunity,
} from '../record/community/communityDetail';
import type { CommunityScore, ScoreContribution, ScoreQuery } from '../record/community/communityScore';
import type { ExplainVideoChange } from '../record/community/explainVideo';
import type { PresaleChange } from '../record/community/presaleCertificate';
import type {
  NewRoomLayout,
  RoomLayoutEdit,
  RoomLayoutQuery,
  RoomLayoutRank,
  RoomLayoutRecord,
} from '../record/community/roomLayout';
import type { PhotoChange, VideoChange } from '../record/house/album';
import type { HouseLog } from '../record/house/houseLog';
import type { MapAnswer, MapSearchQuery } from '../record/house/mapSearch';
import type { IndexPageOf, PageOf } from '../record/page';
import { post, postList, postOnce, postRecord } from './endpoint';

/** Communities with their room layouts, buildings, records and scores. */
export const communityApi = {
  communityList: post<CommunityQuery, IndexPageOf<CommunityRecord>>('/api/house/residentialQuarter/pageEsList'),
  addCommunity: postOnce<NewCommunity, string>('/api/house/residentialQuarter/insert'),
  communityDetail: postRecord<CommunityDetailQuery, CommunityDetail>('/api/house/residentialQuarter/detail'),
  editCommunityHeader: post<CommunityHeadEdit>('/api/house/residentialQuarter/updateHead'),
  editCommunityAddress: post<CommunityNo & CommunityAddress>('/api/house/residentialQuarter/updateAddress'),
  editCommunityHouse: post<CommunityNo & CommunityEstate>('/api/house/residentialQuarter/updateRealEstateInfo'),
  editCommunityBuild: post<CommunityNo & CommunityConstruction>('/api/house/residentialQuarter/updateBuildingInfo'),
  editCommunityParking: post<CommunityNo & CommunityParking>('/api/house/residentialQuarter/updateParkingInfo'),
  editCommunityFee: post<CommunityNo & CommunityFees>('/api/house/residentialQuarter/updateCostInfo'),
  editCommunityFacilities: post<CommunityNo & { facilities: string }>(
    '/api/house/residentialQuarter/updateRealFacilities',
  ),
  getRoomLayout: post<RoomLayoutQuery, PageOf<RoomLayoutRecord>>('/api/house/hbRoomLayout/pageList'),
  addRoomLayout: postOnce<NewRoomLayout>('/api/house/hbRoomLayout/insert'),
  roomLayoutDetail: postRecord<{ roomLayoutNo: string }, RoomLayoutRecord>('/api/house/hbRoomLayout/detail'),
  editRoomLayout: post<RoomLayoutEdit>('/api/house/hbRoomLayout/update'),
  sortRoomLayout: post<RoomLayoutRank[]>('/api/house/hbRoomLayout/updateRankBatch'),
  deleteRoomLayout: post<{ roomLayoutNo: string }>('/api/house/hbRoomLayout/delete'),
  restoreRoomLayout: post<CommunityNo>('/api/house/hbRoomLayout/setAutoRank'),
  getResidentialRecord: post<CommunityNo, ContributionRecord>('/api/house/hbResidentialRecord/getResidentialRecord'),
  getResidentialLayoutRecord: post<CommunityNo & { roomLayoutNo: string }, ContributionRecord>(
    '/api/house/hbResidentialRecord/getResidentialLayoutRecord',
  ),
  getCommunityLog: post<CommunityNo, PageOf<HouseLog>>('/api/house/residentialLog/page'),
  getBuilds: post<BuildingQuery, PageOf<BuildingRecord>>('/api/house/hbFloorInfo/pageList'),
  addBuild: postOnce<NewBuilding>('/api/house/hbFloorInfo/insert'),
  addBuildBatch: postOnce<NewBuildings>('/api/house/hbFloorInfo/insertBatch'),
  editBuildInfo: post<BuildingEdit>('/api/house/hbFloorInfo/update'),
  uploadCommunityPhoto: post<CommunityNo & PhotoChange>('/api/house/residentialQuarter/uploadHbRdPhotoInfo'),
  uploadCommunityVideo: post<CommunityNo & VideoChange>('/api/house/residentialQuarter/uploadHbRdVideo'),
  communityScore: post<CommunityNo, CommunityScore>('/api/house/hbRdPerfectScore/getHbRdPerfectScore'),
  communityPersale: postOnce<PresaleChange>('/api/house/residentialQuarter/updateAdvanceSaleNum'),
  communityHomePage: post<CommunityNo & { src: [string] }>('/api/house/residentialQuarter/setCoverMap'),
  communityExpalinInfo: post<ExplainVideoChange>('/api/house/residentialQuarter/explainInfoVideoUpload'),
  toggleCommunityTop: post<CommunityNo & { isTop: 0 | 1 }>('/api/house/residentialQuarter/updateIsTop'),
  toggleCommunityCollection: post<CommunityNo & { isCollect: boolean }>(
    '/api/house/house/hbResidentialCollect/collectAdd',
  ),
  addSchoolInfo: postOnce<NewSchool>('/api/house/residentialQuarter/saveAround'),
  communityPointDetail: postList<ScoreQuery, ScoreContribution>(
    '/api/house/hbRdPerfectScore/getHbRdPerfectScoreDetail',
  ),
  mapSearchRD: post<MapSearchQuery, MapAnswer>('/api/house/mapHouse/hbRdMap'),
  setBuildInfo: post<CommunityNo & { buildingPicInfo: string }>('/api/house/residentialQuarter/updateBuildingPicInfo'),
  deleteCommunity: post<CommunityNo>('/api/house/residentialQuarter/delete'),
};
