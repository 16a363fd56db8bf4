import { menuConfig } from '@/api/appConfig';
import type { ReportFilter, UncalledKind } from '@/api/record/home/report';
import { type RouteEntry, screen } from '@/components/ui/screen/route';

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
  screen('Chat', '聊天', () => import('./chat/Chat')),
  screen('MapView', '地图预览', () => import('./MapView')),
  screen('Report', '报表', () => import('./report/Report'), menuConfig.report),
  screen('ReportUnCallInfo', '报表呼叫未成功客户', () => import('./report/ReportUnCallInfo')),
  screen('CallStatistics', '通话统计', () => import('./report/call/CallStatistics')),
  screen('Helper', '智能小助手', () => import('./helper/Helper')),
  screen('FuzzySearch', '模糊搜索', () => import('./FuzzySearch')),
];
