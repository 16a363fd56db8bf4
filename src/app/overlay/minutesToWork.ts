import dayjs from 'dayjs';
import type { AttendanceRule } from '@/api/record/attendance/attendance';

const workStartPunch = 'KV8493785388524257286';

/** Whole minutes until work starts, negative once it has; nothing when there is no punch to wait for. */
export function minutesToWork({ workStartTime, workAttends }: AttendanceRule, now = new Date()): number | undefined {
  if (!workStartTime || workAttends?.some(({ workType }) => workType === workStartPunch)) return undefined;
  const second = dayjs(now).startOf('second');
  return dayjs(`${second.format('YYYY-MM-DD')} ${workStartTime}`).diff(second, 'minute');
}
