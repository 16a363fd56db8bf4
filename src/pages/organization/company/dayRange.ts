import { dayOf } from '@/api/value/format';
import type { DateRange } from '@/components/picker/date/DateRangePicker';

/** The days of a period that has both ends. */
export const dayRange = (start?: string, end?: string): DateRange | undefined =>
  start && end ? [dayOf(start), dayOf(end)] : undefined;
