import type { RefObject } from 'react';
import type { CornucopiaItem } from '@/api/record/resource/lead';
import type { ListHandle } from '@/components/list/List';
import { useRecordChange } from '@/components/record/useRecordChange';
import { useRefreshListener } from '@/store/useRefreshListener';

/** Shows in a list of leads what has become of them. */
export function useLeadChanges(list: RefObject<ListHandle<CornucopiaItem> | null>) {
  useRefreshListener('cornucopia', (change) => {
    if (change === true) return;
    const { resourceNo } = change;
    const visitor = resourceNo && list.current?.getAll().find(({ detail }) => detail?.resourceNo === resourceNo);
    list.current?.update({ ...change, ...(visitor && { id: visitor.id }) });
  });
  // After a conversion without an answer nobody knows what has become of the lead.
  useRecordChange('cornucopia', (change) => change === true && list.current?.reload());
}
