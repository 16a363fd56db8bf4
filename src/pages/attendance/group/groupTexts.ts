import type { PublicHoliday } from '@/api/record/attendance/attendanceGroup';
import { weekdayNames } from '@/api/value/weekdayNames';

/** "09:00-18:30"; empty unless both are set. */
export const hoursText = (start?: string, end?: string): string =>
  start && end ? `${start.replace(/:00$/, '')}-${end.replace(/:00$/, '')}` : '';

const daysOf = (day?: string) => (day ?? '').split('|').filter(Boolean);
export const isMonthly = ({ type }: PublicHoliday) => Number(type) === 2;

/** "每周六、日" or "每月1、15日"; empty for none. */
export function publicRestText(holiday: PublicHoliday): string {
  const days = daysOf(holiday.day);
  if (!holiday.type || !days.length) return '';
  if (isMonthly(holiday)) return `每月${days.join('、')}日`;
  return `每周${days.map((day) => weekdayNames[Number(day) - 1]).join('、')}`;
}

/** The regular rest days one by one, in the order in which they were chosen: "周六、周日" or "1日、15日". */
export const publicDaysText = (holiday: PublicHoliday): string =>
  daysOf(holiday.day)
    .map((day) => (isMonthly(holiday) ? `${day}日` : `周${weekdayNames[Number(day) - 1]}`))
    .join('、');
