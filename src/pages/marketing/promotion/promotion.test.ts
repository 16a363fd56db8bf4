/*
 * Pins down the texts and rules that lists of plans, units, keywords and creatives rely on: click
 * figures, state names, deletion and match modes. Numbers come both as numbers and as strings in
 * the rows, since the helpers have to accept either.
 */
import { ideaStates } from '@/api/record/marketing/idea';
import { keywordStates } from '@/api/record/marketing/keyword';
import { clickPrice, clickRate } from './figures';
import { termFacts } from './keyword/termFacts';
import { canDelete, engineStateText, matchModeOf, planStateNames, stateText } from './states';

// Second row: 4 of 16 is 25%, and 10 / 4 is 2.5. Without clicks or figures both results are '0'
// instead of a division by zero.
test.each([
  [{ click: 1, impression: 3, cost: 10 }, '33.33%', '10'],
  [{ click: '4', impression: '16', cost: '10' }, '25%', '2.5'],
  [{ click: 0, impression: 3, cost: 10 }, '0', '0'],
  [{}, '0', '0'],
])('%j: %s of the showings were clicked, for %s each', (figures, rate, price) =>
  expect([clickRate(figures), clickPrice(figures)]).toEqual([rate, price]),
);

/**
 * An errorLog is a JSON list, and stateText appends the message of its first entry.
 */
const log = '[{"message":"余额不足"}]';
// In the first row the name of state 4 already holds the reason, and the log adds it again. Engine
// states count just while validStatus is running or missing, so a paused creative with status 51
// stays 暂停. The last row has broken JSON, which must leave the plain name.
test.each([
  [stateText({ validStatus: 4, errorLog: log }, planStateNames), '暂停(余额不足)(余额不足)'],
  [stateText({ validStatus: 9 }, planStateNames, '-'), '-'],
  [stateText({ validStatus: 5 }), '—'],
  [engineStateText({ validStatus: 2, status: 51 }, ideaStates), '暂停'],
  [engineStateText({ validStatus: 0, status: 53 }, ideaStates), '审核不通过'],
  [engineStateText({ validStatus: 0 }, ideaStates), '成功'],
  [engineStateText({}, ideaStates), '—'],
  [engineStateText({ status: '47' }, keywordStates), '搜索量过低'],
  [engineStateText({ validStatus: 1, status: 41, errorLog: log }, keywordStates), '失败(余额不足)'],
  [engineStateText({ validStatus: 1, errorLog: '{"message"' }, keywordStates), '失败'],
])('tells %s', (text, expected) => expect(text).toBe(expected));

// A failed item is blocked at exactly five tries; five errors in a running one don't matter.
test.each([
  [{ validStatus: '3' }, false],
  [{ validStatus: 1, errorCount: '5' }, false],
  [{ validStatus: 1, errorCount: 4 }, true],
  [{ validStatus: 0, errorCount: 5 }, true],
])('%j can be deleted: %s', (one, expected) => expect(canDelete(one)).toBe(expected));

test('two fields of a keyword tell its mode', () => {
  // The fields are joined to a key, so ['2', '1'] and [2, 1] mean the same mode. The pair 1 and 3
  // has no entry and yields undefined.
  const modes = [
    [1, 1],
    [2, 3],
    ['2', '1'],
    [1, 3],
  ].map(([matchType, phraseType]) => matchModeOf({ matchType, phraseType }));
  expect(modes).toEqual([1, 2, 3, undefined]);
});

test.each([
  [{ mixWmatchEnum: '-' }, '短语匹配'],
  [{ wMatchId: '自动定向', queryStatusName: '未添加' }, '触发模式：自动定向 | 状态：未添加'],
  [{}, '—'],
])('%j has met a keyword by %s', (term, facts) => expect(termFacts({ id: '1', ...term })).toBe(facts));
