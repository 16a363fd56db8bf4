/*
 * Checks that events are sorted by moment rather than by text, and that missing or broken JSON
 * gives an empty list.
 */
import { timeLineOf } from './timeLineOf';

test('events come in the order of their times, however they are written', () => {
  // c, d and e fall on the same midnight, so their given order has to stay.
  const openTimeLine = JSON.stringify([
    { id: 'c', lineTime: '2024-05-01' },
    { id: 'a', lineTime: '2023-12-20 10:00:00' },
    { id: 'd', lineTime: '2024-05-01 00:00:00' },
    { id: 'e', lineTime: '2024-05-01' },
    { id: 'b', lineTime: '2024-04-30' },
  ]);
  expect(timeLineOf({ openTimeLine }).map(({ id }) => id)).toEqual(['a', 'b', 'c', 'd', 'e']);
  expect([{}, { openTimeLine: '[{' }].map(timeLineOf)).toEqual([[], []]);
});
