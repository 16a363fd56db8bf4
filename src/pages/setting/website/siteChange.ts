import type { ApplicationRecord, Engine } from '@/api/record/setting/application';
import { Toast } from '@/api/toast';
import { partsOf } from '@/api/value/partsOf';
import { readList } from '@/api/value/readJson';
import { sameContent } from '@/api/value/sameContent';
import { emitRefresh } from '@/store/emitRefresh';
import { type KeyChange, readFirst, withKeys } from '@/store/readFirst';

/** What follows for a site from how it is kept now; nothing where it no longer has what the change is about. */
export const siteChange = (
  id: string,
  change: (site: ApplicationRecord) => Partial<ApplicationRecord> | undefined,
) => ({
  fetchName: 'applicationUpdate' as const,
  params: { id },
  readFirst: readFirst('applicationDetail', { id }, (site) => {
    const changed = change(site);
    if (!changed) {
      Toast.show('操作失败');
      // The screen shows what is no longer there.
      emitRefresh('website');
    }
    return changed;
  }),
});

/**
 * Adds to or changes the accounts that a site has at an engine, as they are now. For `write`:
 * `write({ ...siteAccountsChange(id, 'baiduAccount', changedItem(before, after)), success })`.
 */
export const siteAccountsChange = <Item>(id: string, field: Engine, change: (items: Item[]) => Item[] | undefined) =>
  siteChange(id, (site) => {
    const items = change(readList<Item>(site[field]));
    return items && { [field]: JSON.stringify(items) };
  });

/** Single keys of one of its records. */
export const siteKeyChange = <Content extends object>(
  id: string,
  field: 'commonJson' | 'appletJson',
  keys: KeyChange<Content>,
) => siteChange(id, (site) => ({ [field]: withKeys(site[field], keys) }));

/** What fees are shared by: a list that is empty where they aren't. */
export const siteShareChange = (id: string, before: readonly string[], after: readonly string[]) =>
  siteChange(id, ({ shareFee }) => {
    const shares = rebased(before, after, partsOf(shareFee));
    return shares && { shareFee: shares.join('|') };
  });

/** A new entry may be there already, if the answer to an earlier try was lost. */
export const withItem =
  <Item>(added: Item) =>
  (items: Item[]): Item[] =>
    items.some((item) => sameContent(item, added)) ? items : [...items, added];

/** An entry is found by what it held when it was opened: its place may be another's by now. Without `after` it goes. */
export const changedItem =
  <Item>(before: Item, after?: Item) =>
  (items: Item[]): Item[] | undefined => {
    const at = items.findIndex((item) => sameContent(item, before));
    if (at < 0) return undefined;
    return [...items.slice(0, at), ...(after === undefined ? [] : [after]), ...items.slice(at + 1)];
  };

/** What an edit did to a list, done to the list as it is now; nothing where others have changed the same place. */
function rebased(before: readonly string[], after: readonly string[], now: readonly string[]): string[] | undefined {
  // Switched on or off as a whole; a colleague may have been faster.
  if (!after.length) return [];
  if (!before.length) return now.length ? [...now] : [...after];
  const added = after.slice(before.length);
  const changed = before.findIndex((share, i) => share !== after[i]);
  if (changed < 0) return [...now, ...added];
  if (now[changed] !== before[changed]) return undefined;
  // Only the last one can go.
  if (changed >= after.length) return now.length === before.length ? now.slice(0, -1) : undefined;
  return now.map((share, i) => (i === changed ? (after[i] ?? share) : share));
}
