import { menuConfig } from '@/api/appConfig';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** `refresh` starts the list again. */
      Employee: { refresh?: boolean } | undefined;
      /** With `self` the user's own record. */
      EmployeeDetail: { id: string } | { self: true };
      /** With `employeeList` it leads back to the list of employees. */
      AddEmployee: { employeeList?: boolean } | undefined;
      Organization: undefined;
      Role: undefined;
      LoginAuth: undefined;
      CompanyList: undefined;
      CompanyDetail: { id: string };
      /** Without parameters a new company is settled. */
      SettleCompany: { id: string; settleNode: number } | undefined;
    }
  }
}

export const organizationRoutes: RouteEntry[] = [
  {
    path: 'CompanyList',
    title: '公司列表',
    menuId: menuConfig.settleCompany,
    component: lazyScreen(() => import('./CompanyList').then((m) => m.CompanyList)),
  },
  {
    path: 'Employee',
    title: '人员列表',
    menuId: menuConfig.employee,
    component: lazyScreen(() => import('./Employee').then((m) => m.Employee)),
  },
];
