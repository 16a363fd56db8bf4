import type { ApplicationRecord, Engine } from '@/api/record/setting/application';
import { Toast } from '@/api/toast';
import { partsOf } from '@/api/value/partsOf';
import { readList } from '@/api/value/readJson';
import { sameContent } from '@/api/value/sameContent';
import { emitRefresh } from '@/store/emitRefresh';
import { type KeyChange, readFirst, withKeys } from '@/store/readFirst';
import type { ShareChange } from './shareChanges';

/** Parameters for `write` that change a site as it is stored by then, unless `change` answers nothing. */
export const siteChange = (
  id: string,
  change: (site: ApplicationRecord) => Partial<ApplicationRecord> | undefined,
) => ({
  fetchName: 'applicationUpdate' as const,
  params: { id },
  readFirst: readFirst('applicationDetail', { id }, (site) => {
    const changed = change(site);
    if (!changed) {
      Toast.show('内容已有变动，请核对后重试');
      // The screen still shows what is gone.
      emitRefresh('website');
    }
    return changed;
  }),
});

/**
 * Adds to or changes the accounts that a site has at an engine, as they are now. For `write`:
 * `write({ ...siteAccountsChange(id, 'baiduAccount', changedItem(before)), success })`.
 */
export const siteAccountsChange = <Item>(id: string, field: Engine, change: (items: Item[]) => Item[] | undefined) =>
  siteChange(id, (site) => {
    const items = change(readList<Item>(site[field]));
    return items && { [field]: JSON.stringify(items) };
  });

/** Changes single keys of one of the site's JSON texts. */
export const siteKeyChange = <Content extends object>(
  id: string,
  field: 'commonJson' | 'appletJson',
  keys: KeyChange<Content>,
) => siteChange(id, (site) => ({ [field]: withKeys(site[field], keys) }));

export const siteShareChange = (id: string, change: ShareChange) =>
  siteChange(id, ({ shareFee }) => {
    const shares = change(partsOf(shareFee));
    return shares && { shareFee: shares.join('|') };
  });

/** Replaces an entry, or removes it without `after`. It is found by its content, since places may have changed. */
export const changedItem =
  <Item>(before: Item, after?: Item) =>
  (items: Item[]): Item[] | undefined => {
    const at = items.findIndex((item) => sameContent(item, before));
    if (at < 0) return undefined;
    return [...items.slice(0, at), ...(after === undefined ? [] : [after]), ...items.slice(at + 1)];
  };
