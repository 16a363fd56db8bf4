/*
 * Checks that rate, failNum and notSendNum follow from the counts, while the figures sent along
 * stay when successNum is 0.
 */
import { taskFigures } from './taskFigures';

test.each([
  [
    { customerNum: 50, sendNum: 40, successNum: 10 },
    { rate: '25%', failNum: 30, notSendNum: 10 },
  ],
  [{ customerNum: 12 }, { notSendNum: 12 }],
  [
    { sendNum: 3, successNum: 0, rate: '0%', failNum: 2, notSendNum: 7 },
    { rate: '0%', failNum: 2, notSendNum: 7 },
  ],
])('%j', (task, figures) =>
  expect(taskFigures({ taskId: 'T', ...task })).toEqual({ taskId: 'T', ...task, ...figures }),
);
