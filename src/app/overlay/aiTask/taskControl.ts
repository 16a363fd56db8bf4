import { type AITaskDetail, aiTaskOrders, aiTaskStatuses } from '@/api/record/call/aiTask';
import { type RequestOptions, request } from '@/api/request';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { repeat } from '@/platform/timer';
import { emitRefresh } from '@/store/emitRefresh';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';

interface Panel {
  /** A call is on, or the agent hasn't finished with the last one. */
  isBusy(): boolean;
  show(change: { task?: AITaskDetail; ending?: boolean }): void;
  /** The task no longer needs it. */
  close(): void;
}

/** Seconds without a call after which the task may have ended. Then it is checked every few seconds. */
const idleFor = 20;
const askedEvery = 5;

const silent = () => {};

/** Holds a task while the agent is busy, lets it go on afterwards, and sees it to its end. */
export function controlTask(taskId: string, panel: Panel) {
  let isOver = false;
  let isEnding = false;
  let idle = 0;

  /** Whether the task was paused here for a call, maybe before the app was closed, and hasn't gone on since. */
  const isHeld = () => store.getState().commonInfo.heldAITaskId === taskId;
  const keepHeld = (held: boolean) => {
    if (!isOver && held !== isHeld()) store.dispatch(updateInfo({ heldAITaskId: held ? taskId : '' }));
  };

  /** Nothing is sent once the user has signed out: it would go out with the next user's rights. */
  const send = (options: RequestOptions<'OperateAITask'> | RequestOptions<'AITaskDetail'>) => {
    if (!isOver && session.token) request(options as RequestOptions);
  };
  const pause = (then: Pick<RequestOptions, 'fail' | 'final' | 'success'> = {}) =>
    send({ fetchName: 'OperateAITask', params: { taskId, status: aiTaskOrders.pause }, ...then });

  const resume = (fail?: () => void) => {
    keepHeld(false);
    const told = (ok: boolean) => {
      keepHeld(!ok);
      // Waits anew before the next check, so that the call centre has time to go on.
      if (ok) idle = 0;
    };
    send({ fetchName: 'OperateAITask', params: { taskId, status: aiTaskOrders.start }, fail, final: told });
  };

  const keepEnding = (ending: boolean) => {
    isEnding = ending;
    panel.show({ ending });
  };

  const stop = () => {
    isOver = true;
    stopTicking();
    panel.close();
  };
  const end = () => {
    if (isOver) return;
    stop();
    emitRefresh('tasks');
    store.dispatch(updateInfo({ AITaskId: '' }));
  };

  const paused = () => {
    Toast.show('任务已暂停');
    end();
  };

  const finish = () => {
    keepEnding(true);
    Toast.show('任务已结束');
    send({
      fetchName: 'OperateAITask',
      params: { taskId, status: aiTaskOrders.start, finalFlag: true },
      final: () => pause({ final: end }),
    });
  };

  /**
   * Reads the task and ends with it once it is finished. With `goOn` one that was paused for a call is resumed; one that
   * was stopped elsewhere stays so and needs no panel. `fail` keeps the repeated check from reporting its failures.
   */
  const check = (goOn: boolean, fail?: () => void) =>
    send({
      fetchName: 'AITaskDetail',
      params: { taskId, aiFlag: true },
      fail,
      success(task) {
        if (!task.status) return;
        panel.show({ task });
        if (panel.isBusy() || isEnding) return;
        const isOn = Number(task.status) === aiTaskStatuses.running;
        if (isOn) keepHeld(false);
        const total = Number(task.xaTask?.total_count ?? 0);
        if (!total || total === Number(task.xaTask?.send_count)) finish();
        else if (goOn && !isOn) isHeld() ? resume(fail) : paused();
      },
    });

  const stopTicking = repeat(() => {
    idle = panel.isBusy() || isEnding ? 0 : idle + 1;
    if (idle >= idleFor && idle % askedEvery === 0) check(true, silent);
  }, 1000);
  check(false);

  return {
    hold() {
      keepHeld(true);
      // Noted again after the answer: a check made before the order arrived still found the task running, and undid it.
      pause({ final: () => keepHeld(true) });
    },
    goOn() {
      if (!panel.isBusy()) check(true);
    },
    /** The panel stays if the task couldn't be paused. */
    pause() {
      if (isEnding) return;
      keepEnding(true);
      const stay = () => keepEnding(false);
      pause({
        success: paused,
        fail({ message }) {
          Toast.show(message);
          send({
            fetchName: 'AITaskDetail',
            params: { taskId, aiFlag: true },
            success: ({ status }) => (!status || Number(status) === aiTaskStatuses.running ? stay() : end()),
            fail: stay,
          });
        },
      });
    },
    /**
     * Called when the panel disappears: the task is paused, since nothing may phone unseen, unless it has already been
     * dealt with elsewhere.
     */
    leave() {
      if (isOver) return;
      if (store.getState().commonInfo.AITaskId !== taskId) return stop();
      pause({ fail: silent });
      end();
    },
  };
}
