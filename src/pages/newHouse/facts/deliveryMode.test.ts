/*
 * Checks each text that `deliveryMode` can give, against a fixed moment instead of today's.
 */
import dayjs from 'dayjs';
import { deliveryMode } from './deliveryMode';

const now = dayjs('2026-01-10 12:00:00');

// 30 July is 6 whole months away, since `diff` drops the fraction; 11 August is 7.
test.each([
  [undefined, '—'],
  ['2026-01-10 11:59:00', '现房'],
  ['2026-07-30 00:00:00', '准现房'],
  ['2026-08-11 00:00:00', '期房'],
])('delivered %s', (time, mode) => expect(deliveryMode(time, now)).toBe(mode));
