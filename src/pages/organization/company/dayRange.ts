import type { DateRange } from '@/components/picker/date/DateRangePicker';

/** The day of a time such as "2026-03-01 00:00:00". */
export const dayOf = (time = '') => time.split(' ')[0] ?? '';

/** The days of a period that has both ends. */
export const dayRange = (start?: string, end?: string): DateRange | undefined =>
  start && end ? [dayOf(start), dayOf(end)] : undefined;
