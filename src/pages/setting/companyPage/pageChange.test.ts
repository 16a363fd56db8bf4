/*
 * Checks what eventsChange does to a stored list when a milestone is added, removed or already
 * gone. Each case builds the write, then calls its readFirst.change by hand with a stored page, so
 * nothing is requested.
 */
import type { EventEntry } from '@/api/record/organization/companyDetail';
import { Toast } from '@/api/toast';
import { update } from '@/store/section/systemInfo';
import { store } from '@/store/store';
import { eventsChange, withoutEvent } from './pageChange';

const told = jest.spyOn(Toast, 'show').mockReturnValue(undefined);
const events: EventEntry[] = [
  { id: 0.1, time: '2015-03-18', content: '开业' },
  { id: 0.2, time: '2019-09-01', content: '五家门店' },
];
const company = { companyId: 'AC1' };

test.each([
  [
    'a new one takes its place by time',
    (stored: EventEntry[]) => [...stored, { id: 0.3, time: '2001-01-01', content: '创立' }],
    ['创立', '开业', '五家门店'],
  ],
  ['a removed one', withoutEvent(0.1), ['五家门店']],
  ['one that is gone', withoutEvent(0.3), undefined],
])('milestones: %s', (_, change, expected) => {
  told.mockClear();
  // Reset for each case, because the store is shared and the missing milestone sets this flag to
  // true.
  store.dispatch(update({ about: false }));
  const owner = { fetchName: 'companyDetail', editFetchName: 'updateCompany', params: company } as const;
  const write = eventsChange(owner, change);
  expect(write).toMatchObject({ fetchName: 'updateCompany', params: company });
  // Serialising gives each case its own copy, so sorting cannot reorder the shared events.
  const sent = write.readFirst.change({ eventsContext: JSON.stringify(events) });
  const kept: EventEntry[] | undefined = sent && JSON.parse(sent.eventsContext);
  expect(kept?.map(({ content }) => content)).toEqual(expected);
  expect(told).toHaveBeenCalledTimes(expected ? 0 : 1);
  // A missing milestone must give both one toast and a refresh; a successful change must give
  // neither.
  expect(store.getState().systemInfo.about).toBe(!expected);
});
