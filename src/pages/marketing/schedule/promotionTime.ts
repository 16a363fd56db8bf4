import { noSchedule } from '@/api/record/marketing/plan';
import { type PauseHourMap, type PauseSchedule, type Weekday, weekdays } from '@/api/record/marketing/schedule';
import { readList } from '@/api/value/readJson';
import { weekdayNames } from '@/api/value/weekdayNames';

const hours = Array.from({ length: 24 }, (_, hour) => hour);

/** 周一 */
export const weekdayName = (day: Weekday) => `周${weekdayNames[day - 1]}`;

/** Reads the stored promotion time of a plan into paused hours by weekday. */
export function pausedHours(schedule: string | undefined): PauseHourMap {
  const slots = readList<PauseSchedule[number]>(schedule);
  return Object.fromEntries(
    weekdays.flatMap((day) => {
      const own = slots.filter(({ weekDay }) => Number(weekDay) === day);
      const paused = hours.filter((hour) => own.some(({ startHour, endHour }) => startHour <= hour && hour < endHour));
      return paused.length ? [[day, paused]] : [];
    }),
  );
}

/** Converts paused hours into what is stored: one slot for each run of consecutive hours. */
export function pauseSchedule(paused: PauseHourMap | undefined): PauseSchedule {
  return weekdays.flatMap((weekDay) =>
    runsOf((hour) => Boolean(paused?.[weekDay]?.includes(hour))).map(([startHour, endHour]) => ({
      weekDay,
      startHour,
      endHour,
    })),
  );
}

/** The same as text, for a change of a plan. */
export function scheduleChange(paused: PauseHourMap): string {
  const slots = pauseSchedule(paused);
  return slots.length ? JSON.stringify(slots) : noSchedule;
}

/** Joins consecutive hours that match into ranges: `end` is the hour after the last one. */
function runsOf(isMeant: (hour: number) => boolean): [start: number, end: number][] {
  const runs: [number, number][] = [];
  for (const hour of hours.filter(isMeant)) {
    const last = runs.at(-1);
    if (last?.[1] === hour) last[1] = hour + 1;
    else runs.push([hour, hour + 1]);
  }
  return runs;
}

const clock = (hour: number) => `${String(hour).padStart(2, '0')}:00`;

/** The hours in which a weekday isn't paused: 09:00--18:00 */
export const promotedRanges = (paused: readonly number[] = []): string[] =>
  runsOf((hour) => !paused.includes(hour)).map((run) => run.map(clock).join('--'));

/** The promotion time of the whole week in one line, for cards. */
export function scheduleText(schedule: string | undefined): string {
  if (!schedule) return '全天候推广';
  const paused = pausedHours(schedule);
  const days = weekdays.flatMap((day) => {
    const ranges = paused[day] ? promotedRanges(paused[day]).join('；') : '全天';
    return ranges ? `${weekdayName(day)}(${ranges})` : [];
  });
  return days.join('；') || '全天暂停';
}
