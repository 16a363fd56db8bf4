import { menuConfig } from '@/api/appConfig';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Organization: undefined;
      Employee: undefined;
      /** An employee, or with `self` the user's own record. */
      EmployeeDetail: { id: string } | { self: true };
      /** Of one's own record only the picture, the name and the numbers can be changed. */
      EmployeeEdit: { employeeId: string } | { self: true };
      /** With a department the new employee belongs there. */
      AddEmployee: { departmentId: string } | undefined;

      Role: undefined;
      RoleDetail: { roleId: string };
      /** The menu entries that a role opens. */
      Auth: { roleId: string };
      AuthDetail: { roleId: string; menuId: string; name?: string };
      CommonAuthConfig: { id: string };
      LoginAuth: undefined;

      CompanyList: undefined;
      CompanyDetail: { id: string };
      /** The settlement to go on with; without parameters it begins for a new company. */
      SettleCompany: { id: string; settleNode: number } | undefined;
      Feature: { id: string; companyId: string; groupTypes?: string };
    }
  }
}

export const organizationRoutes: RouteEntry[] = [
  {
    path: 'Organization',
    title: '部门列表',
    menuId: menuConfig.department,
    component: lazyScreen(() => import('./people/department/Organization').then((m) => m.Organization)),
  },
  {
    path: 'CompanyList',
    title: '公司列表',
    menuId: menuConfig.settleCompany,
    component: lazyScreen(() => import('./CompanyList').then((m) => m.CompanyList)),
  },
  {
    path: 'CompanyDetail',
    title: '公司详情',
    menuId: menuConfig.companyDetail,
    component: lazyScreen(() => import('./company/detail/CompanyDetail').then((m) => m.CompanyDetail)),
  },
  {
    path: 'SettleCompany',
    title: '公司入驻',
    menuId: menuConfig.settleCompany,
    component: lazyScreen(() => import('./company/settle/SettleCompany').then((m) => m.SettleCompany)),
  },
  {
    path: 'Employee',
    title: '人员列表',
    menuId: menuConfig.employee,
    component: lazyScreen(() => import('./Employee').then((m) => m.Employee)),
  },
  {
    path: 'EmployeeDetail',
    title: '人员详情',
    component: lazyScreen(() => import('./people/detail/EmployeeDetail').then((m) => m.EmployeeDetail)),
  },
  {
    path: 'EmployeeEdit',
    title: '人员编辑',
    component: lazyScreen(() => import('./people/edit/EmployeeEdit').then((m) => m.EmployeeEdit)),
  },
  {
    path: 'AddEmployee',
    title: '新增人员',
    component: lazyScreen(() => import('./people/edit/AddEmployee').then((m) => m.AddEmployee)),
  },
  {
    path: 'Feature',
    title: '公司功能配置',
    component: lazyScreen(() => import('./company/Feature').then((m) => m.Feature)),
  },
  {
    path: 'LoginAuth',
    title: '登录授权',
    component: lazyScreen(() => import('./role/device/LoginAuth').then((m) => m.LoginAuth)),
  },
  {
    path: 'Role',
    title: '角色列表',
    component: lazyScreen(() => import('./role/Role').then((m) => m.Role)),
  },
  {
    path: 'RoleDetail',
    title: '角色详情',
    component: lazyScreen(() => import('./role/RoleDetail').then((m) => m.RoleDetail)),
  },
  {
    path: 'Auth',
    title: '权限列表',
    component: lazyScreen(() => import('./role/auth/Auth').then((m) => m.Auth)),
  },
  {
    path: 'AuthDetail',
    title: '权限详情',
    component: lazyScreen(() => import('./role/auth/AuthDetail').then((m) => m.AuthDetail)),
  },
  {
    path: 'CommonAuthConfig',
    title: '通用权限配置',
    component: lazyScreen(() => import('./role/general/CommonAuthConfig').then((m) => m.CommonAuthConfig)),
  },
];
