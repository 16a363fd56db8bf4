import { dropOnto } from './dropOnto';

test.each([
  ['nothing has changed', 'abcd', 'bcad', 2, 'bcad'],
  ['to the top, where another one is by now', 'xabcd', 'dabc', 0, 'dxabc'],
  ['a colleague has moved its neighbour', 'cabd', 'bcad', 2, 'cabd'],
  ['its neighbour is gone', 'abd', 'bcad', 2, 'bad'],
  ['it is gone itself', 'cbd', 'bcad', 2, 'cbd'],
  ['two are new', 'abxcdy', 'adbc', 1, 'adbxcy'],
])('%s', (_, now, dropped, place, expected) => {
  expect(dropOnto([...now], [...dropped], place, (row) => row).join('')).toBe(expected);
});
