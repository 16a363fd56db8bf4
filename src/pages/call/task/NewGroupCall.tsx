import { useRef, useState } from 'react';
import { type TaskTargets, taskTargets } from '@/api/record/call/callTask';
import { Toast } from '@/api/toast';
import { CreateGroupCallTaskDialog, type GroupCallTaskHandle } from '@/components/call/group/CreateGroupCallTaskDialog';
import { ActionSheet } from '@/components/ui/dialog/ActionSheet';
import { TargetPicker } from './TargetPicker';

interface NewGroupCallProps {
  visible: boolean;
  onClose(): void;
}

/** Asks whom a new group call is for, and makes its task. */
export function NewGroupCall({ visible, onClose }: NewGroupCallProps) {
  const [type, setType] = useState<TaskTargets>(taskTargets.customers);
  const [picking, setPicking] = useState(false);
  const dialog = useRef<GroupCallTaskHandle>(null);

  const pick = (of: TaskTargets) => {
    setType(of);
    setPicking(true);
  };
  return (
    <>
      <ActionSheet
        visible={visible}
        title="群呼任务呼叫对象"
        message="请选择任务呼叫的对象"
        options={[
          { label: '客户', run: () => pick(taskTargets.customers) },
          { label: '二手房', run: () => pick(taskTargets.owners) },
        ]}
        onClose={onClose}
      />
      <TargetPicker
        type={type}
        visible={picking}
        onClose={() => setPicking(false)}
        onConfirm={(numbers) => dialog.current?.open(numbers, undefined, undefined, type === taskTargets.owners)}
      />
      <CreateGroupCallTaskDialog ref={dialog} handleSuccess={() => Toast.show('创建成功')} />
    </>
  );
}
