import { menuConfig } from '@/api/appConfig';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import type { ReplyRecord } from '@/api/record/house/comment';
import type { ContentKind } from '@/api/record/house/contentKinds';
import type { BrokerBoard } from '@/api/record/newHouse/brokerBoard';
import type { BuyerShowRecord, DynamicRecord, WatchExperienceRecord } from '@/api/record/newHouse/userContent';
import type { PictureEntry } from '@/components/form/upload/ListUploader';
import type { CommentDraft } from '@/components/record/comment/commentDraft';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';
import type { MapPoint } from '@/platform/map/types';

/** What an editor opens with that writes about a new house, or changes what was written. */
interface Writing<Kept extends ReplyRecord> {
  /** The new house. */
  houseId: string;
  /** What was written already and is changed now; missing for something new. */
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

export const newHouseRoutes: RouteEntry[] = [
  {
    path: 'NewHouseDetail',
    title: '新房详情',
    component: lazyScreen(() => import('./detail/NewHouseDetail').then((m) => m.NewHouseDetail)),
    menuId: menuConfig.newHouse,
  },
  {
    path: 'NewHouseCompletePoint',
    title: '新房完善分',
    component: lazyScreen(() => import('./score/NewHouseCompletePoint').then((m) => m.NewHouseCompletePoint)),
  },
  {
    path: 'CalcScore',
    title: '分值计算',
    component: lazyScreen(() => import('./score/CalcScore').then((m) => m.CalcScore)),
  },
  {
    path: 'NewHouseTimeLine',
    title: '开盘时间轴',
    component: lazyScreen(() => import('./facts/NewHouseTimeLine').then((m) => m.NewHouseTimeLine)),
  },
  {
    path: 'ECompany',
    title: '联系电商',
    component: lazyScreen(() => import('./agency/ECompany').then((m) => m.ECompany)),
  },
  {
    path: 'SortECompany',
    title: '电商排序',
    component: lazyScreen(() => import('./agency/SortECompany').then((m) => m.SortECompany)),
  },
  {
    path: 'SWOT',
    title: '优劣势分析',
    component: lazyScreen(() => import('./facts/SWOT').then((m) => m.SWOT)),
  },
  {
    path: 'Activitys',
    title: '活动与促销',
    component: lazyScreen(() => import('./activity/Activitys').then((m) => m.Activitys)),
  },
  {
    path: 'ActivitysSignUp',
    title: '报名人',
    component: lazyScreen(() => import('./activity/ActivitysSignUp').then((m) => m.ActivitysSignUp)),
  },
  {
    path: 'BrokerCommunication',
    title: '经纪人沟通板块',
    component: lazyScreen(() => import('./board/BrokerCommunication').then((m) => m.BrokerCommunication)),
  },
  {
    path: 'BrokerCommunicationEdit',
    title: '经纪人沟通板块编辑',
    component: lazyScreen(() => import('./board/BrokerCommunicationEdit').then((m) => m.BrokerCommunicationEdit)),
  },
  {
    path: 'BrokerCommunicationHistory',
    title: '经纪人沟通板块历史版本',
    component: lazyScreen(() => import('./board/BrokerCommunicationHistory').then((m) => m.BrokerCommunicationHistory)),
  },
  {
    path: 'MapSearch',
    title: '地图找房',
    component: lazyScreen(() => import('./map/MapSearch').then((m) => m.MapSearch)),
  },
  {
    path: 'AddNewHouse',
    title: '新增新房',
    component: lazyScreen(() => import('./facts/AddNewHouse').then((m) => m.AddNewHouse)),
  },
  {
    path: 'NewHouseBasicInfo',
    title: '新房基础信息',
    component: lazyScreen(() => import('./facts/NewHouseBasicInfo').then((m) => m.NewHouseBasicInfo)),
  },
  {
    path: 'CheapHouse',
    title: '特价房',
    component: lazyScreen(() => import('./room/CheapHouse').then((m) => m.CheapHouse)),
  },
  {
    path: 'Deal',
    title: '成交记录',
    component: lazyScreen(() => import('./room/Deal').then((m) => m.Deal)),
  },
  {
    path: 'Comment',
    title: '评论列表',
    component: lazyScreen(() => import('./content/ContentList').then((m) => m.ContentList)),
  },
  {
    path: 'DynamicList',
    title: '楼盘动态',
    component: lazyScreen(() => import('./content/ContentList').then((m) => m.ContentList)),
  },
  {
    path: 'BuyersShowList',
    title: '买家秀',
    component: lazyScreen(() => import('./content/ContentList').then((m) => m.ContentList)),
  },
  {
    path: 'WatchExperienceList',
    title: '看房心得',
    component: lazyScreen(() => import('./content/ContentList').then((m) => m.ContentList)),
  },
  {
    path: 'CommentDetail',
    title: '评论详情',
    component: lazyScreen(() => import('./content/ContentDetail').then((m) => m.ContentDetail)),
  },
  {
    path: 'DynamicDetail',
    title: '动态详情',
    component: lazyScreen(() => import('./content/ContentDetail').then((m) => m.ContentDetail)),
  },
  {
    path: 'BuyersShowDetail',
    title: '买家秀',
    component: lazyScreen(() => import('./content/ContentDetail').then((m) => m.ContentDetail)),
  },
  {
    path: 'WatchExperienceDetail',
    title: '看房心得',
    component: lazyScreen(() => import('./content/ContentDetail').then((m) => m.ContentDetail)),
  },
  {
    path: 'AddOrUpdateComment',
    title: '写评论',
    component: lazyScreen(() => import('./content/edit/AddOrUpdateComment').then((m) => m.AddOrUpdateComment)),
  },
  {
    path: 'AddOrUpdateDynamic',
    title: '新增/编辑楼盘动态',
    component: lazyScreen(() => import('./content/edit/AddOrUpdateDynamic').then((m) => m.AddOrUpdateDynamic)),
  },
  {
    path: 'AddOrUpdateBuyerShow',
    title: '新增/编辑买家秀',
    component: lazyScreen(() => import('./content/edit/EditHomeStory').then((m) => m.EditHomeStory)),
  },
  {
    path: 'AddOrUpdateWatchExperience',
    title: '新增/编辑看房心得',
    component: lazyScreen(() => import('./content/edit/EditHomeStory').then((m) => m.EditHomeStory)),
  },
  {
    path: 'ReplyList',
    title: '评论回复',
    component: lazyScreen(() => import('./content/reply/ReplyList').then((m) => m.ReplyList)),
  },
  {
    path: 'AllNewHouseReply',
    title: '新房回复汇总页',
    component: lazyScreen(() => import('./content/reply/AllNewHouseReply').then((m) => m.AllNewHouseReply)),
  },
];
