import type { CompanyPages, ContactBlock, EventEntry } from '@/api/record/organization/companyDetail';
import { Toast } from '@/api/toast';
import { readList } from '@/api/value/readJson';
import { emitRefresh } from '@/store/emitRefresh';
import { type KeyChange, readFirst, withKeys } from '@/store/readFirst';

/** The site or the company that a page belongs to, with the operations that read and write it. */
export type PageOwner =
  | { fetchName?: 'applicationDetail'; editFetchName?: 'applicationUpdate'; params: { id: string } }
  | { fetchName: 'companyDetail'; editFetchName: 'updateCompany'; params: { companyId: string } };

/** `hiddenSync` is for a company's own page, which has no other to take its text from. */
export type OwnedPage = PageOwner & { title?: string; hiddenSync?: boolean };

/** Parameters for `write` that change pages of a company or of a site as they are stored by then. */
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

/** Changes single keys of the contact data. */
export const contactChange = (owner: PageOwner, keys: KeyChange<ContactBlock>) =>
  pageChange(owner, ({ contactContext }) => ({ contactContext: withKeys(contactContext, keys) }));

/** Changes the milestones, and sorts them by time. */
export const eventsChange = (owner: PageOwner, change: (events: EventEntry[]) => EventEntry[] | undefined) =>
  pageChange(owner, ({ eventsContext }) => {
    const events = change(readList<EventEntry>(eventsContext));
    if (!events) {
      Toast.show('内容已有变动，请核对后重试');
      // The screen still shows a milestone that is gone.
      emitRefresh('about');
    }
    return events && { eventsContext: JSON.stringify(events.sort((a, b) => timeOf(a).localeCompare(timeOf(b)))) };
  });

/** A stored milestone may lack its time, which must not break the sorting. */
const timeOf = ({ time }: Partial<EventEntry>) => time ?? '';

export const withoutEvent = (id: number) => (events: EventEntry[]) => {
  const others = events.filter((one) => one.id !== id);
  return others.length < events.length ? others : undefined;
};
