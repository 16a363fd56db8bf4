/*
 * Keeps a firm's dictionaries and categories in one flat list and answers requests to read, add
 * and change them. Levels are linked by pid alone, with 0 for the top, so children are found by
 * searching that list. Changes are made in the stored list itself, and an entry added or changed
 * below another also stamps its parent with the user and time.
 */
import { platformCompanyId } from '@/api/appConfig';
import { type KvDict, kvTypes } from '@/api/record/setting/kvDict';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { categories } from './categories';
import { dictionaryEntries } from './dictionaryEntries';

/** Dictionaries and their entries, each dictionary before its own. */
export const dictionaryOf = records((firm): KvDict[] => {
  const time = timeText(firm.openedAt - day * 400);
  // The first employee of the platform counts as the one who wrote the entries; without one the
  // field stays undefined.
  const updateId = firm.employees.find(({ companyId }) => companyId === platformCompanyId)?.employeeId;
  const stored = { kvType: kvTypes.field, validStatus: 0, createTime: time, updateTime: time, updateId } as const;
  const dictionaries = dictionaryEntries.flatMap(([pid, title, entries]) => [
    { id: pid, pid: '0', name: title, ...stored },
    ...entries.split(' ').map((entry, sort) => {
      // An entry may carry its own id at its end: a name followed by KV and digits is split into
      // the two. Otherwise the id is that of the dictionary plus the position, so the third entry
      // gets the ending 03.
      const [, name = entry, id = `${pid}${String(sort + 1).padStart(2, '0')}`] = entry.match(/^(.*?)(KV\d+)?$/) ?? [];
      return { id, pid, name, sort, ...stored };
    }),
  ]);
  // The category is spread last, so that its own kvType wins over the field kind in stored.
  return [...dictionaries, ...categories.map((category) => ({ ...stored, ...category }))];
});

/**
 * Groups the ids by parent, so that drawing an entry at random needn't search the whole list.
 */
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

/**
 * Gives undefined for an unknown id, and for one without the prefix it does so without a search.
 */
export function dictionaryName(id: string, firm: Firm) {
  const found = id.startsWith('KV') && dictionaryOf(firm).find((entry) => entry.id === id);
  return found ? { name: found.name } : undefined;
}

/** The entries below another; for categories also whether further ones stand below them. */
function childrenOf(pid: string, firm: Firm): KvDict[] {
  const found = dictionaryOf(firm).filter((entry) => entry.pid === pid);
  // Categories are copied before isChildren is added. The flag is thus worked out anew at each
  // request and never stored, and a child added in between shows at once.
  return found.map((entry) =>
    entry.kvType === kvTypes.field
      ? entry
      : { ...entry, isChildren: dictionaryOf(firm).some((other) => other.pid === entry.id) },
  );
}

export const dictionary: Operations = {
  fetchKvChildren: ({ params, firm }) => childrenOf(params.pid, firm),
  fetchKvList({ params, firm }) {
    // Only top entries are counted and paged; children are then attached just to those on the
    // page.
    const found = page(childrenOf('0', firm), params, { oneOf: ['kvType'], text: { fuzzy: ['name'] } });
    return { ...found, records: found.records.map((one) => ({ ...one, children: childrenOf(one.id, firm) })) };
  },
  fetchKvDetail: ({ params, firm }) => ({ ...kvOf(params.id, firm), children: childrenOf(params.id, firm) }),
  addKv({ params, user, firm }) {
    const id = firm.newId('KV');
    const time = timeText();
    const stored = { kvType: params.kvType, createTime: time, updateTime: time, updateId: user.employeeId };
    const { pid = '0', children = [], ...entry } = params;
    // Looking up the parent comes before the push, so an unknown pid is refused with nothing
    // added.
    if (pid !== '0') touch(kvOf(pid, firm), user);
    // The order of the spreads matters: a validStatus that is sent replaces the 0, while id, times
    // and user can't be set from outside.
    dictionaryOf(firm).push({ validStatus: 0, ...entry, ...stored, id, pid });
    // Children get new ids and take the kind and times of their parent, whatever was sent with
    // them.
    for (const child of children)
      dictionaryOf(firm).push({ ...child, ...stored, id: firm.newId('KV'), pid: id, validStatus: 0 });
    return id;
  },
  updateKv({ params, user, firm }) {
    const changed = kvOf(params.id, firm);
    // Fields that aren't sent keep their values. The stamp follows, so that it overrides a time or
    // user among the params.
    Object.assign(changed, params);
    touch(changed, user);
    if (changed.pid !== '0') touch(kvOf(changed.pid, firm), user);
  },
};

function kvOf(id: string, firm: Firm) {
  const found = dictionaryOf(firm).find((one) => one.id === id);
  if (!found) throw new Refusal(40040, '字典不存在');
  return found;
}

const touch = (changed: KvDict, { employeeId }: Employee) =>
  Object.assign(changed, { updateId: employeeId, updateTime: timeText() });
