import { useEffect, useEffectEvent } from 'react';
import { monthOf, weekOf } from '@/components/picker/date/calendarDays';
import type { DayMark } from '@/components/picker/date/DayCalendar';
import { useRecord } from '@/components/record/useRecord';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';

/** Marks the signed-in user's attendance on the days of a calendar, which shows a week or a month. */
export function useDayMarks(day: string, { expanded, marked }: { expanded: boolean; marked: boolean }) {
  const days = (expanded ? monthOf(day).flat() : weekOf(day)).filter((one) => one !== undefined);
  const { data, refresh } = useRecord({
    fetchName: marked ? 'personalCalendar' : undefined,
    params: { startTime: `${days[0]} 00:00:00`, endTime: `${days.at(-1)} 23:59:59` },
  });
  useRefreshListener('punch', refresh);
  const onDay = useEffectEvent(refresh);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each chosen day asks for the marks again
  useEffect(() => onDay(), [day]);
  return marked ? (one: string) => markOf(data?.[one.slice(-2)]) : undefined;
}

const dots = [
  ['0', '#07CC00'],
  ['1', colors.warning],
  ['2', colors.red],
] as const;

/** Each digit of a day's status stands for a mark; 0 means none. */
export function markOf(status?: string | number): DayMark {
  const digits = String(status || '');
  return {
    dots: dots.flatMap(([digit, color]) => (digits.includes(digit) ? [color] : [])),
    color: digits.includes('3') ? colors.red : undefined,
  };
}
