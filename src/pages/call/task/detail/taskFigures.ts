import type { AITaskDetail } from '@/api/record/call/aiTask';
import { callRate } from '../callRate';

/** What follows from the counted calls takes the place of what the backend says of them. */
export function taskFigures(task: AITaskDetail): AITaskDetail {
  const { customerNum, sendNum = 0, successNum } = task;
  const rate = callRate(successNum, sendNum, 1);
  return {
    ...task,
    ...(successNum && rate && { rate, failNum: sendNum - successNum }),
    ...(customerNum && { notSendNum: customerNum - sendNum }),
  };
}
