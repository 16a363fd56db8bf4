/*
 * Checks the rules for the texts of creatives, mostly with tables of an input and its expected
 * result: the first mistake found, the split into plain text and wildcards, and the variables
 * offered for a house.
 */
import { ideaProblem, ideaSegments, ideaVariables } from './ideaText';

// A Chinese character counts as two: four make 8, below the least of nine, and five make 10.
// Twenty-five make exactly 50, which passes, and one Latin letter more makes 51.
test.each([
  ['', '标题不得为空'],
  ['{}', '标题不得为空'],
  ['四个汉字', '标题不得少于9个字符'],
  ['{投放地域}', '标题不得少于9个字符'],
  ['五个汉字啊', undefined],
  ['汉'.repeat(25), undefined],
  [`${'汉'.repeat(25)}a`, '标题不得大于50个字符'],
  ['湖滨花园{}在售', '标题存在空关键词'],
  ['湖滨花园 在售', '标题存在非法字符'],
  ['湖滨花园在售？', '标题存在非法字符'],
  ['湖滨花园“在售', '标题存在非法字符'],
  ['湖滨花园a|b', '标题存在非法字符'],
  ['80—120㎡·{湖滨花园}?', undefined],
])('%s: %s', (text, problem) => expect(ideaProblem('标题', text, 50)).toBe(problem));

// Segments are joined with a space, so a space in the expected text marks a border between two of
// them. 'a{b' gives two plain ones, as its brace is never closed.
test.each([
  ['a{b}c', 'a <b> c'],
  ['a{b', 'a b'],
  ['a}b{c}d}e', 'a}b <c> d}e'],
  ['{投放地域}新房{特价}', '新房 <特价>'],
  ['x{投放地域}', 'x <投放地域>'],
  ['在售 80—120㎡\n', '在售80—120㎡'],
  [undefined, ''],
])('%s shows %s', (text, shown) =>
  expect(
    ideaSegments(text)
      .map((segment) => (segment.isWildcard ? `<${segment.text}>` : segment.text))
      .join(' '),
  ).toBe(shown),
);

test('offers what is known of a house', () => {
  expect(ideaVariables().map(({ label }) => label)).toEqual(['投放地域']);
  // The empty price is left out like a missing one, and '2|3' becomes '2/3'.
  expect(ideaVariables({ name: '湖滨花园', roomlayoutRoom: '2|3', averagePrice: '' }).map(({ text }) => text)).toEqual([
    '{投放地域}',
    '{湖滨花园}',
    '户型{2/3}室',
  ]);
});
