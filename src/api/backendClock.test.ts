/*
 * Checks that the plugin shifts only the present, while given texts and null parse as before.
 */
import dayjs from 'dayjs';
import { backendClock } from './backendClock';

// Phones under test show China's time; this backend is an hour ahead of them.
jest.mock('@/platform/settings', () => ({ setting: () => '540' }));

test('on a phone of another time zone the present reads as it does beside the backend', () => {
  jest.useFakeTimers({ now: new Date('2026-02-28T23:30:00+08:00') });
  const told = dayjs('2026-03-01 00:20:00');
  dayjs.extend(backendClock);

  // 23:30 at +08:00 is 15:30 UTC; 540 minutes more make 00:30 on 1 March, ten minutes after
  // `told`.
  expect(dayjs().format('YYYY-MM-DD HH:mm')).toBe('2026-03-01 00:30');
  expect(dayjs().startOf('month').add(1, 'day').format('YYYY-MM-DD')).toBe('2026-03-02');
  expect(dayjs().diff(told, 'minute')).toBe(10);
  expect(dayjs('2026-03-01 00:20:00').isSame(told)).toBe(true);
  expect(dayjs(null).isValid()).toBe(false);
});
