import type { ReportFilter } from '@/api/record/home/report';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

export type SearchTab = 'Cornucopia' | 'Customer' | 'NewHouse' | 'Community' | 'SecondHouse';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      WorkStation: undefined;
      Dialing: undefined;
      Information: undefined;
      Mine: undefined;
      /** `userID` is an employee id, or a consumer's, which begins with "C". */
      Chat: { userID: string; name: string; photo?: string };
      Helper: undefined;
      Report: undefined;
      /** Customers who were not called (`type` 1) or not reached (2); `countInfo` stands on the tabs until they have loaded. */
      ReportUnCallInfo: ReportFilter & { type: 1 | 2; countInfo: { notCall: number; notReceive: number } };
      CallStatistics: undefined;
      /** `screen` is the tab to show. */
      FuzzySearch: { screen?: SearchTab } | undefined;
      Training: undefined;
      SpeakCheck: undefined;
      TikTokPromotion: undefined;
    }
  }
}

/** The tabs of the home screen are no routes of their own. */
export const homeRoutes: RouteEntry[] = [
  { path: 'Chat', title: '聊天', component: lazyScreen(() => import('./chat/Chat').then((m) => m.Chat)) },
  { path: 'MapView', title: '地图预览', component: lazyScreen(() => import('./MapView').then((m) => m.MapView)) },
  {
    path: 'Helper',
    title: '智能小助手',
    component: lazyScreen(() => import('./helper/Helper').then((m) => m.Helper)),
  },
  {
    path: 'FuzzySearch',
    title: '模糊搜索',
    component: lazyScreen(() => import('./FuzzySearch').then((m) => m.FuzzySearch)),
  },
];
