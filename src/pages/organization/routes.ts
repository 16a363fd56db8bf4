import { menuConfig } from '@/api/appConfig';
import { type RouteEntry, screen } from '@/components/ui/screen/route';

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
      /** The onboarding to go on with; without parameters it begins for a new company. */
      SettleCompany: { id: string; settleNode: number } | undefined;
      Feature: { id: string; companyId: string; groupTypes?: string };
    }
  }
}

export const organizationRoutes: RouteEntry[] = [
  screen('Organization', '部门列表', () => import('./people/department/Organization'), menuConfig.department),
  screen('CompanyList', '公司列表', () => import('./CompanyList'), menuConfig.settleCompany),
  screen('CompanyDetail', '公司详情', () => import('./company/detail/CompanyDetail'), menuConfig.companyDetail),
  screen('SettleCompany', '公司入驻', () => import('./company/settle/SettleCompany'), menuConfig.settleCompany),
  screen('Employee', '人员列表', () => import('./Employee'), menuConfig.employee),
  screen('EmployeeDetail', '人员详情', () => import('./people/detail/EmployeeDetail')),
  screen('EmployeeEdit', '人员编辑', () => import('./people/edit/EmployeeEdit')),
  screen('AddEmployee', '新增人员', () => import('./people/edit/AddEmployee')),
  screen('Feature', '公司功能配置', () => import('./company/Feature')),
  screen('LoginAuth', '登录授权', () => import('./role/device/LoginAuth')),
  screen('Role', '角色列表', () => import('./role/Role')),
  screen('RoleDetail', '角色详情', () => import('./role/RoleDetail')),
  screen('Auth', '权限列表', () => import('./role/auth/Auth')),
  screen('AuthDetail', '权限详情', () => import('./role/auth/AuthDetail')),
  screen('CommonAuthConfig', '通用权限配置', () => import('./role/general/CommonAuthConfig')),
];
