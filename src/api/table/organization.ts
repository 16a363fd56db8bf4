import type { AttendanceRule } from '../record/organization/attendance';
import type { CompanyRecord } from '../record/organization/company';
import type { EmployeeQuery, EmployeeRecord } from '../record/organization/employee';
import type { PageOf } from '../record/page';
import { get, post } from './endpoint';

/** Departments. */
const departmentApi = {
  departmentList: post('/api/system/dept/pageList'),
  getDepartmentsById: post('/api/system/dept/listByParentId'),
  addDepartment: post('/api/system/dept/add'),
  editDepartment: post('/api/system/dept/update'),
  deptTree: post('/api/system/dept/deptTreeList'),
};

/** Employees and the signed-in user's own record. */
const employeeApi = {
  publicEmployeeList: post<EmployeeQuery, PageOf<EmployeeRecord>>('/api/system/user/pageListWhitelist'),
  employeeList: post<EmployeeQuery, PageOf<EmployeeRecord>>('/api/system/user/pageList'),
  addEmployee: post('/api/system/user/add'),
  employeeDetail: post('/api/system/user/details'),
  selfDetail: get('/api/system/user/personalDetails'),
  editEmployee: post('/api/system/user/update'),
  editSelf: post('/api/system/user/updateSelf'),
  editPassword: post('/api/system/user/editPasswd'),
  getPassword: post('/api/system/user/getPasswd'),
  setCallPhone: post('/api/system/user/setupCallPhone'),
  setDeptManager: post<{ employeeId: string; isAppoint: boolean }, unknown>(
    '/api/system/user/updateByDepartmentManager',
  ),
};

/** Companies: settlement, detail, configuration. */
const companyApi = {
  companySettled: post('/api/system/platformManagementCompany/companySettled'),
  updateCompany: post('/api/system/company/updateByFooter'),
  companyList: post<{ criteria?: string; settleNode?: 0 }, PageOf<CompanyRecord>>(
    '/api/system/platformManagementCompany/pageCompany',
  ),
  companyDetail: post('/api/system/company/getDetail'),
  companyUpdate: post('/api/system/platformManagementCompany/update'),
  getCompanyList: post('/api/system/comConfig/pageList'),
  getCompanyConfig: post('/api/system/comConfig/detail'),
  addCompanyConfig: post('/api/system/comConfig/insert'),
  editCompanyConfig: post('/api/system/comConfig/update'),
  deleteCompanyConfig: post('/api/system/comConfig/delete'),
};

/** Attendance groups, clock-in and attendance statistics. */
const attendanceApi = {
  kqList: post('/api/attendance/attendance/page'),
  kqDetail: post('/api/attendance/attendance/detail'),
  kqUpdate: post('/api/attendance/attendance/edit'),
  kqDelete: post('/api/attendance/attendance/delete'),
  kqEpList: post('/api/attendance/attendance/getPersonnelAttendanceGroup'),
  kqAdd: post('/api/attendance/attendance/save'),
  getKqRule: post<void, AttendanceRule>('/api/attendance/authUserAttendance/getPersonnelAttendanceGroupInfo'),
  kqPunch: post('/api/attendance/workAttend/attendCheckIn'),
  kqPunchUpdate: post('/api/attendance/workAttend/updateAttend'),
  kqListForPerson: post('/api/attendance/workAttend/attendPage'),
  personalAttendStatistics: post('/api/attendance/workAttendSummary/obtainPersonalAttendStatistics'),
  personalCalendar: post('/api/attendance/workAttend/attendStatus'),
  groupAttendStatistics: post('/api/attendance/workAttendSummary/obtainTeamAttendStatistics'),
  kqListForGroup: post('/api/attendance/workAttendSummary/listByTeamAttendStatistics'),
  kqListForPersonal: post('/api/attendance/workAttendSummary/obtainPersonalAttendDetailByCategory'),
};

export const organizationApi = {
  ...departmentApi,
  ...employeeApi,
  ...companyApi,
  ...attendanceApi,
};
