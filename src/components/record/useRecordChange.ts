import { useEffect, useRef } from 'react';
import type { SignalKey, SignalValue } from '@/store/signals';
import { useRefreshListener } from '@/store/useRefreshListener';

/** The search index behind the lists knows of a change a little later than the record itself. */
const indexedAfter = 2000;

/** Tells a list of changed records once it can read them anew; what only detail pages show doesn't concern it. */
export function useRecordChange<Key extends SignalKey>(key: Key, handler: (value: SignalValue<Key>) => void) {
  useLateSignal(key, indexedAfter, (value) => {
    if (typeof value !== 'object' || !('detailOnly' in value)) handler(value);
  });
}

/** Calls `handler` for each signal, `delay` milliseconds after it was sent, as long as the screen is open. */
export function useLateSignal<Key extends SignalKey>(
  key: Key,
  delay: number,
  handler: (value: SignalValue<Key>) => void,
) {
  const latest = useRef(handler);
  const waiting = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => {
    const timers = waiting.current;
    return () => timers.forEach(clearTimeout);
  }, []);

  useRefreshListener(key, (value) => {
    waiting.current.add(setTimeout(() => latest.current(value), delay));
  });
}
