import type { AttendancePeriod } from '@/api/record/attendance/attendance';
import type { DeptEmpChoice, ExceptionType } from '@/api/record/attendance/attendanceFigures';
import type { NameRecord } from '@/api/record/names';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';
import type { FormType } from './form/formTypes';
import type { GroupDraft } from './group/groupDraft';

/** One employee's punches of a period; without parameters the own ones. */
interface PersonParams extends Partial<AttendancePeriod> {
  employeeId?: string;
  /** Whom the header shows. */
  userInfo?: NameRecord;
  /** A figure beside the name, and what it counts. */
  rightValue?: string;
  rightLabel?: string;
}

/** The days behind a figure: the own ones, or those of a team. */
interface DetailParams extends AttendancePeriod {
  isTeam?: boolean;
  initTab?: ExceptionType;
  /** Of a team. */
  deptInfo?: DeptEmpChoice;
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
];
