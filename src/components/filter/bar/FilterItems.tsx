/*
 * Maps each item to a control: one without a `type` property becomes a `FilterItem`, whose press
 * hands the item itself to `handlePress`, and one with it becomes the `DeptFilter` that was passed
 * in. Nothing is kept here: values come down by key, and a department choice goes to `change` as a
 * part that holds just its own key.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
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

/** The items of a row of the bar. They go on in a second line rather than cut what is chosen. */
export function FilterItems({ items, values, otherValues, change, openKey, handlePress, ...look }: FilterItemsProps) {
  const { tag, DeptFilter } = look;
  return (
    <View style={[styles.items, tag && styles.tags]}>
      {items.map((item) => {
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
        // Without the component there is nothing to draw such an item with, and null takes no
        // place in the row.
        if (!DeptFilter) return null;
        const { key, label } = item;
        // Department and employees are kept together as one object under the item's key. A choice
        // with neither is stored as undefined, which `chosenOf` then leaves out.
        const choice = values[key] as DeptChoice | undefined;
        return (
          <DeptFilter
            key={key}
            normal
            label={label}
            value={choice?.departmentId}
            empValue={choice?.employees}
            changeValue={(chosen) =>
              change({ [key]: chosen.departmentId || chosen.employees?.length ? chosen : undefined })
            }
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  items: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  tags: { gap: 10 },
});
