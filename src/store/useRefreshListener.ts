import { useEffect, useRef } from 'react';
import { update } from './section/systemInfo';
import type { SignalKey, SignalValue } from './signals';
import { store, useAppState } from './store';

/** Calls the handler once for each signal sent, in every mounted component that listens, also on covered screens. */
export function useRefreshListener<Key extends SignalKey>(key: Key, handler?: (value: SignalValue<Key>) => void) {
  const value = useAppState(({ systemInfo }) => systemInfo[key]);
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => {
    if (!value) return;
    latest.current?.(value as SignalValue<Key>);
    // A signal that the handler itself sent is left for the next render.
    if (store.getState().systemInfo[key] === value) store.dispatch(update({ [key]: false }));
  }, [key, value]);
}
