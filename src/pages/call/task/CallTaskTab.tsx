import { useRef } from 'react';
import type { FilterBarHandle } from '@/components/filter/bar/FilterFrame';
import { FilterBar } from '@/components/filter/FilterBar';
import { useListFilter } from '@/components/filter/useListFilter';
import { AiCallTaskList } from './ai/AiCallTaskList';
import { callTaskFilters } from './callTaskFilters';
import { GroupCallTaskList } from './GroupCallTaskList';

/** Those whom robots call, or those whom employees call one after the other. */
export function CallTaskTab() {
  const filters = useRef<FilterBarHandle>(null);
  const { params, bar } = useListFilter(callTaskFilters, { type: 'tasks', hiddenCity: true });
  return (
    <FilterBar
      {...bar}
      ref={filters}
      date
      hiddenCity
      searchKey="fuzzySearch"
      searchPosition="city"
      searchMinWidth={110}
    >
      {params.type === 'ai' ? (
        <AiCallTaskList params={params} toggleToDID={() => filters.current?.handleChange({ type: ['gp'] })} />
      ) : (
        <GroupCallTaskList params={params} />
      )}
    </FilterBar>
  );
}
