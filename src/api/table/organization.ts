import type { MyInfo, OwnNumbers } from '../record/home/myInfo';
import type { CompanyRecord } from '../record/organization/company';
import type { ComConfig } from '../record/organization/companyConfig';
import type { EmployeeQuery, EmployeeRecord } from '../record/organization/employee';
import type { PageOf } from '../record/page';
import { get, post } from './endpoint';

export const organizationApi = {
  // Departments.
  departmentList: post('/api/system/dept/pageList'),
  getDepartmentsById: post('/api/system/dept/listByParentId'),
  addDepartment: post('/api/system/dept/add'),
  editDepartment: post('/api/system/dept/update'),
  deptTree: post('/api/system/dept/deptTreeList'),

  // Employees and the signed-in user's own record.
  publicEmployeeList: post<EmployeeQuery, PageOf<EmployeeRecord>>('/api/system/user/pageListWhitelist'),
  employeeList: post<EmployeeQuery, PageOf<EmployeeRecord>>('/api/system/user/pageList'),
  addEmployee: post('/api/system/user/add'),
  employeeDetail: post('/api/system/user/details'),
  selfDetail: get<void, OwnNumbers>('/api/system/user/personalDetails'),
  editEmployee: post('/api/system/user/update'),
  editSelf: post<{ userStatus: string }>('/api/system/user/updateSelf'),
  editPassword: post('/api/system/user/editPasswd'),
  getPassword: post('/api/system/user/getPasswd'),
  setCallPhone: post<{ phone: string }>('/api/system/user/setupCallPhone'),
  setDeptManager: post<{ employeeId: string; isAppoint: boolean }, unknown>(
    '/api/system/user/updateByDepartmentManager',
  ),
  getMyInfo: post<void, MyInfo>('/api/system/my/getMyInfo'),
  generateRecommendCode: post<void>('/api/system/user/createReferralCode'),

  // Companies: settlement, detail, configuration.
  companySettled: post('/api/system/platformManagementCompany/companySettled'),
  updateCompany: post('/api/system/company/updateByFooter'),
  companyList: post<
    { criteria?: string; settleNode?: 0; validStatus?: 0; current?: number; size?: number },
    PageOf<CompanyRecord>
  >('/api/system/platformManagementCompany/pageCompany'),
  companyDetail: post('/api/system/company/getDetail'),
  companyUpdate: post('/api/system/platformManagementCompany/update'),
  getCompanyList: post('/api/system/comConfig/pageList'),
  /** Null while the company has none. */
  getCompanyConfig: post<{ companyId?: string }, ComConfig>('/api/system/comConfig/detail'),
  addCompanyConfig: post<Omit<ComConfig, 'id'>>('/api/system/comConfig/insert'),
  editCompanyConfig: post<ComConfig>('/api/system/comConfig/update'),
  deleteCompanyConfig: post('/api/system/comConfig/delete'),

  // Roles, their menus and data-scope rules, authorised login devices, login history.
  roleList: post('/api/auth/role/pageList'),
  roleDetail: post('/api/auth/role/detail'),
  addRole: post('/api/auth/role/insert'),
  editRole: post('/api/auth/role/update'),
  deleteRole: post('/api/auth/role/delete'),
  copyRole: post('/api/auth/role/copyRole'),
  loginAuthList: post('/api/system/authDeviceAuthorize/pageList'),
  toggleLoginAuth: post('/api/system/authDeviceAuthorize/loginAuthorization'),
  loginAuthDetail: post('/api/system/authDeviceAuthorize/getById'),
  loginHistory: post('/api/system/loginHistory/pageList'),
  getRoleMenus: post('/api/auth/roleMenu/pageList'),
  toggleRoleMenus: post('/api/auth/roleMenu/updateBatch'),
  getRoleAuth: post('/api/auth/roleMenuPath/getAuth'),
  saveRoleAuth: post('/api/auth/roleMenuPath/insertAuth'),
  bindRoles: post('/api/auth/role/bindUser'),
  unbindRoles: post('/api/auth/role/unBindUser'),
};
