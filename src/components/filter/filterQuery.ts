import type { DateRange } from '@/components/picker/date/DateRangePicker';
import type { OptionId } from './FilterDefinition';

/** Chosen ids as one text, and nothing where none is chosen. */
export const joined = (ids?: readonly OptionId[], separator = ','): string | undefined =>
  ids?.length ? ids.join(separator) : undefined;

export const startOfDay = (day: string) => `${day} 00:00:00`;
export const endOfDay = (day: string) => `${day} 23:59:59`;

/** From the first moment of the first day to the last of the last. */
export const timeRange = (days?: DateRange): string | undefined =>
  days && `${startOfDay(days[0])}|${endOfDay(days[1])}`;

/** Leaves out undefined values, which would replace those of other parameters when merged. */
export const withoutUndefined = (params: object) =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined));
