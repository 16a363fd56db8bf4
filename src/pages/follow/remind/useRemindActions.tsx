/*
 * Asks before a reminder is completed or deleted. `complete` and `remove` only note the action
 * with its number and open the one shared dialog; the write starts when the user confirms. The
 * caller has to render the returned `dialog`, or no question appears and nothing is written.
 */
import { useState } from 'react';
import { Toast } from '@/api/toast';
import { useWrite } from '@/api/useWrite';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import { emitRefresh } from '@/store/emitRefresh';
import { completed } from './reminderTexts';

interface Asked {
  action: 'complete' | 'remove';
  remindNo: string;
}

const questions = {
  complete: { title: '完成提醒', message: '确认完成后，将自动关闭提醒', okText: '完成' },
  remove: { title: '删除提醒', message: '确认删除该提醒？', okText: '删除' },
};

/** Completes or deletes a reminder after a question; whoever shows reminders hears of it. */
export function useRemindActions() {
  const [asked, setAsked] = useState<Asked>();
  // Separate from `asked`, so closing the dialog doesn't swap its texts: clearing `asked` would
  // turn a delete question into the complete one.
  const [visible, setVisible] = useState(false);
  const { write } = useWrite();

  const ask = (action: Asked['action']) => (remindNo: string) => {
    setAsked({ action, remindNo });
    setVisible(true);
  };
  const confirm = () => {
    setVisible(false);
    if (!asked) return;
    const { action, remindNo } = asked;
    const success = () => {
      Toast.show('操作成功');
      emitRefresh('remind');
    };
    // Both writes share `success`, so neither toast nor refresh comes before the write has
    // succeeded.
    if (action === 'remove') write({ fetchName: 'deleteRemind', params: { remindNo }, success });
    else write({ fetchName: 'editRemind', params: { remindNo, remindStatus: completed }, success });
  };
  const dialog = (
    <ConfirmDialog
      {...questions[asked?.action ?? 'complete']}
      visible={visible}
      danger={asked?.action === 'remove'}
      onConfirm={confirm}
      onClose={() => setVisible(false)}
    />
  );
  return { complete: ask('complete'), remove: ask('remove'), dialog };
}
