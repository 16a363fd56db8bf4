import { useRecord } from '@/components/record/useRecord';
import { useRefreshListener } from '@/store/useRefreshListener';
import type { PageOwner } from './pageChange';

/** The company or the site whose page a screen shows. */
export function usePageRecord({ fetchName = 'applicationDetail', params }: PageOwner) {
  const record = useRecord({ fetchName, params });
  useRefreshListener('about', record.refresh);
  return record;
}
