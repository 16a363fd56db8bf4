import type { AttendancePeriod } from '@/api/record/attendance/attendance';
import type { ExceptionType } from '@/api/record/attendance/attendanceFigures';
import type { NameRecord } from '@/api/record/names';
import type { Scope } from '@/components/filter/single/ScopeFilter';
import { type RouteEntry, screen } from '@/components/ui/screen/route';
import type { FormType } from './application/formTypes';
import type { GroupDraft } from './group/groupDraft';

/** Whose punches to show, and of which period; without parameters the signed-in user's. */
interface PersonParams extends Partial<AttendancePeriod> {
  employeeId?: string;
  /** Whom the header shows. */
  userInfo?: NameRecord;
  /** A figure beside the name, and its label. */
  rightValue?: string;
  rightLabel?: string;
}

/** Days of attendance: the signed-in user's, or with `isTeam` those of a team. */
interface DetailParams extends AttendancePeriod {
  isTeam?: boolean;
  initTab?: ExceptionType;
  /** The team: a department, or some employees. */
  deptInfo?: Scope;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Attendance: undefined;
      AttendanceSetting: undefined;
      AttendanceSettingDetail: { id: string };
      /** A new group, or one to edit. */
      AddAttendanceSetting: GroupDraft | undefined;
      AttendanceLog: undefined;
      AttendanceForm: undefined;
      AttendanceFormDetail: { type: FormType };
      AddAttendanceForm: { type: FormType };
      AttendanceDetail: DetailParams;
      PersonAttendanceDetail: PersonParams | undefined;
    }
  }
}

export const attendanceRoutes: RouteEntry[] = [
  screen('Attendance', '考勤主页', () => import('./clock/Attendance')),
  screen('AttendanceSetting', '考勤组设置', () => import('./group/AttendanceSetting')),
  screen('AttendanceSettingDetail', '考勤组详情', () => import('./group/AttendanceSettingDetail')),
  screen('AddAttendanceSetting', '新增编辑考勤组', () => import('./group/editor/AddAttendanceSetting')),
  screen('AttendanceLog', '考勤记录', () => import('./log/AttendanceLog')),
  screen('AttendanceForm', '考勤申请单', () => import('./application/AttendanceForm')),
  screen('AttendanceFormDetail', '申请单详情', () => import('./application/AttendanceFormDetail')),
  screen('AddAttendanceForm', '创建申请单', () => import('./application/AddAttendanceForm')),
  screen('AttendanceDetail', '考勤明细', () => import('./figures/AttendanceDetail')),
  screen('PersonAttendanceDetail', '个人考勤明细', () => import('./log/PersonAttendanceDetail')),
];
