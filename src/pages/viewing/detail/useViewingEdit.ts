import type { TakeLookEdit } from '@/api/record/viewing/takeLook';
import { Toast } from '@/api/toast';
import { useWrite } from '@/store/useWrite';

export type EditViewing = (change: Omit<TakeLookEdit, 'lookId'>) => void;

/** Changes what a viewing was about. */
export function useViewingEdit(lookId: string): EditViewing {
  const { write } = useWrite();
  return (change) =>
    write({
      fetchName: 'takeLookEdit',
      params: { lookId, ...change },
      success: () => Toast.show('操作成功'),
    });
}
