import { useState } from 'react';
import type { LoadedRecord } from './useRecord';

/**
 * For a `SortableList` that saves each drop at once: the new order shows until the records are there anew, and no row
 * moves before, since the next order builds on the stored one.
 */
export function useDroppedOrder<Row>(record: LoadedRecord<unknown>, stored: Row[] = []) {
  const { data, loading, error } = record;
  const [dropped, setDropped] = useState<{ data: unknown; rows: Row[] }>();
  const order = dropped?.data === data ? dropped?.rows : undefined;
  return {
    rows: order ?? stored,
    drop: (rows: Row[]) => setDropped({ data, rows }),
    isSettled: !order && !loading,
    /** The records couldn't be loaded, or not anew. */
    isStuck: (Boolean(order) || !data) && error !== undefined && !loading,
  };
}
