import type { OptionItem } from '@/api/record/option';
import type { Operations } from '../../backend/operation';
import { records } from '../../backend/records';
import type { Firm } from '../../firm';
import { pick } from '../../pictures/randomBy';
import { dictionaryEntries } from './dictionaryEntries';

interface DictionaryEntry extends OptionItem {
  /** The dictionary it belongs to; "0" for a dictionary itself. */
  pid: string;
}

export const dictionaryOf = records((): DictionaryEntry[] =>
  dictionaryEntries.flatMap(([pid, title, entries]) => [
    { id: pid, pid: '0', name: title },
    ...entries.split(' ').map((entry, i) => {
      const [, name = entry, id = `${pid}${String(i + 1).padStart(2, '0')}`] = entry.match(/^(.*?)(KV\d+)?$/) ?? [];
      return { id, pid, name };
    }),
  ]),
);

const entriesOf = records((firm) => {
  const ids = new Map<string, string[]>();
  for (const { id, pid } of dictionaryOf(firm)) ids.set(pid, [...(ids.get(pid) ?? []), id]);
  return ids;
});

/** Any entry of a dictionary. */
export function entryOf(firm: Firm, pid: string, random: () => number): string | undefined {
  const entries = entriesOf(firm).get(pid) ?? [];
  return pick(entries, random);
}

export function dictionaryName(id: string, firm: Firm) {
  const found = id.startsWith('KV') && dictionaryOf(firm).find((entry) => entry.id === id);
  return found ? { name: found.name } : undefined;
}

export const dictionary: Operations = {
  fetchKvChildren: ({ params, firm }) => dictionaryOf(firm).filter(({ pid }) => pid === params.pid),
};
