import { useEffect, useRef } from 'react';
import { update } from './section/systemInfo';
import type { SignalKey, SignalValue } from './signals';
import { store, useAppState } from './store';

/** Hears a signal once; every component that listens when it is sent hears it, covered screens too. */
export function useRefreshListener<Key extends SignalKey>(key: Key, handler?: (value: SignalValue<Key>) => void) {
  const value = useAppState(({ systemInfo }) => systemInfo[key]);
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => {
    if (!value) return;
    latest.current?.(value as SignalValue<Key>);
    // A signal that the handler itself sent waits for the next round.
    if (store.getState().systemInfo[key] === value) store.dispatch(update({ [key]: false }));
  }, [key, value]);
}
