import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Keyboard, type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import type { FilterItem } from '../FilterDefinition';
import { FilterSearchInput } from '../FilterSearchInput';
import { FilterPanel } from '../panel/FilterPanel';
import { ItemPanel } from '../panel/ItemPanel';
import type { PanelItem } from './FilterItem';
import { type DeptFilter, FilterItems } from './FilterItems';
import { FilterMainRow, type FilterMainRowProps, kindOf } from './FilterMainRow';
import { FilterTags, type TagKind } from './FilterTags';
import { FilterTopRow, type FilterTopRowProps } from './FilterTopRow';
import { type FilterValuesProps, useFilterValues } from './useFilterValues';

export interface FilterBarHandle {
  /** Changes values as the user would. */
  handleChange(part: object): void;
}

type Extra<Chosen> = (values: Chosen, change: (part: Partial<Chosen>) => void) => ReactNode;

export interface FilterBarProps<Chosen extends object>
  extends FilterValuesProps<Chosen>,
    FilterTopRowProps,
    FilterMainRowProps {
  ref?: Ref<FilterBarHandle>;
  /** The items of the main row. */
  config?: readonly FilterItem[];
  /** A second row of items. */
  extraConfig?: readonly FilterItem[];
  hiddenTop?: boolean;
  hiddenMain?: boolean;
  hiddenOther?: boolean;
  /** Leaves out the options that are marked `special`. */
  hiddenSpecial?: boolean;
  /** Chips under the bar show what is chosen. */
  showValue?: boolean;
  translate?: Readonly<Record<string, string>>;
  /** Filters of the screen's own, at the top and at the bottom of the bar. */
  headerExtra?: Extra<Chosen>;
  extra?: Extra<Chosen>;
  maxFilterHeight?: number;
  otherMinusHeight?: number;
  avoidMargin?: boolean;
  /** There is no list below: an open panel gets room of its own. */
  absolute?: boolean;
  marginB?: number;
  style?: StyleProp<ViewStyle>;
  /** The list, over which the panels open. */
  children?: ReactNode;
}

interface FilterFrameProps<Chosen extends object> extends FilterBarProps<Chosen> {
  DeptFilter?: DeptFilter;
}

type Row = 'main' | 'extra';

/** While a panel is open, the rows above it stay as they were, so that it keeps its place. */
interface OpenPanel extends Pick<FilterBarProps<object>, 'hiddenMain' | 'hiddenOther'> {
  row: Row;
  item: PanelItem;
}

/**
 * A `FilterBar` that gets its picker of departments and employees as `DeptFilter`, or has none. That picker contains a
 * filtered list, which itself stands in a `FilterFrame`: importing it here would be a circular import.
 */
export function FilterFrame<Chosen extends object>({ ref, children, ...props }: FilterFrameProps<Chosen>) {
  const { searchKey, searchPosition } = props;
  const { config = [], extraConfig = [], filterTypes, avoidMargin, DeptFilter } = props;
  const isSolo = useAppInfo((info) => info.isSolo);
  const { main, other, ...chosen } = useFilterValues(props);
  const [open, setOpen] = useKeptState<OpenPanel | null>('panel', null);
  const [rowEnds, setRowEnds] = useState({ main: 50, extra: 70 });
  const [searches, setSearches] = useState(0);

  const close = () => setOpen(null);
  const change = (part: object) => {
    close();
    chosen.change(part);
  };
  useImperativeHandle(ref, () => ({ handleChange: change }));
  // What is typed is told a moment later, and a panel that has been opened meanwhile stays.
  const search = { handleChange: (text: string) => searchKey && chosen.change({ [searchKey]: text }), onEdit: close };
  const toggle = (row: Row, item: PanelItem) => {
    if (open?.row === row && open.item.key === item.key) return close();
    // A panel needs the room that the keyboard of the search box takes.
    Keyboard.dismiss();
    setOpen({ row, item, hiddenMain: props.hiddenMain, hiddenOther: props.hiddenOther });
  };
  const measure = (row: Row, { nativeEvent: { layout } }: LayoutChangeEvent) =>
    setRowEnds((ends) => ({ ...ends, [row]: layout.y + layout.height }));
  const clearTag = (key: string, kind?: TagKind) => {
    if (key === 'clear') chosen.clear();
    else if (kind === 'panel') chosen.clearOther(key);
    else chosen.change({ [key]: undefined });
    // The search box holds its own text, so it has to be made anew to be emptied.
    if (key === 'clear' || key === searchKey) setSearches(searches + 1);
  };

  const { hiddenMain, hiddenOther } = open ?? props;
  const shown = (items: readonly FilterItem[]) => items.filter(({ companyOnly }) => !companyOnly || !isSolo);
  const kind = filterTypes?.find(({ id }) => id === kindOf(main));
  const rows = { main: shown(kind?.filter ?? config), extra: shown(extraConfig) };
  // The screen may have filled in its options meanwhile.
  const openItem = open && ((rows[open.row].find(({ key }) => key === open.item.key) ?? open.item) as PanelItem);
  const row = { values: main, otherValues: other, change, DeptFilter };

  return (
    <View style={[children ? styles.frame : undefined, open && styles.front]}>
      <View
        style={[
          styles.box,
          !avoidMargin && styles.apart,
          open && styles.open,
          { marginBottom: props.marginB },
          props.style,
        ]}
      >
        {props.headerExtra?.(main as Chosen, change)}
        {searchKey && !searchPosition && (
          <FilterSearchInput
            key={searches}
            small
            initValue={main[searchKey] as string | undefined}
            {...search}
            style={styles.search}
          />
        )}
        {!props.hiddenTop && (
          <FilterTopRow key={`top${searches}`} {...props} values={main} change={change} search={search} />
        )}
        {!hiddenMain && (
          <FilterMainRow
            {...props}
            {...row}
            items={rows.main}
            openKey={open?.row === 'main' ? open.item.key : undefined}
            handlePress={(item) => toggle('main', item)}
            onLayout={(event) => measure('main', event)}
          />
        )}
        {!hiddenOther && rows.extra.length > 0 && (
          <View style={styles.extraRow} onLayout={(event) => measure('extra', event)}>
            <FilterItems
              {...row}
              tag
              items={rows.extra}
              openKey={open?.row === 'extra' ? open.item.key : undefined}
              handlePress={(item) => toggle('extra', item)}
            />
          </View>
        )}
        {props.extra?.(main as Chosen, change)}
      </View>
      {props.showValue && (
        <FilterTags translate={props.translate} value={main} otherValue={other} clearValue={clearTag} />
      )}
      {children}
      {open && openItem && (
        <FilterPanel
          top={rowEnds[open.row]}
          paddingTop={open.row === 'extra' ? 10 : 0}
          avoidMargin={avoidMargin}
          handleClose={close}
        >
          <ItemPanel
            {...props}
            {...row}
            key={`${open.row} ${openItem.key}`}
            item={openItem}
            changeOther={(values, ownKeys) => {
              close();
              chosen.changeOther(values, ownKeys);
            }}
            handleClose={close}
            hiddenFooter={Boolean(filterTypes) && openItem.key === 'type'}
          />
        </FilterPanel>
      )}
      {open && props.absolute && <View style={styles.room} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  front: { zIndex: 1 },
  box: {
    backgroundColor: colors.cf,
    borderBottomLeftRadius: radii.card,
    borderBottomRightRadius: radii.card,
  },
  apart: { marginHorizontal: spacings.page },
  open: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  search: { marginTop: 8, marginHorizontal: spacings.page },
  extraRow: { flexDirection: 'row', gap: 10, paddingHorizontal: 10, paddingBottom: 10 },
  room: { height: 1000 },
});
