import { menuConfig } from '@/api/appConfig';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import type { ReplyRecord } from '@/api/record/house/comment';
import type { ContentKind } from '@/api/record/house/contentKinds';
import type { BrokerBoard } from '@/api/record/newHouse/brokerBoard';
import type { BuyerShowRecord, DynamicRecord, WatchExperienceRecord } from '@/api/record/newHouse/userContent';
import type { PictureEntry } from '@/components/form/upload/ListUploader';
import type { CommentDraft } from '@/components/record/comment/commentDraft';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import { type RouteEntry, screen } from '@/components/ui/screen/route';
import type { MapPoint } from '@/platform/map/types';

/** The parameters of editors for texts about a new house, such as news. */
interface Writing<Kept extends ReplyRecord> {
  /** The new house. */
  houseId: string;
  /** The stored text to edit; missing for a new one. */
  initData?: Omit<Kept, 'photo'> & { photo: readonly PictureEntry[] };
  rdId?: string;
  roomInfo?: Partial<RoomLayoutRecord>;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      // `id` is the number of the new house, `rId` and `rdId` that of its community.
      NewHouseDetail: { id: string };
      AddNewHouse: undefined;
      NewHouseCompletePoint: { newHouseNo: string };
      CalcScore: undefined;
      NewHouseBasicInfo: { id: string };
      NewHouseTimeLine: { id: string };
      ECompany: { id: string };
      SortECompany: { id: string };
      SWOT: { id: string };
      CheapHouse: { id: string; rId: string };
      Deal: { id: string; rId: string };
      Activitys: { id: string };
      ActivitysSignUp: { newHouseNo: string; activityNo: string };
      DynamicList: { houseNo: string };
      BuyersShowList: { houseNo: string; rdId?: string };
      WatchExperienceList: { houseNo: string; rdId?: string };
      DynamicDetail: { no: string };
      BuyersShowDetail: { no: string; rdId?: string };
      WatchExperienceDetail: { no: string; rdId?: string };
      AddOrUpdateDynamic: Omit<Writing<DynamicRecord>, 'rdId' | 'roomInfo'>;
      AddOrUpdateBuyerShow: Writing<BuyerShowRecord>;
      AddOrUpdateWatchExperience: Writing<WatchExperienceRecord>;
      /** All replies under what was written of a new house; `type` is the tab that opens. */
      AllNewHouseReply: { houseId: string; type?: ContentKind };
      BrokerCommunication: { id: string };
      /** The texts to start from. With `version` they are an older version's, and a save replaces all texts. */
      BrokerCommunicationEdit: BrokerBoard & { newHouseNo: string; version?: string };
      BrokerCommunicationHistory: { newHouseNo: string };

      /** The map of houses. With `customer` its houses tell how many customers they have. */
      MapSearch: {
        type: 'loupan' | 'community';
        city?: string;
        customer?: true;
        /** The house to open first, and where it is. */
        initHouse?: string;
        position?: MapPoint;
      };
      /** All comments of a house; `cityCode` reads city "|" area. */
      Comment: { houseId: string; cityCode: string; newHouse?: true };
      CommentDetail: { commonNo: string };
      AddOrUpdateComment: CommentDraft | undefined;
      /** All replies under the comments of a community. */
      ReplyList: { houseId: string };
    }
  }
}

// Screens of several routes.
const ContentList = lazyComponent(() => import('./content/ContentList').then((m) => m.ContentList));
const ContentDetail = lazyComponent(() => import('./content/ContentDetail').then((m) => m.ContentDetail));
const EditHomeStory = lazyComponent(() => import('./content/edit/EditHomeStory').then((m) => m.EditHomeStory));

export const newHouseRoutes: RouteEntry[] = [
  screen('NewHouseDetail', '新房详情', () => import('./detail/NewHouseDetail'), menuConfig.newHouse),
  screen('NewHouseCompletePoint', '新房完善分', () => import('./score/NewHouseCompletePoint')),
  screen('CalcScore', '分值计算', () => import('./score/CalcScore')),
  screen('NewHouseTimeLine', '开盘时间轴', () => import('./facts/NewHouseTimeLine')),
  screen('ECompany', '联系电商', () => import('./agency/ECompany')),
  screen('SortECompany', '电商排序', () => import('./agency/SortECompany')),
  screen('SWOT', '优劣势分析', () => import('./facts/SWOT')),
  screen('Activitys', '活动与促销', () => import('./activity/Activitys')),
  screen('ActivitysSignUp', '报名人', () => import('./activity/ActivitysSignUp')),
  screen('BrokerCommunication', '经纪人沟通板块', () => import('./board/BrokerCommunication')),
  screen('BrokerCommunicationEdit', '经纪人沟通板块编辑', () => import('./board/BrokerCommunicationEdit')),
  screen('BrokerCommunicationHistory', '经纪人沟通板块历史版本', () => import('./board/BrokerCommunicationHistory')),
  screen('MapSearch', '地图找房', () => import('./map/MapSearch')),
  screen('AddNewHouse', '新增新房', () => import('./facts/AddNewHouse')),
  screen('NewHouseBasicInfo', '新房基础信息', () => import('./facts/NewHouseBasicInfo')),
  screen('CheapHouse', '特价房', () => import('./room/CheapHouse')),
  screen('Deal', '成交记录', () => import('./room/Deal')),
  { path: 'Comment', title: '评论列表', component: ContentList },
  { path: 'DynamicList', title: '楼盘动态', component: ContentList },
  { path: 'BuyersShowList', title: '买家秀', component: ContentList },
  { path: 'WatchExperienceList', title: '看房心得', component: ContentList },
  { path: 'CommentDetail', title: '评论详情', component: ContentDetail },
  { path: 'DynamicDetail', title: '动态详情', component: ContentDetail },
  { path: 'BuyersShowDetail', title: '买家秀', component: ContentDetail },
  { path: 'WatchExperienceDetail', title: '看房心得', component: ContentDetail },
  screen('AddOrUpdateComment', '写评论', () => import('./content/edit/AddOrUpdateComment')),
  screen('AddOrUpdateDynamic', '新增/编辑楼盘动态', () => import('./content/edit/AddOrUpdateDynamic')),
  { path: 'AddOrUpdateBuyerShow', title: '新增/编辑买家秀', component: EditHomeStory },
  { path: 'AddOrUpdateWatchExperience', title: '新增/编辑看房心得', component: EditHomeStory },
  screen('ReplyList', '评论回复', () => import('./content/reply/ReplyList')),
  screen('AllNewHouseReply', '新房回复汇总页', () => import('./content/reply/AllNewHouseReply')),
];
