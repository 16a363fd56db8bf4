import { menuConfig } from '@/api/appConfig';
import type { ResourcePackageConfig, ScopeType } from '@/api/record/resource/packages';
import type { SoloColumn, SoloOther, SoloPriceRule } from '@/api/record/resource/soloPrices';
import type { CustomerListStart } from '@/components/record/customer/list/CustomerList';
import { type RouteEntry, screen } from '@/components/ui/screen/route';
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
  screen('MainService', '主业务', () => import('./MainService')),
  screen('CornucopiaDetail', '聚宝盆详情', () => import('./detail/CornucopiaDetail')),
  screen('SubscribeLog', '预约记录', () => import('./detail/SubscribeLog')),
  screen('RelatedContacts', '联系人关联信息', () => import('./detail/RelatedContacts')),
  screen('ResourceCount', '资源数量', () => import('./figure/ResourceCount')),
  screen('Recharge', '余额充值', () => import('./coins/Recharge')),
  screen('BuyResource', '购买资源包', () => import('./package/BuyResource')),
  screen('SetResourcePrice', '资源包价格配置', () => import('./package/SetResourcePrice')),
  screen('SetResourcePriceSuit', '资源包套餐配置', () => import('./package/SetResourcePriceSuit')),
  screen('Bill', '账单', () => import('./bill/Bill'), menuConfig.bill),
  screen('ChangeBalance', '公司余额充值', () => import('./coins/ChangeBalance')),
  screen('SoloConfig', '个人版价格配置', () => import('./soloPrice/SoloConfig')),
  screen('SoloResourcePriceConfig', '个人版资源价格配置', () => import('./soloPrice/SoloResourcePriceConfig')),
  screen(
    'EditSoloResourcePriceConfig',
    '编辑个人版资源价格配置',
    () => import('./soloPrice/EditSoloResourcePriceConfig'),
  ),
  screen('AddResource', '新增资源', () => import('./insertion/AddResource')),
];
