import { useEffect, useSyncExternalStore } from 'react';
import type { OptionItem } from '@/api/record/option';
import { request } from '@/api/request';
import { readList } from '@/api/value/readJson';

/** Children of dictionary entries, by the entry's id; kept as long as the app runs. */
const known = new Map<string, OptionItem[]>();
const pending = new Set<string>();
/** Dictionaries whose last load has failed. */
const failed = new Set<string>();
const againAfter = 10_000;
/** When each was last loaded: a form that opens right afterwards needs no second request. */
const answered = new Map<string, number>();
const freshFor = 5000;
/** Dictionaries that were changed while an answer was on its way, which may not know of it. */
const changed = new Set<string>();
const listeners = new Set<() => void>();

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * Loads the entries again, and draws them wherever they are shown. With `isChanged`, after a write, a request that is
 * already running is followed by a second one.
 */
export function loadKvOptions(kvKey: string, isChanged = false) {
  if (pending.has(kvKey)) {
    if (isChanged) changed.add(kvKey);
    return;
  }
  const isFresh = Date.now() - (answered.get(kvKey) ?? 0) < freshFor;
  if (isFresh && !isChanged && known.get(kvKey)?.length) return;
  pending.add(kvKey);
  request({
    fetchName: 'fetchKvChildren',
    params: { pid: kvKey },
    isRead: true,
    // Anything but a list would keep every form from being drawn until the app is restarted.
    success: (entries) => known.set(kvKey, readList<OptionItem>(entries)),
    // Only the first failure shows a message.
    fail: failed.has(kvKey) ? () => {} : undefined,
    final(ok) {
      pending.delete(kvKey);
      if (ok) answered.set(kvKey, Date.now());
      if (ok) failed.delete(kvKey);
      else failed.add(kvKey);
      // After a failure the list is empty, so that nothing waits for it any more. As it is a new list, `useKvOptions`
      // draws again and plans the next try.
      if (!known.get(kvKey)?.length) known.set(kvKey, []);
      for (const listener of listeners) listener();
      if (changed.delete(kvKey)) loadKvOptions(kvKey, true);
    },
  });
}

/** The entries of a dictionary; nothing while the first answer is on its way. After a failure it is asked for again. */
export function useKvOptions(kvKey?: string): OptionItem[] | undefined {
  const options = useSyncExternalStore(listen, () => (kvKey ? known.get(kvKey) : undefined));
  useEffect(() => {
    if (kvKey && !known.get(kvKey)?.length) loadKvOptions(kvKey);
  }, [kvKey]);
  useEffect(() => {
    if (!kvKey || options?.length || !failed.has(kvKey)) return;
    const timer = setTimeout(() => loadKvOptions(kvKey), againAfter);
    return () => clearTimeout(timer);
  }, [kvKey, options]);
  return options;
}
