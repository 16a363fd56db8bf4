import dayjs from 'dayjs';
import type { OptionItem } from '@/api/record/option';
import type { DateRange } from '@/components/picker/date/DateRangePicker';
import { endOfDay, startOfDay } from '../filterQuery';

/** The id of days that the user chose; it is also what the advertising report calls them. */
export const customTime = 'custome';

/** Spans of time for statistics. Two numbers are days before today, of the first day and of the last. */
export const datePresets: readonly OptionItem[] = [
  { id: '0|0', name: '今日' },
  { id: '1|1', name: '昨日' },
  { id: '2|0', name: '近3日' },
  { id: '6|0', name: '近7日' },
  { id: '14|0', name: '近15日' },
  { id: 'currentMonth', name: '本月' },
  { id: 'preMonth', name: '上月' },
  { id: customTime, name: '自定义' },
];

/** One of the presets, or days of the user's own. */
export interface StatTime {
  id: string;
  days?: DateRange;
}

export const justToday: StatTime = { id: '0|0' };

/** First and last second, for example "2026-03-10 00:00:00". */
export interface StatRange {
  startTime: string;
  endTime: string;
}

/** The span as of now: presets move on with the day. */
export function rangeOf({ id, days = presetDays(id) }: StatTime): StatRange {
  return { startTime: startOfDay(days[0]), endTime: endOfDay(days[1]) };
}

function presetDays(id: string): DateRange {
  const today = dayjs();
  const text = (day: dayjs.Dayjs) => day.format('YYYY-MM-DD');
  if (id === 'currentMonth') return [text(today.startOf('month')), text(today.endOf('month'))];
  if (id === 'preMonth') {
    const month = today.startOf('month').subtract(1, 'month');
    return [text(month), text(month.endOf('month'))];
  }
  const [first, last] = id.split('|').map((back) => text(today.subtract(Number(back), 'day')));
  return [first ?? text(today), last ?? text(today)];
}

/** The days of a range, as the advertising report and the call statistics write them. */
export const daysText = ({ startTime, endTime }: StatRange) =>
  [startTime, endTime].map((time) => time.slice(0, 10)).join('至');

/** 近7日, 3-5至3-12 */
export const timeText = ({ id, days }: StatTime): string =>
  days ? days.map(monthAndDay).join('至') : (datePresets.find((one) => one.id === id)?.name ?? '');

const monthAndDay = (day: string) => day.split('-').slice(1).map(Number).join('-');
