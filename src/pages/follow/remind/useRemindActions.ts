import { remindStatuses } from '@/api/record/follow/reminder';
import { useWrite } from '@/store/useWrite';

/**
 * Completes or deletes a reminder after a question. That names the customer where a list tells it: the row that was meant
 * may have moved just then.
 */
export function useRemindActions() {
  const { write } = useWrite();
  return {
    complete(remindNo: string, name?: string) {
      write({
        ask: { title: titled('完成提醒', name), message: '确认完成后，将自动关闭提醒', okText: '完成' },
        fetchName: 'editRemind',
        params: { remindNo, remindStatus: remindStatuses.completed },
      });
    },
    remove(remindNo: string, name?: string) {
      write({
        ask: { title: titled('删除提醒', name), message: '确认删除该提醒？', okText: '删除' },
        fetchName: 'deleteRemind',
        params: { remindNo },
      });
    },
  };
}

const titled = (title: string, name?: string) => (name ? `${title}：${name}` : title);
