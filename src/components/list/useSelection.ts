/*
 * Keeps a list's chosen rows as copies and compares them by `idKey`, so a reloaded row with the
 * same id still counts as chosen.
 */
import { useState } from 'react';
import { useKeptState } from '@/components/ui/dialog/useKeptState';

export type SelectMode = 'single' | 'multiple';

/** The chosen rows of a list, in the order in which they were chosen. */
export function useSelection<Row extends object>(selectMode: SelectMode | undefined, idKey: keyof Row) {
  const [mode, setMode] = useState(selectMode);
  const [selected, setSelected] = useKeptState<Row[]>('selected', []);
  // Setting state while rendering makes React render again at once, so rows chosen in the old mode
  // aren't shown.
  if (mode !== selectMode) {
    setMode(selectMode);
    setSelected([]);
  }

  const toggle = (row: Row) =>
    setSelected((chosen) => {
      // With a and b chosen, toggling a leaves [b], which is shorter, so a was chosen and is now
      // dropped.
      const others = chosen.filter((other) => other[idKey] !== row[idKey]);
      if (others.length < chosen.length) return others;
      return selectMode === 'single' ? [{ ...row }] : [...chosen, { ...row }];
    });
  return { selected, keys: new Set<unknown>(selected.map((row) => row[idKey])), toggle, select: setSelected };
}
