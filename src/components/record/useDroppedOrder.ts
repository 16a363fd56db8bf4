import { useState } from 'react';
import type { LoadedRecord } from './useRecord';

/**
 * For a `SortableList` that saves each drop at once: the new order shows until the records are loaded again. Before
 * that no row can be moved, since the next order builds on the stored one.
 */
export function useDroppedOrder<Row>(record: LoadedRecord<unknown>, stored: Row[] = []) {
  const { data, loading, error } = record;
  const [dropped, setDropped] = useState<{ data: unknown; rows: Row[] }>();
  const order = dropped?.data === data ? dropped?.rows : undefined;
  return {
    rows: order ?? stored,
    drop: (rows: Row[]) => setDropped({ data, rows }),
    isSettled: !order && !loading,
    /** Loading the records has failed, at first or after a drop. */
    isStuck: (Boolean(order) || !data) && error !== undefined && !loading,
  };
}
