/*
 * Checks how texts are split and how variables are put in. In the expected values, square brackets
 * mark a variable and a bar marks the caret.
 */
import { piecesOf, withVariable } from './seoText';

// '城市' is no known variable, so it reads as a word in spite of its braces.
test.each([
  ['{城市名称}二手房|{网站名称}', ['[城市名称]', '二手房', '[网站名称]']],
  ['{城市}的房', ['城市', '的房']],
  [' {城市名称}  | ', ['[城市名称]']],
  [undefined, []],
])('%s reads %j', (text, expected) =>
  expect(piecesOf(text).map(({ piece, isVariable }) => (isVariable ? `[${piece}]` : piece))).toEqual(expected),
);

test.each([
  ['苏州二手房', 2, '苏州 {城市名称} |二手房'],
  ['苏州', undefined, '苏州 {城市名称} |'],
  ['苏州', 0, ' {城市名称} |苏州'],
  ['', undefined, '{城市名称} |'],
])('a variable in "%s" at %s', (text, at, expected) => {
  const { text: changed, caret } = withVariable(text, at, '城市名称');
  expect(`${changed.slice(0, caret)}|${changed.slice(caret)}`).toBe(expected);
});
