import { type RouteEntry, screen } from '@/components/ui/screen/route';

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
  screen('CustomerFollows', '客户跟进', () => import('./CustomerFollows')),
  screen('WriteFollow', '写跟进', () => import('./write/WriteFollow')),
  screen('RecordTranslate', '录音翻译', () => import('./RecordTranslate')),
  screen('CheckNoLog', '查号记录', () => import('./CheckNoLog')),
  screen('CustomerTrack', '客户足迹', () => import('./footprint/CustomerTrack')),
  screen('TrackMap', '足迹地图', () => import('./footprint/detail/TrackMap')),
  screen('TrackHouse', '足迹房源', () => import('./footprint/TrackHouse')),
  screen('SearchWords', '搜索词汇总', () => import('./footprint/SearchWords')),
  screen('TrackDetail', '足迹详情', () => import('./footprint/detail/TrackDetail')),
  screen('TrackStatistics', '足迹统计', () => import('./footprint/TrackStatistics')),
  screen('AddRemind', '新建协同提醒', () => import('./remind/editor/AddRemind')),
  screen('RemindDetail', '协同提醒详情', () => import('./remind/RemindDetail')),
  screen('RemindList', '协同提醒列表', () => import('./remind/RemindList')),
  screen('CustomerScoreInfo', '客户完善分', () => import('./CustomerScoreInfo')),
  screen('CustomerTakeLook', '客户带看楼盘', () => import('./CustomerTakeLook')),
];
