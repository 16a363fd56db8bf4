import { mergedList } from './mergedList';

test.each([
  ['B', 'B', 'A', 'A'],
  ['BX', 'BX', 'BXA', 'BXA'],
  ['B', 'B', '', ''],
  // Another has added C meanwhile, or both the same.
  ['BC', 'B', 'A', 'AC'],
  // Or taken A away.
  ['B', 'AB', 'ABC', 'BC'],
  ['BA', 'B', 'BA', 'BA'],
  ['', '', 'A', 'A'],
])('%j now, edited from %j to %j', (now, opened, edited, merged) =>
  expect(mergedList([...now], [...opened], [...edited]).join('')).toBe(merged),
);
