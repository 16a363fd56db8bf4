/*
 * Checks both forms of a length, among them a missing one, a fraction, and an hour, which stays in
 * minutes.
 */
import { toCourseTime } from './toCourseTime';

// 59.96 is rounded before it is split, so it gives 01:00 and not 00:60.
test.each([
  [undefined, '00:00', '0秒'],
  [5, '00:05', '5秒'],
  [59.96, '01:00', '1分0秒'],
  [75, '01:15', '1分15秒'],
  [120, '02:00', '2分0秒'],
  [3600, '60:00', '60分0秒'],
])('%s seconds', (seconds, short, words) => {
  expect([toCourseTime(seconds), toCourseTime(seconds, true)]).toEqual([short, words]);
});
