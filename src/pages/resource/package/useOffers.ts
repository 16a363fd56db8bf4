/*
 * Loads one kind of offer page by page and publishes the list once the last page is in. The state
 * carries the type it belongs to, so data of another kind is never returned.
 */
import { useEffect, useRef, useState } from 'react';
import type { ResourcePackageConfig, ScopeType } from '@/api/record/resource/packages';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';

interface Offers {
  type: ScopeType;
  data?: ResourcePackageConfig[];
  error?: string;
  loading: boolean;
}

const size = 99;

/** Loads all pages of the offers for cities, or for companies, before it answers any. */
export function useOffers(type: ScopeType) {
  const [offers, setOffers] = useState<Offers>({ type, loading: true });
  const cancelFlag = useRef<CancelFlag>({});

  const load = () => {
    // Keeps earlier data of the same type during a reload or after a failure, and drops that of
    // another type.
    const keep = (change: Partial<Offers>) =>
      setOffers((kept) => ({ ...(kept.type === type ? kept : {}), type, loading: false, ...change }));
    const loadFrom = (current: number, before: ResourcePackageConfig[]) =>
      request({
        fetchName: 'resourceConfig',
        params: { type, current, size },
        translateKeys: ['typeId'],
        cancelFlag: cancelFlag.current,
        success({ records = [], total = 0 }) {
          // An offer that was added meanwhile pushes others onto the next page.
          const known = new Set(before.map(({ id }) => id));
          const data = [...before, ...records.filter(({ id }) => !known.has(id))];
          // With a total of 200 and 99 a page, 99 and 198 fall short, so a third page is loaded.
          // An empty page also ends the loop.
          if (records.length && current * size < total) loadFrom(current + 1, data);
          else keep({ data, error: undefined });
        },
        fail({ message }) {
          Toast.failedLoad(message);
          keep({ error: message });
        },
      });
    keep({ loading: true });
    loadFrom(1, []);
  };

  // Lets `refresh` run the load of the latest render, and so with the current type.
  const latest = useRef(load);
  useEffect(() => {
    latest.current = load;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another kind has other offers
  useEffect(() => latest.current(), [type]);
  useEffect(() => () => cancelFlag.current.cancel?.(), []);

  // Right after a change of type the state still holds the former kind, which is reported as
  // loading.
  const { data, error, loading } = offers.type === type ? offers : { loading: true };
  return { data, error, loading, refresh: () => latest.current() };
}
