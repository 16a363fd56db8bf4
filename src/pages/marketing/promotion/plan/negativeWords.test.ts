/*
 * Checks that withOthers trims the words, drops blanks and merges what was added or removed
 * meanwhile.
 */
import { withOthers } from './negativeWords';

// Fourth row: the user swapped b for c while d was added elsewhere, which gives a,c,d.
test.each([
  ['a,b, c ', 'a,b', 'a,b', 'a,b,c'],
  ['', 'a', 'a', ''],
  ['a', undefined, undefined, 'a'],
  ['a,c', 'a,b', 'a,b,d', 'a,c,d'],
  ['a,b,c', 'a,b', 'b,c', 'b,c'],
])('%s, opened with %s, is saved over %s as %s', (edited, opened, now, saved) =>
  expect(withOthers(edited, opened, now)).toBe(saved),
);
