import { remindStatuses } from '@/api/record/follow/reminder';
import { Toast } from '@/api/toast';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';

/** Completes or deletes a reminder after a question. */
export function useRemindActions() {
  const { write } = useWrite();
  const confirm = useConfirm();
  const success = () => Toast.show('操作成功');
  return {
    async complete(remindNo: string) {
      if (await confirm({ title: '完成提醒', message: '确认完成后，将自动关闭提醒', okText: '完成' }))
        write({ fetchName: 'editRemind', params: { remindNo, remindStatus: remindStatuses.completed }, success });
    },
    async remove(remindNo: string) {
      if (await confirm({ title: '删除提醒', message: '确认删除该提醒？', okText: '删除' }))
        write({ fetchName: 'deleteRemind', params: { remindNo }, success });
    },
  };
}
