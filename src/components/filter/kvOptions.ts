import { useEffect, useSyncExternalStore } from 'react';
import type { OptionItem } from '@/api/record/option';
import { request } from '@/api/request';
import { readList } from '@/api/value/readJson';

/** Children of dictionary entries, by the entry's id; kept as long as the app runs. */
const known = new Map<string, OptionItem[]>();
const pending = new Set<string>();
/** Changed while an answer was on its way, which may not know it. */
const changed = new Set<string>();
const listeners = new Set<() => void>();

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Asks for the entries anew; who shows them follows. After a write `isChanged` makes sure that they know of it. */
export function loadKvOptions(kvKey: string, isChanged = false) {
  if (pending.has(kvKey)) {
    if (isChanged) changed.add(kvKey);
    return;
  }
  pending.add(kvKey);
  request({
    fetchName: 'fetchKvChildren',
    params: { pid: kvKey },
    // What were no list would keep every form from being drawn as long as the app runs.
    success: (entries) => known.set(kvKey, readList<OptionItem>(entries)),
    final() {
      pending.delete(kvKey);
      // After a failure there is nothing to show, but no longer anything to wait for.
      if (!known.has(kvKey)) known.set(kvKey, []);
      for (const listener of listeners) listener();
      if (changed.delete(kvKey)) loadKvOptions(kvKey);
    },
  });
}

/** The entries of a dictionary; nothing while the first answer is on its way. */
export function useKvOptions(kvKey?: string): OptionItem[] | undefined {
  const options = useSyncExternalStore(listen, () => (kvKey ? known.get(kvKey) : undefined));
  useEffect(() => {
    if (kvKey && !known.get(kvKey)?.length) loadKvOptions(kvKey);
  }, [kvKey]);
  return options;
}
