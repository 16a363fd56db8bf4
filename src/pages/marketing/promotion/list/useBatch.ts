import { useRef, useState } from 'react';
import type { ListHandle } from '@/components/list/List';
import type { SignalKey } from '@/store/signals';
import { useRefreshListener } from '@/store/useRefreshListener';

/**
 * The ticked rows of a list, in the order of ticking, for changing them all at once. `list` are props for the `List`,
 * `bar` for the `BatchActionBar`. After the signal `changed`, and when the list starts again, nothing is ticked
 * any more.
 */
export function useBatch<Row extends { id: string }>(changed: SignalKey) {
  const list = useRef<ListHandle<Row>>(null);
  const [selected, setSelected] = useState<Row[]>([]);
  const [loaded, setLoaded] = useState(0);
  const isSelected = ({ id }: Row) => selected.some((row) => row.id === id);
  const reload = () => list.current?.reload();
  useRefreshListener(changed, () => {
    setSelected([]);
    reload();
  });
  return {
    selected,
    isSelected,
    toggle: (row: Row) =>
      setSelected(isSelected(row) ? selected.filter(({ id }) => id !== row.id) : [...selected, row]),
    reload,
    list: {
      ref: list,
      handleTotalCount(count: number) {
        setLoaded(count);
        // What is changed next starts from the rows as they are by now.
        const rows = list.current?.getAll() ?? [];
        setSelected((ticked) => ticked.flatMap(({ id }) => rows.find((row) => row.id === id) ?? []));
      },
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
