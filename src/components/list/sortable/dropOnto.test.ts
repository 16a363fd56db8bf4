/*
 * Tests `dropOnto` with strings whose letters are both rows and keys.
 */
import { dropOnto } from './dropOnto';

// With its neighbour gone, `a` follows `c` in `bcad`, but `abd` lacks `c`: `a` goes behind `b`,
// giving `bad`.
test.each([
  ['nothing has changed', 'abcd', 'bcad', 'a', 'bcad'],
  ['to the top, where another one is by now', 'xabcd', 'dabc', 'd', 'dxabc'],
  ['a colleague has moved its neighbour', 'cabd', 'bcad', 'a', 'cabd'],
  ['its neighbour is gone', 'abd', 'bcad', 'a', 'bad'],
  ['it is gone itself', 'cbd', 'bcad', 'a', 'cbd'],
  ['two are new', 'abxcdy', 'adbc', 'd', 'adbxcy'],
])('%s', (_, now, arranged, moved, expected) => {
  expect(dropOnto([...now], [...arranged], moved, (row) => row).join('')).toBe(expected);
});
