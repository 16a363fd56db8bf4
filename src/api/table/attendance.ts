import type {
  AttendancePeriod,
  AttendanceRule,
  CalendarStatusMap,
  PunchPage,
  PunchQuery,
  PunchRequest,
} from '../record/attendance/attendance';
import type {
  ExceptionType,
  PersonalAttendDetail,
  PersonalStatistics,
  TeamAttendDetail,
  TeamAttendStatistics,
  TeamQuery,
} from '../record/attendance/attendanceFigures';
import type { AttendanceGroup, AttendanceGroupDetail, NewAttendanceGroup } from '../record/attendance/attendanceGroup';
import type { PageOf } from '../record/page';
import { post, postList, postOnce, postRecord } from './endpoint';

/** Attendance groups, clock-in and attendance statistics. */
export const attendanceApi = {
  kqList: post<object, PageOf<AttendanceGroup>>('/api/attendance/attendance/page'),
  kqDetail: postRecord<{ attendanceId: string }, AttendanceGroupDetail>('/api/attendance/attendance/detail'),
  kqUpdate: post<NewAttendanceGroup & { attendanceId: string }>('/api/attendance/attendance/edit'),
  /** Switches a group on or off; nothing is deleted. */
  kqDelete: post<{ attendanceId: string; validStatus: number }>('/api/attendance/attendance/delete'),
  /** Which of these employees belong to a group already. */
  kqEpList: postList<{ employeeIds: string[] }, string>('/api/attendance/attendance/getPersonnelAttendanceGroup'),
  kqAdd: postOnce<NewAttendanceGroup>('/api/attendance/attendance/save'),
  getKqRule: post<void, AttendanceRule>('/api/attendance/authUserAttendance/getPersonnelAttendanceGroupInfo'),
  kqPunch: post<PunchRequest>('/api/attendance/workAttend/attendCheckIn'),
  kqPunchUpdate: post<PunchRequest & { workAttendId: string }>('/api/attendance/workAttend/updateAttend'),
  kqListForPerson: post<PunchQuery, PunchPage>('/api/attendance/workAttend/attendPage'),
  personalAttendStatistics: post<AttendancePeriod & { employeeId: string }, PersonalStatistics>(
    '/api/attendance/workAttendSummary/obtainPersonalAttendStatistics',
  ),
  /** The signed-in employee's days. */
  personalCalendar: post<AttendancePeriod, CalendarStatusMap>('/api/attendance/workAttend/attendStatus'),
  groupAttendStatistics: post<TeamQuery & { type: number }, TeamAttendStatistics>(
    '/api/attendance/workAttendSummary/obtainTeamAttendStatistics',
  ),
  kqListForGroup: post<TeamQuery & { exceptionType: ExceptionType }, TeamAttendDetail>(
    '/api/attendance/workAttendSummary/listByTeamAttendStatistics',
  ),
  /** The signed-in employee's. */
  kqListForPersonal: post<AttendancePeriod & { exceptionType: ExceptionType }, PersonalAttendDetail>(
    '/api/attendance/workAttendSummary/obtainPersonalAttendDetailByCategory',
  ),
};
