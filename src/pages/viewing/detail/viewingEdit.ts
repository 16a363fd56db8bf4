import type { TakeLookDetail, TakeLookEdit } from '@/api/record/viewing/takeLook';
import { Toast } from '@/api/toast';
import { emitRefresh } from '@/store/emitRefresh';
import { readFirst } from '@/store/readFirst';
import { isEditable } from '../isEditable';

/** Somebody has taken a step of the approval since the page was loaded. */
export function tellChanged() {
  Toast.show('审批状态已变更，请确认后再操作');
  emitRefresh('takelook');
}

/** What to write for a change of a viewing, worked out of how it is now: once it is submitted, nothing changes any more. */
export const viewingEdit = (lookId: string, change: (now: TakeLookDetail) => Omit<TakeLookEdit, 'lookId'>) => ({
  fetchName: 'takeLookEdit' as const,
  params: { lookId },
  readFirst: readFirst('takeLookDetail', { lookId }, (now) => {
    if (isEditable(now)) return change(now);
    tellChanged();
    return undefined;
  }),
  success: () => Toast.show('操作成功'),
});
