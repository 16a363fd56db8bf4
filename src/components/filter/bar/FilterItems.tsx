import type { ComponentType } from 'react';
import type { DeptChoice, FilterItem as Item } from '../FilterDefinition';
import type { DeptEmpFilterProps } from './DeptEmpFilter';
import { FilterItem, type PanelItem } from './FilterItem';
import type { Values } from './filterValues';

export type DeptFilter = ComponentType<DeptEmpFilterProps>;

interface FilterItemsProps {
  items: readonly Item[];
  values: Values;
  otherValues: Values;
  change(part: Values): void;
  /** The item whose panel is open. */
  openKey?: string;
  handlePress(item: PanelItem): void;
  tag?: boolean;
  DeptFilter?: DeptFilter;
}

/** The items of one row of the bar. */
export function FilterItems({
  items,
  values,
  otherValues,
  change,
  openKey,
  handlePress,
  tag,
  DeptFilter,
}: FilterItemsProps) {
  return items.map((item) => {
    if (!('type' in item))
      return (
        <FilterItem
          key={item.key}
          item={item}
          values={values}
          otherValues={otherValues}
          active={item.key === openKey}
          tag={tag}
          handlePress={() => handlePress(item)}
        />
      );
    if (!DeptFilter) return null;
    const choice = values[item.key] as DeptChoice | undefined;
    return (
      <DeptFilter
        key={item.key}
        normal
        label={item.label}
        value={choice?.departmentId}
        empValue={choice?.employees}
        changeValue={(chosen) =>
          change({ [item.key]: chosen.departmentId || chosen.employees?.length ? chosen : undefined })
        }
      />
    );
  });
}
