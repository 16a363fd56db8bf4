import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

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
      Training: undefined;
      SpeakCheck: undefined;
      TikTokPromotion: undefined;
    }
  }
}

/** The tabs of the home screen are no routes of their own. */
export const homeRoutes: RouteEntry[] = [
  { path: 'MapView', title: '地图预览', component: lazyScreen(() => import('./MapView').then((m) => m.MapView)) },
];
