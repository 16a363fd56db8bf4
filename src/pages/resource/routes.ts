import { menuConfig } from '@/api/appConfig';
import type { ResourcePackageConfig, ScopeType } from '@/api/record/resource/packages';
import type { SoloColumn, SoloOther, SoloPriceRule } from '@/api/record/resource/soloPrices';
import type { CustomerListStart } from '@/components/record/customer/list/CustomerList';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';
import type { LeadPage } from './lead/ResourceCardFrame';
import type { LeadListStart } from './pool/leadListStart';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CornucopiaDetail: LeadPage;
      /** Counts of leads by place. */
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
      /** Fills the account that the user works with, or `isOwn` always the user's own. */
      Recharge: { isOwn: true } | undefined;
      BuyResource: undefined;
      /** Without parameters the user's own account. */
      Bill: { companyId: string; name: string } | { employeeId: string; name: string } | undefined;
      /** The platform's staff fill or empty the account of a company, or of one employee. */
      ChangeBalance:
        | { companyId: string; name?: string; logo?: string }
        | { employeeId: string; name?: string; logo?: string };
      /** What companies pay for packages of leads. */
      SetResourcePrice: undefined;
      SetResourcePriceSuit:
        | { type: 'add' }
        | { type: 'edit'; name: string; childs: ResourcePackageConfig[]; editType: ScopeType; editId: string };
      /** Prices for single agents. */
      SoloConfig: undefined;
      SoloResourcePriceConfig: undefined;
      EditSoloResourcePriceConfig: { cityCode: string; cityName: string } & (
        | { jsonKey: SoloColumn; title: string; init: SoloPriceRule }
        | { isOther: true; init: SoloOther }
      );
      AddResource: undefined;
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
    component: lazyScreen(() => import('./detail/SubscribeLog').then((m) => m.SubscribeLog)),
  },
  {
    path: 'RelatedContacts',
    title: '联系人关联信息',
    component: lazyScreen(() => import('./detail/RelatedContacts').then((m) => m.RelatedContacts)),
  },
  {
    path: 'ResourceCount',
    title: '资源数量',
    component: lazyScreen(() => import('./figure/ResourceCount').then((m) => m.ResourceCount)),
  },
  {
    path: 'Recharge',
    title: '余额充值',
    component: lazyScreen(() => import('./coins/Recharge').then((m) => m.Recharge)),
  },
  {
    path: 'BuyResource',
    title: '购买资源包',
    component: lazyScreen(() => import('./package/BuyResource').then((m) => m.BuyResource)),
  },
  {
    path: 'SetResourcePrice',
    title: '资源包价格配置',
    component: lazyScreen(() => import('./package/SetResourcePrice').then((m) => m.SetResourcePrice)),
  },
  {
    path: 'SetResourcePriceSuit',
    title: '资源包套餐配置',
    component: lazyScreen(() => import('./package/SetResourcePriceSuit').then((m) => m.SetResourcePriceSuit)),
  },
  {
    path: 'Bill',
    title: '账单',
    component: lazyScreen(() => import('./bill/Bill').then((m) => m.Bill)),
    menuId: menuConfig.bill,
  },
  {
    path: 'ChangeBalance',
    title: '公司余额充值',
    component: lazyScreen(() => import('./coins/ChangeBalance').then((m) => m.ChangeBalance)),
  },
  {
    path: 'SoloConfig',
    title: '个人版价格配置',
    component: lazyScreen(() => import('./soloPrice/SoloConfig').then((m) => m.SoloConfig)),
  },
  {
    path: 'SoloResourcePriceConfig',
    title: '个人版资源价格配置',
    component: lazyScreen(() => import('./soloPrice/SoloResourcePriceConfig').then((m) => m.SoloResourcePriceConfig)),
  },
  {
    path: 'EditSoloResourcePriceConfig',
    title: '编辑个人版资源价格配置',
    component: lazyScreen(() =>
      import('./soloPrice/EditSoloResourcePriceConfig').then((m) => m.EditSoloResourcePriceConfig),
    ),
  },
  {
    path: 'AddResource',
    title: '新增资源',
    component: lazyScreen(() => import('./insertion/AddResource').then((m) => m.AddResource)),
  },
];
