/*
 * Checks the lines shown for an import's counts, including zero counts and missing or cut-off
 * JSON.
 */
import { importResultCounts } from './importResultCounts';

const working = ['数据处理中...'];

// Of 12 successes 10 are `mcSuccess`, which leaves 2 for the second number.
test.each([
  ['{"success":12,"mcSuccess":10}', ['客户/跟进成功：10/2']],
  ['{"success":3,"fail":4,"mcFail":1}', ['客户/跟进成功：0/3', '客户/跟进失败：1/3']],
  ['{"success":0,"fail":0}', working],
  [undefined, working],
  ['{"succ', working],
])('%s', (taskInfo, lines) => {
  expect(importResultCounts(taskInfo).lines).toEqual(lines);
});
