import { useRef, useState } from 'react';
import type { ListHandle } from '@/components/list/List';

/**
 * The ticked rows of a list, in the order in which they were ticked, to be changed all at once: `list` is for the
 * `List`, `bar` for the `BatchActionBar`. A list that starts again has none.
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
    /** After a change: the list stays where it is, and nothing is ticked any more. */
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
