/*
 * Checks the splitting of days into weeks and months at the edges of months and years and in a
 * leap year.
 */
import { inMonth, monthOf, weekOf } from './calendarDays';

test.each([
  ['2025-03-03', '2025-03-02', '2025-03-08'],
  ['2025-03-01', '2025-02-23', '2025-03-01'],
  ['2025-12-30', '2025-12-28', '2026-01-03'],
])('the week of %s begins on a Sunday', (day, first, last) => {
  const week = weekOf(day);
  expect([week.length, week[0], week[6]]).toEqual([7, first, last]);
});

// March 2025 begins on a Saturday: 6 empty places and 31 days make 37, which takes six weeks.
// February 2026 fills four exactly.
test.each<[month: string, weeks: number, before: number, length: number]>([
  ['2026-02', 4, 0, 28],
  ['2025-03', 6, 6, 31],
  ['2024-02', 5, 4, 29],
])('the month %s takes %i weeks', (month, weeks, before, length) => {
  const days = monthOf(`${month}-15`);
  expect(days).toHaveLength(weeks);
  expect(days.flat().indexOf(`${month}-01`)).toBe(before);
  expect(days.flat().filter(Boolean)).toHaveLength(length);
});

// Months count from 0 here, so 1 is February and 11 December.
test('a shorter month ends earlier', () => {
  expect([inMonth('2025-03-31', 2025, 1), inMonth('2025-03-31', 2024, 1), inMonth('2025-03-08', 2026, 11)]).toEqual([
    '2025-02-28',
    '2024-02-29',
    '2026-12-08',
  ]);
});
