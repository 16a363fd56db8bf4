import type { AttendanceRule } from '../record/attendance/attendance';
import { post } from './endpoint';

/** Attendance groups, clock-in and attendance statistics. */
export const attendanceApi = {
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
