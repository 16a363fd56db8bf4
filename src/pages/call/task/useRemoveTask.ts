import { useConfirm } from '@/store/useConfirm';

/** Asks whether to delete a task. Nothing follows, since the backend can't delete any. */
export function useRemoveTask() {
  const confirm = useConfirm();
  return ({ taskName }: { taskName?: string }) =>
    void confirm({
      title: '移除任务',
      message: `确认要把任务【${taskName || '—'}】移除？`,
      okText: '移除',
    });
}
