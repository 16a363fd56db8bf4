import dayjs from 'dayjs';
import { type AttendanceRule, punchKinds } from '@/api/record/attendance/attendance';

/** Whole minutes until work starts, negative once it has; nothing when there is no punch to wait for. */
export function minutesToWork({ workStartTime, workAttends }: AttendanceRule, now?: Date): number | undefined {
  if (!workStartTime || workAttends?.some(({ workType }) => workType === punchKinds.workStart)) return undefined;
  const second = dayjs(now).startOf('second');
  return dayjs(`${second.format('YYYY-MM-DD')} ${workStartTime}`).diff(second, 'minute');
}
