import type { AttendancePeriod } from '@/api/record/attendance/attendance';
import type { ExceptionType } from '@/api/record/attendance/attendanceFigures';
import type { NameRecord } from '@/api/record/names';
import type { Scope } from '@/components/filter/single/ScopeFilter';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';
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
  {
    path: 'Attendance',
    title: '考勤主页',
    component: lazyScreen(() => import('./clock/Attendance').then((m) => m.Attendance)),
  },
  {
    path: 'AttendanceSetting',
    title: '考勤组设置',
    component: lazyScreen(() => import('./group/AttendanceSetting').then((m) => m.AttendanceSetting)),
  },
  {
    path: 'AttendanceSettingDetail',
    title: '考勤组详情',
    component: lazyScreen(() => import('./group/AttendanceSettingDetail').then((m) => m.AttendanceSettingDetail)),
  },
  {
    path: 'AddAttendanceSetting',
    title: '新增编辑考勤组',
    component: lazyScreen(() => import('./group/editor/AddAttendanceSetting').then((m) => m.AddAttendanceSetting)),
  },
  {
    path: 'AttendanceLog',
    title: '考勤记录',
    component: lazyScreen(() => import('./log/AttendanceLog').then((m) => m.AttendanceLog)),
  },
  {
    path: 'AttendanceForm',
    title: '考勤申请单',
    component: lazyScreen(() => import('./application/AttendanceForm').then((m) => m.AttendanceForm)),
  },
  {
    path: 'AttendanceFormDetail',
    title: '申请单详情',
    component: lazyScreen(() => import('./application/AttendanceFormDetail').then((m) => m.AttendanceFormDetail)),
  },
  {
    path: 'AddAttendanceForm',
    title: '创建申请单',
    component: lazyScreen(() => import('./application/AddAttendanceForm').then((m) => m.AddAttendanceForm)),
  },
  {
    path: 'AttendanceDetail',
    title: '考勤明细',
    component: lazyScreen(() => import('./figures/AttendanceDetail').then((m) => m.AttendanceDetail)),
  },
  {
    path: 'PersonAttendanceDetail',
    title: '个人考勤明细',
    component: lazyScreen(() => import('./log/PersonAttendanceDetail').then((m) => m.PersonAttendanceDetail)),
  },
];
