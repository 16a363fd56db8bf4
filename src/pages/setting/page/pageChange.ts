import type { CompanyPages, EventEntry } from '@/api/record/organization/companyDetail';
import { Toast } from '@/api/toast';
import { readList } from '@/api/value/readJson';
import { readFirst } from '@/store/readFirst';

/** Whose page it is: a site's, or with both operations a company's. */
export type PageOwner =
  | { fetchName?: 'applicationDetail'; editFetchName?: 'applicationUpdate'; params: { id: string } }
  | { fetchName: 'companyDetail'; editFetchName: 'updateCompany'; params: { companyId: string } };

/** Changes the milestones of a company or of a site as they are now; they stand by their time. For `write`. */
export function eventsChange(owner: PageOwner, change: (events: EventEntry[]) => EventEntry[] | undefined) {
  const changed = ({ eventsContext }: CompanyPages) => {
    const events = change(readList<EventEntry>(eventsContext));
    // What it was about is gone.
    if (!events) Toast.show('操作失败');
    return events && { eventsContext: JSON.stringify(events.sort((a, b) => a.time.localeCompare(b.time))) };
  };
  return owner.fetchName === 'companyDetail'
    ? {
        fetchName: owner.editFetchName,
        params: owner.params,
        readFirst: readFirst(owner.fetchName, owner.params, changed),
      }
    : {
        fetchName: 'applicationUpdate' as const,
        params: owner.params,
        readFirst: readFirst('applicationDetail', owner.params, changed),
      };
}

/** A new milestone, or the one of its id anew. */
export const withEvent = (saved: Omit<EventEntry, 'id'> & { id?: number }) => (events: EventEntry[]) => {
  const { id, ...event } = saved;
  if (id === undefined) return [...events, { ...event, id: Math.random() }];
  return events.some((one) => one.id === id)
    ? events.map((one) => (one.id === id ? { id, ...event } : one))
    : undefined;
};

export const withoutEvent = (id: number) => (events: EventEntry[]) => {
  const others = events.filter((one) => one.id !== id);
  return others.length < events.length ? others : undefined;
};
