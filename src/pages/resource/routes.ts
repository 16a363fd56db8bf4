import type { CustomerListStart } from '@/components/record/customer/list/CustomerList';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CornucopiaDetail: { title: string; type: string; keyType: string; relatedNo: string; poolNo: string };
      /** The lists of customers and houses in one screen: which to show first, and what that one starts with. */
      MainService:
        | { screen: 'Customer'; params?: CustomerListStart }
        | { screen: 'NewHouse' | 'Community' | 'SecondHouse' }
        | undefined;
      Recharge: undefined;
      BuyResource: undefined;
      /** Without parameters the user's own account. */
      Bill: { companyId: string; name: string } | { employeeId: string; name: string } | undefined;
      AddResource: undefined;
      /** What single agents pay. */
      SoloConfig: undefined;
    }
  }
}

export const resourceRoutes: RouteEntry[] = [
  {
    path: 'MainService',
    title: '主业务',
    component: lazyScreen(() => import('./MainService').then((m) => m.MainService)),
  },
];
