import type { KvDict, KvEntryText } from '@/api/record/setting/kvDict';

/** An entry of a dictionary as it is edited. */
export interface KvEntry {
  /** Missing for an entry that was never stored. */
  id?: string;
  name: string;
  from?: string;
  to?: string;
}

export function entryOf({ id, name, intervalValue }: KvDict): KvEntry {
  const [from, to] = intervalValue?.split('|') ?? [];
  return { id, name, from, to };
}

export const sentEntry = ({ name, from, to }: KvEntry): KvEntryText => ({
  name,
  ...(from && to && { intervalValue: `${from}|${to}` }),
});
