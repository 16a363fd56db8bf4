/*
 * Checks the minutes until work at fixed clock times, with and without a punch.
 */
import { minutesToWork } from './minutesToWork';

const workStartTime = '09:00:00';
const punch = (workType: string) => [{ workType }];

test.each([
  ['08:50:00', { workStartTime }, 10],
  ['08:54:00', { workStartTime, workAttends: undefined }, 6],
  ['08:54:01', { workStartTime, workAttends: [] }, 5],
  ['09:00:00', { workStartTime }, 0],
  ['09:07:59', { workStartTime, workAttends: punch('KV-another') }, -7],
  ['17:30:00', { workStartTime }, -510],
  ['08:58:00', { workStartTime, workAttends: punch('KV8493785388524257286') }, undefined],
  ['08:58:00', { workStartTime: '' }, undefined],
])('at %s with %j: %s', (time, rule, minutes) => {
  // The extra 600 ms must not count: 08:50:00.600 still gives 10. Part minutes are cut towards
  // zero, so 09:07:59 gives -7.
  expect(minutesToWork(rule, new Date(`2026-03-02T${time}.600`))).toBe(minutes);
});
