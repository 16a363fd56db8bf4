import type { MyInfo } from '../record/home/myInfo';
import type { CompanyRecord } from '../record/organization/company';
import type { ComConfig } from '../record/organization/companyConfig';
import type { CompanyChange, CompanyDetail, CompanyPages, OnboardingStep } from '../record/organization/companyDetail';
import type { RoleMenuPath, SavedPathRule } from '../record/organization/dataScope';
import type {
  DepartmentEdit,
  DepartmentQuery,
  DepartmentRecord,
  NewDepartment,
} from '../record/organization/department';
import type { EmployeeQuery, EmployeeRecord } from '../record/organization/employee';
import type { EmployeeDetail, EmployeeEdit, NewEmployee } from '../record/organization/employeeDetail';
import type {
  DeviceAuthDetail,
  DeviceAuthRecord,
  DeviceLoginRecord,
  DeviceSwitch,
} from '../record/organization/loginDevice';
import type { RoleMenu, RoleQuery, RoleRecord } from '../record/organization/role';
import type { PageOf } from '../record/page';
import { getRecord, post, postList, postOnce, postRecord } from './endpoint';

export const organizationApi = {
  // Departments.
  departmentList: post<DepartmentQuery, PageOf<DepartmentRecord>>('/api/system/dept/pageList'),
  getDepartmentsById: postList<{ parentId: string; isResign: boolean }, DepartmentRecord>(
    '/api/system/dept/listByParentId',
  ),
  addDepartment: postOnce<NewDepartment, DepartmentRecord>('/api/system/dept/add'),
  editDepartment: post<DepartmentEdit, DepartmentRecord>('/api/system/dept/update'),
  deptTree: post('/api/system/dept/deptTreeList'),

  // Employees and the signed-in user's own record.
  publicEmployeeList: post<EmployeeQuery, PageOf<EmployeeRecord>>('/api/system/user/pageListWhitelist'),
  employeeList: post<EmployeeQuery, PageOf<EmployeeRecord>>('/api/system/user/pageList'),
  addEmployee: postOnce<NewEmployee>('/api/system/user/add'),
  employeeDetail: postRecord<{ employeeId: string }, EmployeeDetail>('/api/system/user/details'),
  selfDetail: getRecord<object | undefined, EmployeeDetail>('/api/system/user/personalDetails'),
  editEmployee: post<EmployeeEdit>('/api/system/user/update'),
  editSelf: post<EmployeeEdit>('/api/system/user/updateSelf'),
  /** Both passwords are encrypted with the platform's key. */
  editPassword: post<{ oldPassword: string; newPassword: string }>('/api/system/user/editPasswd'),
  /** The user's own password, encrypted with the client's key. */
  getPassword: post<void, { password: string }>('/api/system/user/getPasswd'),
  setCallPhone: post<{ phone: string }>('/api/system/user/setupCallPhone'),
  setDeptManager: post<{ employeeId: string; isAppoint: boolean }, unknown>(
    '/api/system/user/updateByDepartmentManager',
  ),
  getMyInfo: post<object | undefined, MyInfo>('/api/system/my/getMyInfo'),
  generateRecommendCode: post<void>('/api/system/user/createReferralCode'),

  // Companies: onboarding, detail, configuration.
  companySettled: postOnce<OnboardingStep, { companyId?: string }>(
    '/api/system/platformManagementCompany/companySettled',
  ),
  updateCompany: post<{ companyId: string } & CompanyPages>('/api/system/company/updateByFooter'),
  companyList: post<
    { criteria?: string; settleNode?: 0; validStatus?: 0; current?: number; size?: number },
    PageOf<CompanyRecord>
  >('/api/system/platformManagementCompany/pageCompany'),
  companyDetail: postRecord<{ companyId: string }, CompanyDetail>('/api/system/company/getDetail'),
  companyUpdate: post<CompanyChange>('/api/system/platformManagementCompany/update'),
  getCompanyList: post('/api/system/comConfig/pageList'),
  /** Null while the company has none. */
  getCompanyConfig: post<{ companyId?: string }, ComConfig>('/api/system/comConfig/detail'),
  addCompanyConfig: post<Omit<ComConfig, 'id'>>('/api/system/comConfig/insert'),
  editCompanyConfig: post<ComConfig>('/api/system/comConfig/update'),
  deleteCompanyConfig: post('/api/system/comConfig/delete'),

  // Roles, their menus and data-scope rules, authorised login devices, login history.
  roleList: post<{ roleUserFlag?: true }, PageOf<RoleRecord>>('/api/auth/role/pageList'),
  roleDetail: postRecord<RoleQuery, RoleRecord>('/api/auth/role/detail'),
  addRole: postOnce<{ roleName: string }>('/api/auth/role/insert'),
  editRole: post<{ roleId: string } & Partial<Pick<RoleRecord, 'roleName' | 'roleExplain' | 'roleAuthConfig'>>>(
    '/api/auth/role/update',
  ),
  deleteRole: post<{ roleId: string }>('/api/auth/role/delete'),
  copyRole: postOnce<{ roleId: string; roleName: string }>('/api/auth/role/copyRole'),
  loginAuthList: post<object, PageOf<DeviceAuthRecord>>('/api/system/authDeviceAuthorize/pageList'),
  toggleLoginAuth: post<DeviceSwitch>('/api/system/authDeviceAuthorize/loginAuthorization'),
  loginAuthDetail: postRecord<{ id: string }, DeviceAuthDetail>('/api/system/authDeviceAuthorize/getById'),
  loginHistory: post<{ macAddress?: string; companyId?: string }, PageOf<DeviceLoginRecord>>(
    '/api/system/loginHistory/pageList',
  ),
  getRoleMenus: post<{ roleId: string; current: number; size: number }, PageOf<RoleMenu>>(
    '/api/auth/roleMenu/pageList',
  ),
  toggleRoleMenus: post<{ roleId: string; validStatus: 0 | 1; menuIdList: string[] }>('/api/auth/roleMenu/updateBatch'),
  getRoleAuth: postList<{ roleId: string; menuId: string }, RoleMenuPath>('/api/auth/roleMenuPath/getAuth'),
  saveRoleAuth: post<{ roleId: string; menuId: string; list: SavedPathRule[] }>('/api/auth/roleMenuPath/insertAuth'),
  bindRoles: post<{ roleId: string; empIds: string[] }>('/api/auth/role/bindUser'),
  unbindRoles: post<{ roleId: string; empIds: string[] }>('/api/auth/role/unBindUser'),
};
