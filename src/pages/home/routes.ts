import { menuConfig } from '@/api/appConfig';
import type { ReportFilter, UncalledKind } from '@/api/record/home/report';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

type SearchTab = 'Cornucopia' | 'Customer' | 'NewHouse' | 'Community' | 'SecondHouse';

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
      /** Customers who were not called or not reached; the tabs show `countInfo` until the lists have loaded. */
      ReportUnCallInfo: ReportFilter & { type: UncalledKind; countInfo: { notCall: number; notReceive: number } };
      CallStatistics: undefined;
      /** `screen` is the tab to show. */
      FuzzySearch: { screen?: SearchTab } | undefined;
    }
  }
}

/** The tabs of the home screen are no routes of their own. */
export const homeRoutes: RouteEntry[] = [
  { path: 'Chat', title: '聊天', component: lazyScreen(() => import('./chat/Chat').then((m) => m.Chat)) },
  { path: 'MapView', title: '地图预览', component: lazyScreen(() => import('./MapView').then((m) => m.MapView)) },
  {
    path: 'Report',
    title: '报表',
    menuId: menuConfig.report,
    component: lazyScreen(() => import('./report/Report').then((m) => m.Report)),
  },
  {
    path: 'ReportUnCallInfo',
    title: '报表呼叫未成功客户',
    component: lazyScreen(() => import('./report/ReportUnCallInfo').then((m) => m.ReportUnCallInfo)),
  },
  {
    path: 'CallStatistics',
    title: '通话统计',
    component: lazyScreen(() => import('./report/call/CallStatistics').then((m) => m.CallStatistics)),
  },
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
