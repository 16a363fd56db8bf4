import type { CustomerListStart } from '@/components/record/customer/list/CustomerList';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';
import type { LeadPage } from './lead/ResourceCardFrame';
import type { LeadListStart } from './pool/leadListStart';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CornucopiaDetail: LeadPage;
      /** How many leads there are at a place. */
      ResourceCount: undefined;
      /** The appointments of one user of the firm's sites, who may have no account. */
      SubscribeLog: { customerNo?: string };
      RelatedContacts: { contactsId: string; type: string };
      /** The lists of customers and houses in one screen: which to show first, and what that one starts with. */
      MainService:
        | { screen: 'Cornucopia'; params?: LeadListStart }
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
  {
    path: 'CornucopiaDetail',
    title: '聚宝盆详情',
    component: lazyScreen(() => import('./detail/CornucopiaDetail').then((m) => m.CornucopiaDetail)),
  },
  {
    path: 'SubscribeLog',
    title: '预约记录',
    component: lazyScreen(() => import('./log/SubscribeLog').then((m) => m.SubscribeLog)),
  },
  {
    path: 'RelatedContacts',
    title: '联系人关联信息',
    component: lazyScreen(() => import('./log/RelatedContacts').then((m) => m.RelatedContacts)),
  },
  {
    path: 'ResourceCount',
    title: '资源数量',
    component: lazyScreen(() => import('./log/ResourceCount').then((m) => m.ResourceCount)),
  },
];
