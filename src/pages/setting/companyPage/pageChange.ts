import type { CompanyPages, ContactBlock, EventEntry } from '@/api/record/organization/companyDetail';
import { Toast } from '@/api/toast';
import { readList } from '@/api/value/readJson';
import { type KeyChange, readFirst, withKeys } from '@/store/readFirst';

/** Whose page it is: a site's, or with both operations a company's. */
export type PageOwner =
  | { fetchName?: 'applicationDetail'; editFetchName?: 'applicationUpdate'; params: { id: string } }
  | { fetchName: 'companyDetail'; editFetchName: 'updateCompany'; params: { companyId: string } };

/** A company's own page needn't be brought in line with itself. */
export type OwnedPage = PageOwner & { title?: string; hiddenSync?: boolean };

/** Changes pages of a company or of a site as they are now. For `write`. */
const pageChange = <Change extends CompanyPages | undefined>(
  owner: PageOwner,
  change: (pages: CompanyPages) => Change,
) =>
  owner.fetchName === 'companyDetail'
    ? {
        fetchName: owner.editFetchName,
        params: owner.params,
        readFirst: readFirst(owner.fetchName, owner.params, change),
      }
    : {
        fetchName: 'applicationUpdate' as const,
        params: owner.params,
        readFirst: readFirst('applicationDetail', owner.params, change),
      };

/** Changes single keys of how the company or the site is reached. */
export const contactChange = (owner: PageOwner, keys: KeyChange<ContactBlock>) =>
  pageChange(owner, ({ contactContext }) => ({ contactContext: withKeys(contactContext, keys) }));

/** Changes its milestones; they stand by their time. */
export const eventsChange = (owner: PageOwner, change: (events: EventEntry[]) => EventEntry[] | undefined) =>
  pageChange(owner, ({ eventsContext }) => {
    const events = change(readList<EventEntry>(eventsContext));
    // What it was about is gone.
    if (!events) Toast.show('操作失败');
    return events && { eventsContext: JSON.stringify(events.sort((a, b) => timeOf(a).localeCompare(timeOf(b)))) };
  });

/** What stored ones lack must not keep the others from being saved. */
const timeOf = ({ time }: Partial<EventEntry>) => time ?? '';

/** One that is new may be there already, if the answer to an earlier try was lost. */
export const withEvent = (saved: EventEntry, isNew: boolean) => (events: EventEntry[]) => {
  if (events.some(({ id }) => id === saved.id)) return events.map((one) => (one.id === saved.id ? saved : one));
  return isNew ? [...events, saved] : undefined;
};

export const withoutEvent = (id: number) => (events: EventEntry[]) => {
  const others = events.filter((one) => one.id !== id);
  return others.length < events.length ? others : undefined;
};
