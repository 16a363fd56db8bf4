import { useRef, useState } from 'react';
import type { ListHandle } from '@/components/list/List';

/**
 * The ticked rows of a list, in the order of ticking, for changing them all at once. `list` are props for the `List`,
 * `bar` for the `BatchActionBar`. When the list is refreshed, nothing stays ticked.
 */
export function useBatch<Row extends { id: string }>() {
  const list = useRef<ListHandle<Row>>(null);
  const [selected, setSelected] = useState<Row[]>([]);
  const [loaded, setLoaded] = useState(0);
  const isSelected = ({ id }: Row) => selected.some((row) => row.id === id);
  return {
    selected,
    isSelected,
    toggle: (row: Row) =>
      setSelected(isSelected(row) ? selected.filter(({ id }) => id !== row.id) : [...selected, row]),
    /** To be called after a change: reloads the rows in place, and unticks them. */
    reload() {
      setSelected([]);
      list.current?.reload();
    },
    list: {
      ref: list,
      handleTotalCount: setLoaded,
      handleFetch: (kind: 'refresh' | 'load') => kind === 'refresh' && setSelected([]),
    },
    bar: {
      loaded,
      selected: selected.length,
      selectAll: () => setSelected(list.current?.getAll() ?? []),
      clear: () => setSelected([]),
    },
  };
}
