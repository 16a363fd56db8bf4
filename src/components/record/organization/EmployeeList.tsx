import type { Ref } from 'react';
import type { EmployeeQuery, EmployeeRecord } from '@/api/record/organization/employee';
import { FilterFrame } from '@/components/filter/bar/FilterFrame';
import { useListFilter } from '@/components/filter/useListFilter';
import { List, type ListHandle } from '@/components/list/List';
import type { RenderRow } from '@/components/list/ListCell';
import { employeeFilters } from './employeeFilters';
import { withEmployeeInfo } from './withEmployeeInfo';

export interface EmployeeListProps {
  /** Parameters that no filter replaces. */
  extraParams?: EmployeeQuery;
  menuId?: string;
  /** `FilterBar`; without it nobody can choose a department, as in the picker of departments. */
  bar?: typeof FilterFrame;
  maxFilterHeight?: number;
  showTotal?: boolean;
}

interface ListProps extends EmployeeListProps {
  ref?: Ref<ListHandle<EmployeeRecord>>;
  /** The whole company as its staff may see it, or as every employee may pick from it. */
  fetchName: 'employeeList' | 'publicEmployeeList';
  renderItem: RenderRow<EmployeeRecord>;
}

/** The employees of the user's company, under their filters. */
export function EmployeeList({ ref, fetchName, renderItem, extraParams, bar: Bar, ...props }: ListProps) {
  const { params, bar } = useListFilter(employeeFilters, {
    type: 'employees',
    hiddenCity: true,
    base: { hideAdminFlag: fetchName === 'employeeList' },
    // A choice made elsewhere today can't be seen or changed here.
    fixed: { ...(!Bar && { deptId: undefined, employeeId: undefined }), ...extraParams },
  });
  const Frame = Bar ?? FilterFrame;
  return (
    <Frame
      {...bar}
      date
      hiddenCity
      searchKey="fuzzySearch"
      searchPosition="city"
      maxFilterHeight={props.maxFilterHeight}
    >
      <List
        ref={ref}
        fetchName={fetchName}
        params={params}
        menuId={props.menuId}
        translateKeys={['employeeId']}
        formatRes={withEmployeeInfo}
        renderItem={renderItem}
        showTotal={props.showTotal}
      />
    </Frame>
  );
}
