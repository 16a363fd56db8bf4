import { useConfirm } from '@/components/ui/dialog/useConfirm';

/** Asks whether a task is to go. The backend keeps every task, so nothing follows. */
export function useRemoveTask() {
  const confirm = useConfirm();
  return ({ taskName }: { taskName?: string }) =>
    void confirm({
      title: '移除任务',
      message: `确认要把任务【${taskName || '—'}】移除？`,
      okText: '移除',
    });
}
