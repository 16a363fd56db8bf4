/*
 * Checks the conversions between paused hours by weekday, the stored slots and the text for cards.
 */
import type { PauseHourMap, PauseSchedule, Weekday } from '@/api/record/marketing/schedule';
import { pausedHours, pauseSchedule, scheduleChange, scheduleText } from './promotionTime';

/**
 * `endHour` is exclusive: slot(1, 23, 24) is the last hour of Monday.
 */
const slot = (weekDay: Weekday, startHour: number, endHour: number) => ({ weekDay, startHour, endHour });
const rest = '周二(全天)；周三(全天)；周四(全天)；周五(全天)；周六(全天)';

test.each<[string, PauseHourMap, PauseSchedule]>([
  ['hours in any order', { 1: [23, 0, 1, 2] }, [slot(1, 0, 3), slot(1, 23, 24)]],
  ['days apart', { 2: [0], 1: [23] }, [slot(1, 23, 24), slot(2, 0, 1)]],
  ['emptied days', { 1: [], 7: [] }, []],
])('stores %s', (_, paused, slots) => {
  expect(pauseSchedule(paused)).toEqual(slots);
  // Reading the stored slots back and converting them again must change nothing.
  expect(pauseSchedule(pausedHours(JSON.stringify(slots)))).toEqual(slots);
  expect(scheduleChange(paused)).toBe(slots.length ? JSON.stringify(slots) : '$');
});

test('joins slots that touch or overlap', () => {
  // Together the three cover the hours 8 to 11, so one slot from 8 to 12 is left.
  const stored = JSON.stringify([slot(1, 8, 10), slot(1, 10, 12), slot(1, 9, 11)]);
  expect(pauseSchedule(pausedHours(stored))).toEqual([slot(1, 8, 12)]);
});

// Without a schedule the week isn't listed, while an empty list of slots names all seven days. A
// fully paused Sunday drops out of the text.
test.each([
  [undefined, '全天候推广'],
  ['[]', `周一(全天)；${rest}；周日(全天)`],
  [[slot(1, 0, 9), slot(1, 18, 24)], `周一(09:00--18:00)；${rest}；周日(全天)`],
  [[slot(1, 12, 13), slot(7, 0, 24)], `周一(00:00--12:00；13:00--24:00)；${rest}`],
  [([1, 2, 3, 4, 5, 6, 7] as const).map((day) => slot(day, 0, 24)), '全天暂停'],
])('tells %j as %s', (schedule, text) => {
  expect(scheduleText(typeof schedule === 'object' ? JSON.stringify(schedule) : schedule)).toBe(text);
});
