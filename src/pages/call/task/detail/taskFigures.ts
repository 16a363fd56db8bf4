import type { AITaskDetail } from '@/api/record/call/aiTask';
import { callRate } from '../callRate';

/** Prefers figures that follow from the counted calls to those that the backend sends. */
export function taskFigures(task: AITaskDetail): AITaskDetail {
  const { customerNum, sendNum = 0, successNum } = task;
  const rate = callRate(successNum, sendNum, 1);
  return {
    ...task,
    ...(successNum && rate && { rate, failNum: sendNum - successNum }),
    ...(customerNum && { notSendNum: customerNum - sendNum }),
  };
}
