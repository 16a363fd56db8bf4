import dayjs, { type Dayjs } from 'dayjs';
import type { AttendancePeriod } from '@/api/record/attendance/attendance';

export const dateTypes = { day: 1, week: 2, month: 3, custom: 4 } as const;

export const dateTypeOptions = [
  { id: '1', name: '按日' },
  { id: '2', name: '按周' },
  { id: '3', name: '按月' },
  { id: '4', name: '自定义' },
];

/** First and last day, "YYYY-MM-DD". */
interface Days {
  startTime: string;
  endTime: string;
}

/** The days whose attendance is shown. */
export interface PeriodParams extends Days {
  /** One of `dateTypes`. */
  dateType: number;
  /** "HH:mm" on the first and on the last day; only a custom period takes less than the whole of them. */
  sTime: string;
  eTime: string;
}

const wholeDays = { sTime: '00:00', eTime: '23:59' };

/** The period of a kind around a day: the day itself, the first week of its month, or its month. */
export function periodAt(dateType: number, day?: string): PeriodParams {
  const date = dayjs(day);
  if (dateType === dateTypes.month) return { dateType, ...wholeDays, ...monthOf(date) };
  const [firstWeek] = weeksOf(date.format(dateFormat));
  if (dateType === dateTypes.week && firstWeek) return { dateType, ...wholeDays, ...firstWeek.days };
  return { dateType, ...wholeDays, ...daysOf(date, date) };
}

/** Changes the kind of period: a custom one starts with the days shown so far, any other with today. */
export const changedTo = (dateType: number, { startTime, endTime }: PeriodParams): PeriodParams =>
  dateType === dateTypes.custom ? { dateType, startTime, endTime, ...wholeDays } : periodAt(dateType);

/** The period in the form that the backend takes. */
export const boundsOf = ({ startTime, endTime, sTime, eTime }: PeriodParams): AttendancePeriod => ({
  startTime: `${startTime} ${sTime}:00`,
  endTime: `${endTime} ${eTime}:59`,
});

/** One of the weeks or months that are offered side by side. */
export interface PeriodPart {
  label: string;
  subLabel?: string;
  days: Days;
}

const ordinals = ['一', '二', '三', '四', '五', '六'];

/** The weeks of a day's month, from Monday to Sunday; the first and the last are cut off where the month ends. */
export function weeksOf(day: string): PeriodPart[] {
  const first = dayjs(day).startOf('month');
  const last = first.endOf('month');
  const toSunday = (7 - first.day()) % 7;
  return ordinals.flatMap((ordinal, i) => {
    const start = i ? first.add(toSunday + 7 * i - 6, 'day') : first;
    if (start.isAfter(last)) return [];
    const sunday = first.add(toSunday + 7 * i, 'day');
    const end = sunday.isAfter(last) ? last : sunday;
    const subLabel = `${start.format('M.D')}-${end.format('M.D')}`;
    return [{ label: `第${ordinal}周`, subLabel, days: daysOf(start, end) }];
  });
}

/** The months of a day's year. */
export const monthsOf = (day: string): PeriodPart[] =>
  Array.from({ length: 12 }, (_, month) => ({
    label: `${month + 1}月`,
    days: monthOf(dayjs(new Date(dayjs(day).year(), month))),
  }));

const dateFormat = 'YYYY-MM-DD';
const daysOf = (start: Dayjs, end: Dayjs): Days => ({
  startTime: start.format(dateFormat),
  endTime: end.format(dateFormat),
});
const monthOf = (date: Dayjs) => daysOf(date.startOf('month'), date.endOf('month'));
