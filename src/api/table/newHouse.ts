import type { ScoreContribution } from '../record/community/communityScore';
import type { ContentChange, ReplyRecord } from '../record/house/comment';
import type { HouseLog } from '../record/house/houseLog';
import type { MapAnswer, MapSearchQuery } from '../record/house/mapSearch';
import type { ActivityApplicant, ActivityEdit, ActivityPause, NewHouseActivity } from '../record/newHouse/activity';
import type {
  BrokerBoard,
  BrokerBoardHistoryQuery,
  BrokerBoardQuery,
  BrokerBoardRecord,
} from '../record/newHouse/brokerBoard';
import type { CommissionTerms } from '../record/newHouse/commission';
import type {
  EcCompanyOption,
  EcSourceEdit,
  EcSourceQuery,
  EcSourceRank,
  EcSourceRecord,
  NewEcSource,
} from '../record/newHouse/ecSource';
import type { NewHouseQuery, NewHouseRecord } from '../record/newHouse/newHouse';
import type {
  AddedNewHouse,
  NewHouseDetail,
  NewHouseDetailQuery,
  NewHouseHead,
  NewHouseLogQuery,
  NewHouseNo,
  NewTimeLineEntry,
  Superiority,
} from '../record/newHouse/newHouseDetail';
import type { NewHouseScore, NewHouseScoreQuery } from '../record/newHouse/newHouseScore';
import type { DealRecord, NewDeal, NewSpecial, RoomRecordQuery, SpecialRecord } from '../record/newHouse/roomRecord';
import type {
  BuyerShowRecord,
  ContentQuery,
  DynamicRecord,
  WatchExperienceRecord,
} from '../record/newHouse/userContent';
import type { IndexPageOf, PageOf } from '../record/page';
import { post, postList, postOnce, postRecord } from './endpoint';

type Id = { id: string };
type EcSourceNo = { ecSourceNo: string };
type DynamicNo = { dynamicsNo: string };
type BuyerNo = { buyerNo: string };
type PerceptNo = { perceptNo: string };
type ParentNo = { parentNo: string };

/** New houses with all that is told and sold around them. */
export const newHouseApi = {
  addNewHouse: postOnce<AddedNewHouse, string>('/api/house/hbNewHouse/insert'),
  newHouseList: post<NewHouseQuery, IndexPageOf<NewHouseRecord>>('/api/house/hbNewHouse/pageEsList'),
  newHouseDetail: postRecord<NewHouseDetailQuery, NewHouseDetail>('/api/house/hbNewHouse/detail'),
  editNewHouseHeader: post<NewHouseHead>('/api/house/hbNewHouse/updateHead'),
  updateSuperiority: post<NewHouseNo & Superiority>('/api/house/hbNewHouse/updateSuperiority'),
  addNewHouseTimeLine: postOnce<NewTimeLineEntry>('/api/house/newLine/insert'),
  editNewHouseTimeLine: post<NewTimeLineEntry & Id>('/api/house/newLine/edit'),
  deleteNewHouseTimeLine: post<NewHouseNo & Id>('/api/house/newLine/delete'),
  searchCompany: postList<{ companyName: string }, EcCompanyOption>('/api/house/hbNewHouseEcSource/listCompanyName'),
  eCompanyList: post<EcSourceQuery, PageOf<EcSourceRecord>>('/api/house/hbNewHouseEcSource/pageList'),
  addECompany: postOnce<NewEcSource>('/api/house/hbNewHouseEcSource/insert'),
  editECompany: post<EcSourceEdit>('/api/house/hbNewHouseEcSource/update'),
  deleteECompany: post<EcSourceNo>('/api/house/hbNewHouseEcSource/delete'),
  getECompanyDetail: post('/api/house/HbEcompanyOrigin/eCompanyDetail'),
  sortECompany: post<EcSourceRank[]>('/api/house/hbNewHouseEcSource/updateBatch'),
  editCommissionInfo: post<NewHouseNo & CommissionTerms>('/api/house/hbNewHouse/updateCommissionLog'),
  activityList: postList<NewHouseNo, NewHouseActivity>('/api/house/hbNewHouseActivity/activityList'),
  editActivity: post<ActivityEdit>('/api/house/hbNewHouseActivity/updateActivity'),
  toggleActivity: post('/api/house/hbNewHouseActivity/pauseActivity'),
  dynamicList: post<ContentQuery, PageOf<DynamicRecord>>('/api/house/newDynamics/pageDynamics'),
  addDynamic: postOnce<ContentChange<DynamicRecord>>('/api/house/newDynamics/addDynamics'),
  dynamicDetail: post<DynamicNo, DynamicRecord>('/api/house/newDynamics/newHouseFindPraise'),
  dynamicReplyList: postList<ParentNo, ReplyRecord>('/api/house/newDynamics/pageDynamicsChild'),
  dynamicReply: postOnce<ContentChange<ReplyRecord>>('/api/house/newDynamics/addReply'),
  editDynamic: post<ContentChange<DynamicRecord>>('/api/house/newDynamics/updateDynamicsOrReply'),
  toggleDynamicTop: post<DynamicNo>('/api/house/newDynamics/updateIsTop'),
  toggleDynamicSheild: post<DynamicNo>('/api/house/newDynamics/updateComment'),
  deleteDynamic: post<DynamicNo>('/api/house/newDynamics/deleteDynamicsOrReply'),
  addBuyerShow: postOnce<ContentChange<BuyerShowRecord>>('/api/house/newBuyer/addBuyer'),
  editBuyerShow: post<ContentChange<BuyerShowRecord>>('/api/house/newBuyer/updateBuyerOrReply'),
  buyersShowList: post<ContentQuery, PageOf<BuyerShowRecord>>('/api/house/newBuyer/pageBuyer'),
  toggleBuyShowTop: post<BuyerNo>('/api/house/newBuyer/updateIsTop'),
  toggleBuyShowShield: post<BuyerNo>('/api/house/newBuyer/updateBuyer'),
  deleteBuyShow: post<BuyerNo>('/api/house/newBuyer/deleteBuyerOrReply'),
  buyShowReply: postOnce<ContentChange<ReplyRecord>>('/api/house/newBuyer/addReply'),
  buyShowDetail: post<BuyerNo, BuyerShowRecord>('/api/house/newBuyer/newHouseFindPraise'),
  buyShowReplyList: postList<ParentNo, ReplyRecord>('/api/house/newBuyer/pageBuyerChild'),
  watchExpList: post<ContentQuery, PageOf<WatchExperienceRecord>>('/api/house/newPercept/newHousePerceptPage'),
  addWatchExp: postOnce<ContentChange<WatchExperienceRecord>>('/api/house/newPercept/addPercept'),
  editWatchExp: post<ContentChange<WatchExperienceRecord>>('/api/house/newPercept/updatePerceptOrReply'),
  toggleWatchExpTop: post<PerceptNo>('/api/house/newPercept/updateIsTop'),
  toggleWatchExpShield: post<PerceptNo>('/api/house/newPercept/updatePercept'),
  deleteWatchExp: post<PerceptNo>('/api/house/newPercept/deletePerceptOrReply'),
  watchExpReply: postOnce<ContentChange<ReplyRecord>>('/api/house/newPercept/addReply'),
  watchExpDetail: post<PerceptNo, WatchExperienceRecord>('/api/house/newPercept/newHouseFindPraise'),
  watchExpReplyList: postList<ParentNo, ReplyRecord>('/api/house/newPercept/pagePerceptChild'),
  newHouseLog: post<NewHouseLogQuery, PageOf<HouseLog>>('/api/house/hbNewHouseLog/pageList'),
  toggleNewHouseTop: post<{ isTop: 0 | 1; hbNewHouseNo: string }>('/api/house/hbNewHouse/updateIsTop'),
  toggleNewHouseCollection: post<{ isCollect: boolean; hbNewHouseNo: string }>(
    '/api/house/hbNewHouseCollect/collectAdd',
  ),
  specialList: post<RoomRecordQuery, PageOf<SpecialRecord>>('/api/house/newSpecial/pageSpecial'),
  addSpecial: postOnce<NewSpecial>('/api/house/newSpecial/insertSpecial'),
  editSpecial: post<NewSpecial & Id>('/api/house/newSpecial/updateSpecial'),
  deleteSpecial: post<Id>('/api/house/newSpecial/deleteSpecial'),
  dealList: post<RoomRecordQuery, PageOf<DealRecord>>('/api/house/newDeal/pageDeal'),
  addDeal: postOnce<NewDeal>('/api/house/newDeal/insertDeal'),
  editDeal: post<NewDeal & Id>('/api/house/newDeal/updateDeal'),
  deleteDeal: post<Id>('/api/house/newDeal/deleteDeal'),
  activityApplicants: post<NewHouseNo & Pick<NewHouseActivity, 'activityNo'>, PageOf<ActivityApplicant>>(
    '/api/house/hbNewHouseActivityApplicants/applicantPage',
  ),
  toggleActivityStatus: post<ActivityPause>('/api/house/hbNewHouseActivity/pauseActivity'),
  brokerCommunication: post<BrokerBoardQuery, BrokerBoardRecord>(
    '/api/house/hbBrokerCommunication/getBrokerCommunicationById',
  ),
  brokerCommunicationHistory: post<BrokerBoardHistoryQuery, PageOf<BrokerBoardRecord>>(
    '/api/house/hbBrokerCommunication/brokerCommunicationPage',
  ),
  editBrokerCommunication: post<NewHouseNo & BrokerBoard>('/api/house/hbBrokerCommunication/updateBrokerCommunication'),
  newHouseScore: post<NewHouseNo, NewHouseScore>('/api/house/hbNhPerfectScore/getHbNhPerfectScore'),
  newHouseScoreDetail: postList<NewHouseScoreQuery, ScoreContribution>(
    '/api/house/hbNhPerfectScore/getHbNhPerfectScoreDetail',
  ),
  mapSearchBNH: post<MapSearchQuery, MapAnswer>('/api/house/mapHouse/hbNhMap'),
  deleteNewHouse: post<NewHouseNo>('/api/house/hbNewHouse/delete'),
};
