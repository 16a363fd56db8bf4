import { partsOf } from '@/api/value/partsOf';
import { sameContent } from '@/api/value/sameContent';
import type { Lists } from '../listFields';

/** What an editor has made of a record. */
export interface Edit<Values> {
  /** What it was opened with, whatever the record holds by now. */
  opened: Partial<Values>;
  edited: Partial<Values>;
  /** What was sent before and got no answer: it may be stored. */
  tries?: readonly Partial<Values>[];
  /** Lists of texts and numbers needn't be named. */
  lists?: Lists<Values>;
}

type Fields = Record<string, unknown>;

/** The values that one field has had. */
interface Versions<Value = unknown> {
  edited: Value;
  /** What is stored by now. */
  stored: Value;
  opened: Value;
  /** What unanswered tries have sent. */
  tried: readonly Value[];
}

/**
 * A field that was emptied or switched off equals one that was never filled, and a number equals its text, since fields
 * turn numbers into texts.
 */
const same = (a: unknown, b: unknown) => sameContent(typed(a), typed(b));

function typed(value: unknown): unknown {
  if (typeof value === 'number') return String(value);
  // The two ends of a range are emptied one by one.
  const isEmpty = Array.isArray(value) ? value.every((item) => typed(item) === '') : value === false;
  return isEmpty ? '' : (value ?? '');
}

/**
 * The value with which an edited one is compared: the stored one if an unanswered try has put it there, else the one
 * that the editor was opened with.
 */
const startOf = (stored: unknown, opened: unknown, tried: readonly unknown[]) =>
  tried.some((one) => same(one, stored)) ? stored : opened;

/** What was changed, and what an unanswered try may have changed. */
export function changesOf<Values extends object>({ opened, edited, tries = [] }: Edit<Values>): Partial<Values> {
  const before = opened as Fields;
  const isChanged = ([field, value]: [string, unknown]) =>
    !same(value, before[field]) || tries.some((tried) => field in tried);
  return Object.fromEntries(Object.entries(edited).filter(isChanged)) as Partial<Values>;
}

/**
 * The record as it is `now` with nothing laid over it but what this edit has changed, so that it undoes nothing that
 * others have saved meanwhile.
 */
export function laidOver<Now extends object, Values extends object>(
  now: Now,
  edit: Edit<Values>,
): Now & Partial<Values> {
  const { tries = [], lists }: Edit<Values> = edit;
  const [stored, opened, edited] = [now as Fields, edit.opened as Fields, edit.edited as Fields];
  const result: Fields = { ...stored };
  for (const [field, value] of Object.entries(edited)) {
    const tried = tries.filter((one) => field in one).map((one) => (one as Fields)[field]);
    if (same(value, opened[field]) && !tried.length) continue;
    const key = lists?.[field as keyof Values];
    const versions: Versions = { edited: value, stored: stored[field], opened: opened[field], tried };
    if (typeof key === 'object' && key)
      result[field] = mergedRecords(versions as Versions<Fields[] | undefined>, key.backendId);
    else if (key ?? allOf(versions).some(isPlainList)) result[field] = mergedItems(versions, key);
    else if (!same(value, startOf(stored[field], opened[field], tried))) result[field] = value;
  }
  return result as Now & Partial<Values>;
}

/** Whether something stored holds all that was typed or sent of it. */
export const holds = (entry: unknown, sent: object) =>
  Object.entries(sent).every(([field, value]) => same(value, (entry as Fields)[field]));

/**
 * The entry that an unanswered try has added to a stored list or changed in it: it holds what was `sent`, and there was
 * none like it `before`.
 */
export const triedEntry = <Entry>(now: readonly Entry[], before: readonly unknown[], sent: readonly object[]) =>
  sent
    .map((tried) => {
      const alike = now.filter((entry) => holds(entry, tried));
      return alike.length > before.filter((entry) => holds(entry, tried)).length ? alike.at(-1) : undefined;
    })
    .find((entry) => entry !== undefined);

const allOf = ({ edited, stored, opened, tried }: Versions) => [edited, stored, opened, ...tried];

const isPlainList = (value: unknown) =>
  Array.isArray(value) && value.length > 0 && value.every((item) => typeof item !== 'object');

/** Merges lists of records. An unanswered try may have stored new ones, which have ids of the backend by now. */
function mergedRecords(versions: Versions<Fields[] | undefined>, id: string) {
  const { edited = [], stored = [], opened = [] } = versions;
  const tried = versions.tried.map((records = []) => records);
  /** The backend's ids of new records, by the ids that the editor has given them. */
  const backendIds = new Map<unknown, unknown>();
  // The newest first: another record may hold by now what an older try has sent of this one.
  for (const { [id]: own, ...sent } of [...tried].reverse().flat()) {
    const others = stored.filter((record) => ![...backendIds.values()].includes(record[id]));
    const found = [...opened, ...stored].every((record) => record[id] !== own) && triedEntry(others, opened, [sent]);
    if (found && !backendIds.has(own)) backendIds.set(own, found[id]);
  }
  const editorIds = new Map([...backendIds].map(([own, backend]) => [backend, own]));
  const withIds = (records: readonly Fields[], ids: Map<unknown, unknown>) =>
    records.map((record) => ({ ...record, [id]: ids.get(record[id]) ?? record[id] }));
  const merged = mergedItems({ edited, stored: withIds(stored, editorIds), opened, tried }, id) as Fields[];
  return withIds(merged, backendIds);
}

/** An edited list with what others have added, changed and removed meanwhile. `key` tells its items apart. */
function mergedItems(versions: Versions, key: unknown): unknown {
  const nameOf = (item: unknown) => {
    if (typeof key === 'function') return key(item);
    // Some records write numbers as texts.
    return String(typeof item === 'object' && item ? (item as Fields)[String(key)] : item);
  };
  const itemsOf = (value: unknown): readonly unknown[] =>
    Array.isArray(value) ? value : partsOf(value as string | undefined);
  const byName = (value: unknown) => new Map<string, unknown>(itemsOf(value).map((item) => [nameOf(item), item]));
  const edited = byName(versions.edited);
  const stored = byName(versions.stored);
  const opened = byName(versions.opened);
  const tried = versions.tried.map(byName);
  /** Whether the list had it, as far as this editor can know. */
  const had = (name: string) =>
    startOf(
      stored.has(name),
      opened.has(name),
      tried.map((one) => one.has(name)),
    );
  const isUntouched = (name: string, item: unknown) => {
    const sent = tried.map((one) => one.get(name));
    return same(item, startOf(stored.get(name), opened.get(name), sent));
  };
  const kept = [...edited].filter(([name]) => !had(name) || stored.has(name));
  const added = [...stored].filter(([name]) => !had(name) && !edited.has(name));
  const items = [
    ...kept.map(([name, item]) => (stored.has(name) && isUntouched(name, item) ? stored.get(name) : item)),
    ...added.map(([, item]) => item),
  ];
  return allOf(versions).some((value) => typeof value === 'string') ? items.join('|') : items;
}
