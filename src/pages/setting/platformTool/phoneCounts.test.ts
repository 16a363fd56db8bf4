/*
 * Checks that the counts follow the order of phoneKinds rather than that of the text, so status 1
 * comes before status 0.
 */
import { phoneCounts, phonesIn } from './phoneCounts';

// Broken JSON, a missing text and a dash as count give 0.
test.each([
  [undefined, [0, 0, 0, 0, 0, 0]],
  ['{', [0, 0, 0, 0, 0, 0]],
  ['[{"status":0,"count":"7"},{"status":1,"count":320},null,{"status":5,"count":"—"}]', [320, 7, 0, 0, 0, 0]],
])('the counts in %s', (text, expected) => {
  expect(phoneCounts(text).map(({ count }) => count)).toEqual(expected);
});

test('numbers are told apart by any space', () => {
  expect(phonesIn(' 13800000001\u3000 13800000002\t\r\n13800000003\n')).toEqual([
    '13800000001',
    '13800000002',
    '13800000003',
  ]);
  expect(phonesIn(' \n')).toEqual([]);
});
