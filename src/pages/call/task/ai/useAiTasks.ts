import { useState } from 'react';
import { isOutage } from '@/api/failureText';
import { aiTaskOrders, aiTaskStatuses } from '@/api/record/call/aiTask';
import type { RecallKind } from '@/api/record/call/callTask';
import { request } from '@/api/request';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { textAnswer } from '@/api/value/textAnswer';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useWrite } from '@/store/useWrite';
import { keepAiSeat } from './keepAiSeat';

/** Milliseconds between two tries to find out whether a task runs, while there is no network. */
const askedEvery = 5000;

const shared = () => store.getState().commonInfo;

/** Whether a task can be started. Tells the user if one runs already, as the app follows only one at a time. */
export function canRun(taskId: string): boolean {
  const { AITaskId } = shared();
  if (AITaskId) Toast.show(AITaskId === taskId ? '该任务正在运行中' : '有其他任务正在运行，请检查');
  return !AITaskId;
}

/**
 * Starts, repeats and pauses the tasks that robots call. `AITaskId` in the store opens the panel that follows the
 * running one.
 */
export function useAiTasks() {
  const { write, writing } = useWrite();
  const [seatless, setSeatless] = useState(false);
  // An answer may come after another employee has signed in.
  const [user] = useState(() => session.selfEmpId);
  const isUser = () => user === session.selfEmpId;
  const supervise = (AITaskId: string) => {
    if (isUser()) store.dispatch(updateInfo({ AITaskId }));
  };

  /**
   * Sends a command if the user has a seat for robot calls: without one the panel couldn't follow the task. The seat is
   * asked for each time, as the stored one may belong to a colleague by now.
   */
  const fromSeat = (taskId: string, run: () => void) => {
    if (!canRun(taskId)) return;
    write({
      fetchName: 'getAISeatInfo',
      success(answer) {
        if (!isUser()) return;
        if (keepAiSeat(answer)) return canRun(taskId) && run();
        store.dispatch(updateInfo({ AISeatInfo: '' }));
        setSeatless(true);
      },
    });
  };

  /** After a command without an answer: asks whether the task runs all the same, and then opens its panel. */
  const findOut = (taskId: string) => {
    if (isUser() && !shared().AITaskId)
      request({
        fetchName: 'AITaskDetail',
        params: { taskId },
        success({ status }) {
          if (Number(status) === aiTaskStatuses.running && !shared().AITaskId) supervise(taskId);
        },
        fail: ({ message }) => isOutage(message) && setTimeout(() => findOut(taskId), askedEvery),
      });
  };

  return {
    /** A command is being sent; until it is answered no other is sent. */
    busy: writing,
    /** The last command wasn't sent, because the user has no seat for robot calls; `AISeatCheck` shows the notice. */
    seatless,
    closeNotice: () => setSeatless(false),
    /** Starts a task, or continues a paused one. */
    start: (taskId: string, done?: () => void) =>
      fromSeat(taskId, () =>
        write({
          fetchName: 'OperateAITask',
          params: { taskId, status: aiTaskOrders.start },
          success() {
            Toast.show('任务启动成功');
            supervise(taskId);
            done?.();
          },
          final: (_ok, isUnanswered) => isUnanswered && findOut(taskId),
        }),
      ),
    recall: (taskId: string, type: RecallKind, done?: () => void) =>
      fromSeat(taskId, () =>
        write({
          fetchName: 'AITaskReCall',
          params: { taskId, type },
          success(answer) {
            Toast.show('任务重呼成功');
            // An answer without data arrives as a list.
            supervise(textAnswer(answer) || taskId);
            done?.();
          },
          final: (_ok, isUnanswered) => isUnanswered && findOut(taskId),
        }),
      ),
    pause: (taskId: string, done?: () => void) =>
      write({
        fetchName: 'OperateAITask',
        params: { taskId, status: aiTaskOrders.pause },
        success() {
          Toast.show('任务暂停成功');
          if (shared().AITaskId === taskId) supervise('');
          done?.();
        },
      }),
  };
}

export type AiTasks = ReturnType<typeof useAiTasks>;
