import type { CallTarget } from '@/api/record/customer/contact';
import { type RouteEntry, screen } from '@/components/ui/screen/route';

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
  screen('CustomerDetail', '客户详情', () => import('./detail/CustomerDetail')),
  screen('AddCustomer', '新增客户', () => import('./edit/AddCustomer')),
  screen('IntendAddress', '意向地址', () => import('./edit/IntendAddress')),
  screen('Belonger', '归属人信息', () => import('./edit/Belonger')),
  screen('CustomerBacisInfo', '客户信息编辑', () => import('./edit/CustomerBacisInfo')),
  screen('CustomerContactInfo', '联系人信息', () => import('./edit/CustomerContactInfo')),
  screen('CustomerCompanyInfo', '企业信息', () => import('./edit/CustomerCompanyInfo')),
  screen('ImportResult', '导入结果', () => import('./ImportResult')),
];
