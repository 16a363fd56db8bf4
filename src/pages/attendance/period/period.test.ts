/*
 * Checks how periods are built, changed and turned into bounds, how the status of a day becomes
 * marks, and how the period of a screen follows the clock. The dates are picked for their edges,
 * such as leap years and months that begin on a Sunday.
 */
import { act, renderHook } from '@testing-library/react-native';
import { boundsOf, changedTo, dateTypes, monthsOf, periodAt, weeksOf } from './period';
import { markOf } from './useDayMarks';
import { usePeriod } from './usePeriod';

// June 2025 begins on a Sunday and ends on a Monday, so it needs all six weeks, two of them a
// single day. February 2027 begins on a Monday and fills exactly four, so the last two are left
// out.
test.each([
  ['2025-06-15', ['6.1-6.1', '6.2-6.8', '6.9-6.15', '6.16-6.22', '6.23-6.29', '6.30-6.30']],
  ['2026-02-28', ['2.1-2.1', '2.2-2.8', '2.9-2.15', '2.16-2.22', '2.23-2.28']],
  ['2027-02-01', ['2.1-2.7', '2.8-2.14', '2.15-2.21', '2.22-2.28']],
])('the month of %s has these weeks', (day, weeks) => {
  expect(weeksOf(day).map(({ subLabel }) => subLabel)).toEqual(weeks);
});

test('each kind of period begins with the days that its choices offer', () => {
  const { day, week, month, custom } = dateTypes;
  const daysOf = (type: number, date: string) => boundsOf(periodAt(type, date));
  const whole = (start: string, end: string) => ({ startTime: `${start} 00:00:00`, endTime: `${end} 23:59:59` });
  expect(daysOf(day, '2024-02-29')).toEqual(whole('2024-02-29', '2024-02-29'));
  // The week is the first of the month, not the one around the given day, and here it is a Sunday
  // alone.
  expect(daysOf(week, '2025-06-30')).toEqual(whole('2025-06-01', '2025-06-01'));
  expect(daysOf(month, '2024-02-10')).toEqual(whole('2024-02-01', '2024-02-29'));
  expect(monthsOf('2024-08-08')[1]?.days).toEqual({ startTime: '2024-02-01', endTime: '2024-02-29' });

  // The time of 18:00 must not survive the change, since a custom period starts with whole days.
  const evening = { ...periodAt(month, '2025-03-08'), sTime: '18:00' };
  expect(boundsOf(changedTo(custom, evening))).toEqual(whole('2025-03-01', '2025-03-31'));
});

// The text '0' has a dot but the number 0 has none, as has a missing status. The digit 3 sets the
// colour and adds no dot.
test.each([
  ['012', ['#07CC00', '#FF6600', '#f00'], undefined],
  [13, ['#FF6600'], '#f00'],
  ['0', ['#07CC00'], undefined],
  [0, [], undefined],
  [undefined, [], undefined],
])('a day in the state %p is marked', (status, dots, color) => {
  expect(markOf(status)).toEqual({ dots, color });
});

test('a custom period is asked for as it was chosen, also where it ends before it starts', () => {
  const period = { ...periodAt(dateTypes.custom, '2025-03-10'), sTime: '09:00', endTime: '2025-02-28', eTime: '18:00' };
  // The end gets 59 seconds, so that its last minute is included whole.
  expect(boundsOf(period)).toEqual({ startTime: '2025-03-10 09:00:00', endTime: '2025-02-28 18:00:59' });
});

test('the period is today, also after midnight, until another is chosen', () => {
  // Half a minute before midnight, so the first hour that passes already crosses into the next
  // day.
  jest.useFakeTimers({ now: new Date('2025-03-08T23:59:30') });
  const changed = jest.fn();
  const { result } = renderHook(() => usePeriod(changed));
  const passDay = (hours: number) => act(() => jest.advanceTimersByTime(hours * 3600_000));
  passDay(1);
  expect(result.current.period.startTime).toBe('2025-03-09');
  expect(changed).toHaveBeenCalledWith(result.current.period);
  // A chosen day must hold from here on, although another midnight passes.
  act(() => result.current.choose(periodAt(dateTypes.day, '2025-03-07')));
  passDay(24);
  expect(result.current.period.startTime).toBe('2025-03-07');
  jest.useRealTimers();
});
