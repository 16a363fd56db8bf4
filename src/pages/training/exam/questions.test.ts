/*
 * Checks the rules behind exam questions without rendering anything: which answers are right, how
 * taps and types move the marks, what blocks a save and which exam size is shown. The option cases
 * build on three options A, B and C with the keys 1 to 3, so that expected marks can be written as
 * letters.
 */
import type { QuestionOption, TrainQuestion } from '@/api/record/training/question';
import { shownSize } from './examSize';
import { chosenAfter, isRight, ofType, problemsOf, withTruth } from './questions';

/** "AC" are the right ones of three. */
const optionsWith = (right: string): QuestionOption[] =>
  ['A', 'B', 'C'].map((text, i) => ({ key: i + 1, text, isTruth: right.includes(text) }));
/**
 * Options are stored as JSON, because isRight parses them from questionOption.
 */
const question = (questionType: number, right: string): TrainQuestion => ({
  id: '1',
  questionNo: 'TQ1',
  questionType,
  questionOption: JSON.stringify(optionsWith(right)),
});
/**
 * Turns options back into letters in list order, the reverse of optionsWith.
 */
const rightIn = (options: QuestionOption[]) => options.flatMap(({ text, isTruth }) => (isTruth ? [text] : [])).join('');

// The numbers are positions from 0, not keys. For AC, [2, 0] passes because order does not matter,
// while a missing or an extra position fails.
test.each<[number, string, number[], boolean]>([
  [1, 'A', [0], true],
  [1, 'A', [1], false],
  [1, 'A', [], false],
  [2, 'AC', [2, 0], true],
  [2, 'AC', [0], false],
  [2, 'AC', [0, 1, 2], false],
])('of type %d with %s right, %j is right: %s', (type, right, chosen, wanted) => {
  expect(isRight(question(type, right), chosen)).toBe(wanted);
});

test('a single choice has one mark, a multiple one those that were tapped an odd number of times', () => {
  expect(chosenAfter(question(1, 'A'), [0], 2)).toEqual([2]);
  expect(chosenAfter(question(2, 'AC'), [0], 2)).toEqual([0, 2]);
  // Tapping position 0 a second time takes it out and leaves 2.
  expect(chosenAfter(question(2, 'AC'), [0, 2], 0)).toEqual([2]);
});

test('right options follow the type of their question', () => {
  expect(rightIn(ofType(optionsWith('AC'), 1))).toBe('A');
  expect(rightIn(ofType(optionsWith('AC'), 2))).toBe('AC');
  // The last argument is a key, so 3 means C here, whereas chosenAfter would call the same option
  // 2.
  expect(rightIn(withTruth(optionsWith('A'), 1, 3))).toBe('C');
  expect(rightIn(withTruth(optionsWith('AC'), 2, 3))).toBe('A');
});

// Messages are expected in the order in which problemsOf lists its rules. Without options, the
// rule of two right answers stays silent.
test.each([
  [{ questionContent: '' }, ['题目名称不得为空', '题目选项不得为空', '未设置正确答案']],
  [{ questionContent: ' ', questionType: 1, options: optionsWith('A') }, []],
  [{ questionContent: '问', questionType: 1, options: optionsWith('') }, ['未设置正确答案']],
  [{ questionContent: '问', questionType: 2, options: optionsWith('') }, ['未设置正确答案', '多选题目正确答案至少2个']],
  [{ questionContent: '问', questionType: 2, options: optionsWith('B') }, ['多选题目正确答案至少2个']],
  [{ questionContent: '问', questionType: 1, options: [{ key: 1, text: ' ', isTruth: true }] }, ['题目选项不得为空']],
  [{ questionContent: '问', questionType: 2, options: optionsWith('AB') }, []],
])('%j lacks %j', (draft, problems) => expect(problemsOf(draft)).toEqual(problems));

// An unloaded bank leaves 8 as it is, 6 questions lower it to 6, and 4 fall below the minimum of
// 5, so no size is shown.
test.each([
  [undefined, 8, undefined],
  [8, undefined, 8],
  [8, 6, 6],
  [8, 4, undefined],
  [5, 5, 5],
])('an exam of %s questions with %s in the bank shows %s', (size, inBank, shown) => {
  expect(shownSize(size, inBank)).toBe(shown);
});
