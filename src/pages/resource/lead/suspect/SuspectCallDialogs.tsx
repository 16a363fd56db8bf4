/*
 * Leads from a set of chosen customers to a group call in two steps. `open` on the handle shows
 * the creation dialog; its success stores the task number and raises the question whether to call
 * now. The agent then either goes to the `AICall` screen or starts calling at once through
 * `useGroupCall`.
 */
import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { LeadDetail } from '@/api/record/resource/lead';
import { CreateGroupCallTaskDialog, type GroupCallTaskHandle } from '@/components/call/group/CreateGroupCallTaskDialog';
import { useGroupCall } from '@/components/call/useGroupCall';
import { BlockedActionNotice } from '@/components/record/BlockedActionNotice';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import type { Navigation } from '@/components/ui/screen/route';

export interface SuspectCallHandle {
  open(myCustomerNos: string[]): void;
}

interface SuspectCallDialogsProps {
  ref?: Ref<SuspectCallHandle>;
  info: Pick<LeadDetail, 'resourceNo' | 'houseName'>;
  /** Called when the first customer is being phoned. */
  onCall(): void;
}

/** Makes a group-call task of customers who may be the visitor, and begins to call them if the agent likes. */
export function SuspectCallDialogs({ ref, info, onCall }: SuspectCallDialogsProps) {
  const { resourceNo, houseName } = info;
  const navigation = useNavigation<Navigation>();
  const creation = useRef<GroupCallTaskHandle>(null);
  // Kept in state because the call starts only when the second dialog is confirmed; it is empty
  // until a task was created.
  const [taskNo, setTaskNo] = useState('');
  const [asking, setAsking] = useState(false);
  const { notice, call } = useGroupCall((myCustomerNo) => navigation.push('WriteFollow', { myCustomerNo }));
  // Has no dependency list, so the handle is renewed on each render and `open` uses the current
  // `resourceNo` and `houseName`.
  useImperativeHandle(ref, () => ({ open: (numbers) => creation.current?.open(numbers, resourceNo, houseName) }));

  return (
    <>
      <CreateGroupCallTaskDialog
        ref={creation}
        handleSuccess={(created) => {
          setTaskNo(created);
          setAsking(true);
        }}
      />
      <ConfirmDialog
        visible={asking}
        title="任务创建成功，是否立即拨打？"
        message="进入任务列表后，需手动开启拨打"
        cancelText="进入任务列表"
        okText="立即拨打"
        onClose={(_, cause) => {
          setAsking(false);
          // This way pushes `AICall` and keeps the present screen beneath it, whereas `onCancel`
          // replaces the present screen.
          if (cause === 'mark') navigation.push('AICall');
        }}
        onCancel={() => navigation.replace('AICall')}
        onConfirm={() => {
          setAsking(false);
          // Runs before `call`, in the same tap, so the parent hears of it before the call is
          // requested.
          onCall();
          call({ taskNo, resourceNo });
        }}
      />
      <BlockedActionNotice ref={notice} navigation={navigation} />
    </>
  );
}
