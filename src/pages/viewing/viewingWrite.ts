import type { TakeLookDetail, TakeLookEdit } from '@/api/record/viewing/takeLook';
import { Toast } from '@/api/toast';
import { emitRefresh } from '@/store/emitRefresh';
import { type ReadFirst, readFirst } from '@/store/readFirst';
import { isEditable } from './isEditable';

type Change = Omit<TakeLookEdit, 'lookId'>;

/** Reads a viewing before a write. If its approval has taken another step, `change` returns nothing to write. */
export const viewingNow = (lookId: string, change: (now: TakeLookDetail) => Change | undefined) =>
  readFirst('takeLookDetail', { lookId }, (now) => {
    const changed = change(now);
    if (changed) return changed;
    Toast.show('审批状态已变更，请确认后再操作');
    emitRefresh('takelook');
  });

/**
 * The `readFirst` of every write to a viewing: once it is submitted, nothing changes any more. Only recordings are still
 * handed in, since they may end later.
 */
export const whileEditable = (lookId: string): ReadFirst<object | undefined> => ({
  ...viewingNow(lookId, (now) => (isEditable(now) ? {} : undefined)),
  isCheck: true,
});

/** Parameters for `write` that change a viewing as it is stored by then. */
export const viewingEdit = (lookId: string, change: (now: TakeLookDetail) => Change) => ({
  fetchName: 'takeLookEdit' as const,
  params: { lookId },
  readFirst: viewingNow(lookId, (now) => (isEditable(now) ? change(now) : undefined)),
});
