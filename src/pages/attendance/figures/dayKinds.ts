import { type ExceptionType, exceptionTypes } from '@/api/record/attendance/attendanceFigures';

interface DayKind {
  label: string;
  /** The label of an employee's figure; missing where the backend has no such days yet. */
  word?: string;
  /** For being late or leaving early: the label of the time at which work begins or ends. */
  due?: string;
  offence?: string;
  /** Tells which punch is missing, where the backend doesn't. */
  gap?: string;
}

/** The texts for each kind of day in the lists of attendance. */
export const dayKinds: Record<ExceptionType, DayKind> = {
  [exceptionTypes.attended]: { label: '出勤' },
  [exceptionTypes.late]: { label: '迟到', word: '迟到', due: '上班时间：', offence: '上班迟到' },
  [exceptionTypes.early]: { label: '早退', word: '早退', due: '下班时间：', offence: '下班早退' },
  [exceptionTypes.missing]: { label: '缺卡', word: '缺卡', gap: '下班未打卡' },
  [exceptionTypes.absent]: { label: '旷工', word: '旷工', gap: '上下班未打卡' },
  [exceptionTypes.makeup]: { label: '补卡' },
  [exceptionTypes.leave]: { label: '请假' },
  [exceptionTypes.field]: { label: '外勤' },
  [exceptionTypes.trip]: { label: '出差' },
};

const { attended, late, early, missing, absent, makeup, leave, field, trip } = exceptionTypes;

/** In the order of the tabs. */
export const dayTypes = [attended, late, early, missing, absent, makeup, leave, field, trip];

/** Whether a number of minutes belongs to such a day. */
export const hasLength = (type: ExceptionType) => type === late || type === early;

export const minutesText = (minutes?: number) => (minutes ? `${minutes}分钟` : '0');
