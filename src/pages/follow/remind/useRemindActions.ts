import { remindStatuses } from '@/api/record/follow/reminder';
import { useWrite } from '@/store/useWrite';

/** Completes or deletes a reminder after a question. */
export function useRemindActions() {
  const { write } = useWrite();
  return {
    complete(remindNo: string) {
      write({
        ask: { title: '完成提醒', message: '确认完成后，将自动关闭提醒', okText: '完成' },
        fetchName: 'editRemind',
        params: { remindNo, remindStatus: remindStatuses.completed },
      });
    },
    remove(remindNo: string) {
      write({
        ask: { title: '删除提醒', message: '确认删除该提醒？', okText: '删除' },
        fetchName: 'deleteRemind',
        params: { remindNo },
      });
    },
  };
}
