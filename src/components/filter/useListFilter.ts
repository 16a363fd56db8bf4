import type { FetchName } from '@/api/table/operations';
import type { ListParams } from '@/components/list/pageQuery';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import type { FilterDefinition } from './FilterDefinition';
import { fitsFilters } from './fitsFilters';
import { type FilterStart, useFilterState } from './useFilterState';

interface ListFilterOptions<Name extends FetchName, Values extends object>
  extends Omit<FilterStart<ListParams<Name>, Values>, 'fits'> {
  /** The kind of list: with it, what is chosen is kept for the day. */
  type?: string;
  /** Parameters of the list's own, under those of the filters. */
  base?: ListParams<Name>;
  /** Parameters that no filter replaces. */
  fixed?: ListParams<Name>;
}

/**
 * A filtered list: `params` are for the `List`, `bar` is for the `FilterBar` around it.
 *
 *     const { params, bar } = useListFilter(roomFilters, { type: 'rooms' });
 *     <FilterBar {...bar} searchKey="fuzzySearch"><List fetchName="roomList" params={params} … /></FilterBar>
 */
export function useListFilter<Name extends FetchName, Values extends object>(
  filters: FilterDefinition<Name, Values>,
  options: ListFilterOptions<Name, Values> = {},
) {
  const { type, base, fixed, ...start } = options;
  const { formatValue, initValue, initOtherValue } = useFilterState(type, {
    ...start,
    init: start.init ?? filters.init,
    fits: (saved) => fitsFilters(saved, filters),
  });
  const paramsOf = (chosen: object) => ({ ...base, ...chosen, ...fixed }) as ListParams<Name>;
  const [params, setParams] = useKeptState('params', () => paramsOf(formatValue));
  const bar = {
    type,
    config: filters.filter,
    extraConfig: filters.extraFilter,
    filterTypes: filters.filterTypes,
    sort: filters.sort,
    other: filters.other,
    translate: filters.translate,
    formatFilter: filters.formatFilter,
    initValue,
    initOtherValue,
    changeValue: (chosen: object) => setParams(paramsOf(chosen)),
    renewValue: (renewed: object) => setParams((before) => ({ ...before, ...renewed, ...fixed })),
  };
  return { params, bar };
}
