import { DeptEmpFilter } from './bar/DeptEmpFilter';
import { type FilterBarProps, FilterFrame } from './bar/FilterFrame';

/** The filters above a list; what they offer is told by the list's filter definition. */
export function FilterBar<Chosen extends object>(props: FilterBarProps<Chosen>) {
  return <FilterFrame {...props} DeptFilter={DeptEmpFilter} />;
}
