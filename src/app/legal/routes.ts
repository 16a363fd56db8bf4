import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Privacy: undefined;
      ServiceAgreement: undefined;
    }
  }
}

/** For everybody, signed in or not. */
export const legalRoutes: RouteEntry[] = [
  { path: 'Privacy', title: '隐私政策', component: lazyScreen(() => import('./Privacy').then((m) => m.Privacy)) },
  {
    path: 'ServiceAgreement',
    title: '平台服务协议',
    component: lazyScreen(() => import('./ServiceAgreement').then((m) => m.ServiceAgreement)),
  },
];
