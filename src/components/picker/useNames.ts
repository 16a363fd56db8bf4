import { useEffect, useSyncExternalStore } from 'react';
import type { Names } from '@/api/record/names';
import { type RequestOptions, request } from '@/api/request';

const againAfter = 15_000;

/** Kept as long as the app runs; an id that nobody knows has an empty record. */
let known: Names = {};
const pending = new Set<string>();
const listeners = new Set<() => void>();

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * The names of places, and of dictionary entries, departments and employees (ids that begin with KV, DP, EP). A name
 * that can't be loaded is requested again for as long as it is needed. `token` authorises the request before sign-in.
 */
export function useNames(ids: readonly string[], token?: string): Names {
  const names = useSyncExternalStore(listen, () => known);
  const missing = ids.filter((id) => id && !names[id]).join('|');
  useEffect(() => {
    if (!missing) return;
    load(missing.split('|'), { token });
    const timer = setInterval(() => load(missing.split('|'), { token, fail: () => {} }), againAfter);
    return () => clearInterval(timer);
  }, [missing, token]);
  return names;
}

function load(wanted: string[], options: Pick<RequestOptions, 'token' | 'fail'>) {
  const ids = wanted.filter((id) => !pending.has(id));
  if (!ids.length) return;
  for (const id of ids) pending.add(id);
  const common = {
    ...options,
    isRead: true,
    success(found: Names) {
      known = { ...known, ...Object.fromEntries(ids.map((id) => [id, found[id] ?? {}])) };
    },
    final() {
      for (const id of ids) pending.delete(id);
      for (const listener of listeners) listener();
    },
  };
  const other = ids.filter((id) => /^(KV|DP|EP)/.test(id));
  const places = ids.filter((id) => !other.includes(id));
  if (!other.length) return request({ ...common, fetchName: 'translateCode', params: places });
  const translateObj = JSON.stringify({ cityCode: places.join('|'), other: other.join('|') });
  request({ ...common, fetchName: 'translate', params: { translateObj } });
}
