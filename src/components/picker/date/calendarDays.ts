import dayjs from 'dayjs';

const dateFormat = 'YYYY-MM-DD';

/** The same day of another month, or its last one where that is shorter. */
export function inMonth(time: string, year: number, month: number): string {
  const first = dayjs(new Date(year, month, 1));
  return first.date(Math.min(dayjs(time).date(), first.daysInMonth())).format(dateFormat);
}

export const weekdays = ['日', '一', '二', '三', '四', '五', '六'];

/** The seven days around a day, from Sunday. */
export function weekOf(time: string): string[] {
  const day = dayjs(time);
  return weekdays.map((_, weekday) => day.add(weekday - day.day(), 'day').format(dateFormat));
}

/** The days of the month of a day in weeks from Sunday; places before the first and after the last are empty. */
export function monthOf(time: string): (string | undefined)[][] {
  const first = dayjs(time).startOf('month');
  const weeks = Math.ceil((first.day() + first.daysInMonth()) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    weekdays.map((_, weekday) => {
      const day = first.add(week * 7 + weekday - first.day(), 'day');
      return day.month() === first.month() ? day.format(dateFormat) : undefined;
    }),
  );
}
