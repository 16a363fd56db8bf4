import type { CallTarget } from '@/api/record/customer/contact';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CustomerDetail: {
        id: string;
        /** Key of the tab to show first. */
        initActive?: string;
        autoGetContacts?: boolean;
        /** The number to call as soon as the page is open. */
        autoCallParams?: CallTarget;
        cantSeeFullPhone?: boolean;
      };
      AddCustomer: undefined;
      CustomerBacisInfo: { id: string };
      Belonger: { myCustomerNo: string };
      IntendAddress: { myCustomerNo: string; companyId: string; editable: boolean };
      /** Contacts of customers and of the owners of listings; the operations tell whose. */
      CustomerContactInfo: {
        myCustomerNo?: string;
        secondHouseNo?: string;
        contactsId?: string;
        detailFetchName?: 'customerContactDetail' | 'sHContactDetail';
        addFetchName?: 'addCustomerContact' | 'addSHContact';
        editFetchName?: 'editCustomerContact' | 'updateSHContactInfo';
      };
      CustomerCompanyInfo: undefined;
      /** `taskType` 1 stands for imported customers. */
      ImportResult: { taskType?: number } | undefined;
    }
  }
}

export const customerRoutes: RouteEntry[] = [
  {
    path: 'CustomerDetail',
    title: '客户详情',
    component: lazyScreen(() => import('./detail/CustomerDetail').then((m) => m.CustomerDetail)),
  },
  {
    path: 'AddCustomer',
    title: '新增客户',
    component: lazyScreen(() => import('./edit/AddCustomer').then((m) => m.AddCustomer)),
  },
  {
    path: 'IntendAddress',
    title: '意向地址',
    component: lazyScreen(() => import('./edit/IntendAddress').then((m) => m.IntendAddress)),
  },
  {
    path: 'Belonger',
    title: '归属人信息',
    component: lazyScreen(() => import('./edit/Belonger').then((m) => m.Belonger)),
  },
  {
    path: 'CustomerBacisInfo',
    title: '客户信息编辑',
    component: lazyScreen(() => import('./edit/CustomerBacisInfo').then((m) => m.CustomerBacisInfo)),
  },
  {
    path: 'CustomerContactInfo',
    title: '联系人信息',
    component: lazyScreen(() => import('./edit/CustomerContactInfo').then((m) => m.CustomerContactInfo)),
  },
  {
    path: 'CustomerCompanyInfo',
    title: '企业信息',
    component: lazyScreen(() => import('./edit/CustomerCompanyInfo').then((m) => m.CustomerCompanyInfo)),
  },
  {
    path: 'ImportResult',
    title: '导入结果',
    component: lazyScreen(() => import('./ImportResult').then((m) => m.ImportResult)),
  },
];
