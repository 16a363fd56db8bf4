import { useLeave } from '@/components/ui/screen/leave/useLeave';
import type { LoadedRecord } from './useRecord';

/** For a page whose record can be deleted: `deleted` closes it, and stops reloading `records`, which would fail. */
export function useDeleted(goBack: () => void, ...records: readonly Pick<LoadedRecord<unknown>, 'stop'>[]) {
  const { leave, leaving } = useLeave();
  const deleted = () => {
    for (const { stop } of records) stop();
    leave(goBack);
  };
  return { deleted, leaving };
}
