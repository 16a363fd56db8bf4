import { useRef } from 'react';
import type { RecallKind } from '@/api/record/call/callTask';
import { blacklisted, type GroupCallTask } from '@/api/record/call/groupCall';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import type { BlockedActionHandle } from '@/components/record/BlockedActionNotice';
import { type DidCallInfo, updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useWrite } from '@/store/useWrite';
import { calledNow } from './calledNow';
import { missingFollows } from './missingFollows';

const show = (didCallInfo: DidCallInfo | false) => store.dispatch(updateInfo({ didCallInfo }));

/** Calls the next number of a group call and shows in its panel who that is. */
export function useGroupCall(writeFollow: (myCustomerNo: string) => void) {
  const notice = useRef<BlockedActionHandle>(null);
  const { write, writing } = useWrite();

  const call = (task: Pick<GroupCallTask, 'taskNo' | 'resourceNo'>, type: RecallKind) => {
    const { taskNo } = task;
    const caller = session.selfEmpId;
    write({
      fetchName: 'operateDIDTask',
      params: { taskNo, type },
      success(answer, names) {
        Toast.show(Number(answer.code) === blacklisted ? '该客户为黑名单客户，无法呼叫' : '正在呼叫');
        // Another employee may have signed in meanwhile, and must not see whom this one has called.
        if (caller === session.selfEmpId) show(calledNow(task, answer, names));
      },
      fail(refusal) {
        const blocked = missingFollows(refusal, writeFollow);
        if (blocked) return notice.current?.show(blocked);
        Toast.show(refusal.message);
        // The call of another task goes on.
        const { didCallInfo } = store.getState().commonInfo;
        if (didCallInfo && didCallInfo.taskNo === taskNo) show(false);
      },
    });
  };
  return {
    /** For the `BlockedActionNotice` that tells which follow-ups are missing. */
    notice,
    call,
    /** An earlier call has no answer yet; another one wouldn't be sent. */
    busy: writing,
  };
}
