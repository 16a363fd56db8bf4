import { useRef } from 'react';
import { type RecallKind, recallKinds } from '@/api/record/call/callTask';
import { blacklisted, type GroupCallTask, groupCallFinished } from '@/api/record/call/groupCall';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { pageQuery } from '@/components/list/pageQuery';
import type { BlockedActionHandle } from '@/components/record/BlockedActionNotice';
import { emitRefresh } from '@/store/emitRefresh';
import { type ReadFirst, readFirst } from '@/store/readFirst';
import { type DidCallInfo, updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useWrite } from '@/store/useWrite';
import { calledNow } from './calledNow';
import { missingFollows } from './missingFollows';

/** Asked for the next number of a finished task, the backend would start that task again. */
const unlessFinished = (taskNo: string): ReadFirst<object | undefined> => ({
  // It can only have finished a short time ago, so it is among the finished tasks that changed last.
  ...readFirst(
    'DIDTaskList',
    pageQuery({ employeeId: session.selfEmpId, taskStatus: groupCallFinished }, { page: 1, size: 99 }),
    ({ records = [] }) => {
      if (!records.some((task) => task.taskNo === taskNo)) return {};
      Toast.show('该任务已全部拨打完毕');
      emitRefresh('task');
    },
  ),
  isCheck: true,
});

const shown = () => store.getState().commonInfo.didCallInfo ?? false;
const show = (didCallInfo: DidCallInfo | false) => store.dispatch(updateInfo({ didCallInfo }));

/**
 * Calls the numbers of a group call one after the other, and shows in its panel who is being called. Until the backend
 * has answered, the panel names nobody: the next customer may already be speaking, and notes about them mustn't be
 * saved for the one before.
 */
export function useGroupCall(writeFollow: (myCustomerNo: string) => void) {
  const notice = useRef<BlockedActionHandle>(null);
  const { write, writing } = useWrite();

  const call = (task: Pick<GroupCallTask, 'taskNo' | 'resourceNo'>, recall?: RecallKind) => {
    const { taskNo } = task;
    const before = shown();
    const unknown = before && { ...before, customer: undefined };
    show(unknown);
    write({
      fetchName: 'operateDIDTask',
      params: { taskNo, type: recall ?? recallKinds.all },
      readFirst: recall ? undefined : unlessFinished(taskNo),
      success(answer, names) {
        Toast.show(Number(answer.code) === blacklisted ? '该客户为黑名单客户，无法呼叫' : '正在呼叫');
        const isClosed = before && before.taskNo === taskNo && !shown();
        if (!isClosed) show(calledNow(task, answer, names));
      },
      fail(refusal) {
        const blocked = missingFollows(refusal, writeFollow);
        if (blocked) return notice.current?.show(blocked);
        Toast.show(refusal.message);
        show(false);
      },
      // Nobody else has been called.
      final: () => shown() === unknown && show(before),
    });
  };
  return {
    /** For the `BlockedActionNotice` that tells which follow-ups are missing. */
    notice,
    /** Calls the next number, or begins a finished task again with those that `recall` names. */
    call,
    /** An earlier call has no answer yet; another one wouldn't be sent. */
    busy: writing,
  };
}
