import { type RouteEntry, screen } from '@/components/ui/screen/route';

/** Whose footprints: those of one customer, or of all the firm's customers. */
export interface FootprintOwner {
  id?: string;
  isAll?: true;
}

/** One timeline, or those of all customers that the user may see. */
interface FollowsParams {
  /** A customer's `myCustomerNo` or, with `isSH`, a listing's `secondHouseNo`. */
  id?: string;
  isSH?: boolean;
  /** Each follow-up tells whom it is about. */
  showCustomer?: boolean;
  menuId?: string;
}

/** A new follow-up of a customer or of a listing, a change of `followUpNo`, or a reply to it. */
interface FollowTask {
  myCustomerNo?: string;
  secondHouseNo?: string;
  followUpNo?: string;
  /** `followUpNo` belongs to a listing. */
  isSH?: boolean;
  edit?: boolean;
  /** What is written or changed. */
  type?: 'edit' | 'reply';
}

interface CheckNoLogParams {
  /** A customer's or a listing's number, sent as `fieldName`. */
  id: string;
  fetchName?: 'getFullPhoneLog' | 'getSHFullPhoneLog' | 'getSHRoomLog';
  fieldName?: 'myCustomerNo' | 'secondHouseNo';
  title?: string;
  /** Leaves out whose number it was. */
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
