import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

/** Whose footprints: those of one customer, or of all the firm's customers. */
export interface FootprintOwner {
  id?: string;
  isAll?: true;
}

/** The follow-ups of one customer or listing; without `id` those of all customers that the user may see. */
interface FollowsParams {
  /** A customer's `myCustomerNo` or, with `isSH`, a listing's `secondHouseNo`. */
  id?: string;
  isSH?: boolean;
  /** Names the customer on each follow-up. */
  showCustomer?: boolean;
  menuId?: string;
}

/** A new follow-up of a customer or of a listing; with `followUpNo` a reply to that one, or with `edit` a change of it. */
interface FollowTask {
  myCustomerNo?: string;
  secondHouseNo?: string;
  followUpNo?: string;
  /** `followUpNo` belongs to a listing. */
  isSH?: boolean;
  edit?: boolean;
  /** 'reply' where a reply is written or edited. */
  type?: 'edit' | 'reply';
}

interface CheckNoLogParams {
  /** The number of a customer or of a listing; the operation takes it as `fieldName`. */
  id: string;
  fetchName?: 'getFullPhoneLog' | 'getSHFullPhoneLog' | 'getSHRoomLog';
  fieldName?: 'myCustomerNo' | 'secondHouseNo';
  title?: string;
  /** Hides whose number was looked at. */
  hiddenTips?: boolean;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CustomerFollows: FollowsParams | undefined;
      WriteFollow: FollowTask | undefined;
      RecordTranslate: { params?: { relatedRecordId: string; myCustomerNo?: string } } | undefined;
      CheckNoLog: CheckNoLogParams;
      CustomerTrack: FootprintOwner;
      TrackMap: { id: string };
      TrackHouse: FootprintOwner;
      SearchWords: FootprintOwner;
      /** A footprint, and the customer it belongs to, if any. */
      TrackDetail: { id: string; myCustomerNo: string };
      TrackStatistics: undefined;
      /** A new reminder, one about this customer, or one to edit. */
      AddRemind: { relatedNo?: string; remindNo?: string } | undefined;
      RemindDetail: { remindNo: string };
      RemindList: undefined;
      CustomerScoreInfo: undefined;
      CustomerTakeLook: { customerId: string } | undefined;
    }
  }
}

export const followRoutes: RouteEntry[] = [
  {
    path: 'CustomerFollows',
    title: '客户跟进',
    component: lazyScreen(() => import('./CustomerFollows').then((m) => m.CustomerFollows)),
  },
  {
    path: 'WriteFollow',
    title: '写跟进',
    component: lazyScreen(() => import('./write/WriteFollow').then((m) => m.WriteFollow)),
  },
  {
    path: 'RecordTranslate',
    title: '录音翻译',
    component: lazyScreen(() => import('./RecordTranslate').then((m) => m.RecordTranslate)),
  },
  {
    path: 'CheckNoLog',
    title: '查号记录',
    component: lazyScreen(() => import('./CheckNoLog').then((m) => m.CheckNoLog)),
  },
  {
    path: 'CustomerTrack',
    title: '客户足迹',
    component: lazyScreen(() => import('./footprint/CustomerTrack').then((m) => m.CustomerTrack)),
  },
  {
    path: 'TrackMap',
    title: '足迹地图',
    component: lazyScreen(() => import('./footprint/detail/TrackMap').then((m) => m.TrackMap)),
  },
  {
    path: 'TrackHouse',
    title: '足迹房源',
    component: lazyScreen(() => import('./footprint/TrackHouse').then((m) => m.TrackHouse)),
  },
  {
    path: 'SearchWords',
    title: '搜索词汇总',
    component: lazyScreen(() => import('./footprint/SearchWords').then((m) => m.SearchWords)),
  },
  {
    path: 'TrackDetail',
    title: '足迹详情',
    component: lazyScreen(() => import('./footprint/detail/TrackDetail').then((m) => m.TrackDetail)),
  },
  {
    path: 'TrackStatistics',
    title: '足迹统计',
    component: lazyScreen(() => import('./footprint/TrackStatistics').then((m) => m.TrackStatistics)),
  },
  {
    path: 'AddRemind',
    title: '新建协同提醒',
    component: lazyScreen(() => import('./remind/editor/AddRemind').then((m) => m.AddRemind)),
  },
  {
    path: 'RemindDetail',
    title: '协同提醒详情',
    component: lazyScreen(() => import('./remind/RemindDetail').then((m) => m.RemindDetail)),
  },
  {
    path: 'RemindList',
    title: '协同提醒列表',
    component: lazyScreen(() => import('./remind/RemindList').then((m) => m.RemindList)),
  },
  {
    path: 'CustomerScoreInfo',
    title: '客户完善分',
    component: lazyScreen(() => import('./CustomerScoreInfo').then((m) => m.CustomerScoreInfo)),
  },
  {
    path: 'CustomerTakeLook',
    title: '客户带看楼盘',
    component: lazyScreen(() => import('./CustomerTakeLook').then((m) => m.CustomerTakeLook)),
  },
];
