import { useRef } from 'react';
import type { FilterBarHandle } from '@/components/filter/bar/FilterFrame';
import { FilterBar } from '@/components/filter/FilterBar';
import { useListFilter } from '@/components/filter/useListFilter';
import { AiCallTaskList } from './ai/AiCallTaskList';
import { callTaskFilters } from './callTaskFilters';
import { GroupCallTaskList } from './GroupCallTaskList';

/** The tasks that robots call, or the group calls, whose numbers an employee calls one after the other. */
export function CallTaskTab() {
  const filters = useRef<FilterBarHandle>(null);
  const { params, bar } = useListFilter(callTaskFilters, { type: 'tasks', hiddenCity: true });
  return (
    <FilterBar {...bar} ref={filters} date hiddenCity searchKey="fuzzySearch" searchPosition="city">
      {params.type === 'ai' ? (
        <AiCallTaskList params={params} toggleToDID={() => filters.current?.handleChange({ type: ['gp'] })} />
      ) : (
        <GroupCallTaskList params={params} />
      )}
    </FilterBar>
  );
}
