/*
 * Draws the tab for the kind of list, the items, and icon buttons for sorting, further filters and
 * days, each of these extras only when its prop is given. The tab and the first two buttons open
 * nothing themselves: they pass an item built on the spot to `handlePress`, and `openKey` comes
 * back to mark the one that is open. The days are different: their picker and its open state live
 * here, and the chosen range goes straight to `change`.
 */
import type { LucideIcon } from 'lucide-react-native';
import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import ListFilter from 'lucide-react-native/icons/list-filter';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { type DateRange, DateRangePicker } from '@/components/picker/date/DateRangePicker';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Touch } from '@/components/ui/Touch';
import { colors, spacings } from '@/components/ui/theme';
import type { FilterGroup, FilterItem, FilterOption, OptionId } from '../FilterDefinition';
import type { PanelItem } from './FilterItem';
import { type DeptFilter, FilterItems } from './FilterItems';
import { FilterTypeTab } from './FilterTypeTab';
import { chosenOf, type Values } from './filterValues';

export interface FilterMainRowProps {
  /** Kinds of list; the items of the chosen one take the place of the bar's. */
  filterTypes?: readonly (FilterOption & { filter?: readonly FilterItem[] })[];
  /**
   * An empty list still shows the button; only leaving it out hides it.
   */
  sort?: readonly FilterOption[];
  /** Groups of further filters, behind a button of their own. */
  other?: readonly FilterGroup[];
  /** A button for a range of days. */
  date?: boolean;
}

interface RowProps extends FilterMainRowProps {
  /** The bar reaches from one side of the screen to the other. */
  avoidMargin?: boolean;
  /**
   * Drawn as they come: this row doesn't swap them for those of the chosen kind.
   */
  items: readonly FilterItem[];
  DeptFilter?: DeptFilter;
  values: Values;
  /**
   * Kept apart from `values`. Besides going to the items, they light the button of further filters
   * as soon as one of them restricts anything.
   */
  otherValues: Values;
  /**
   * Takes only the keys that change, so a caller has to merge the part into what is already
   * chosen.
   */
  change(part: Values): void;
  /** The item or button whose panel is open. */
  openKey?: string;
  /**
   * Besides the bar's items it gets ones with the keys `type`, `sort` and `other`. An item of the
   * bar with such a key would be marked as open together with the button.
   */
  handlePress(item: PanelItem): void;
  onLayout(event: LayoutChangeEvent): void;
}

/** The items of the bar between the kind of list and the buttons. */
export function FilterMainRow({ filterTypes, sort, other, date, values, otherValues, change, ...props }: RowProps) {
  const { items, DeptFilter, openKey, handlePress, onLayout } = props;
  const [pickingDays, setPickingDays] = useKeptState('open days', false);
  // Not to be confused with the prop `date`, a boolean that only decides whether the button is
  // there.
  const days = values.date as DateRange | undefined;
  // Called without a range it writes `date: undefined`, so the key stays but `chosenOf` no longer
  // counts it.
  const chooseDays = (range?: DateRange) => {
    setPickingDays(false);
    change({ date: range });
  };

  return (
    <View style={[styles.row, props.avoidMargin && styles.wide]} onLayout={onLayout}>
      {filterTypes && (
        <FilterTypeTab
          name={filterTypes.find(({ id }) => id === kindOf(values))?.name}
          active={openKey === 'type'}
          handlePress={() => handlePress({ key: 'type', label: '类型', options: filterTypes })}
        />
      )}
      <FilterItems
        items={items}
        DeptFilter={DeptFilter}
        values={values}
        otherValues={otherValues}
        change={change}
        openKey={openKey}
        handlePress={handlePress}
      />
      {sort && (
        <BarButton
          icon={ArrowDownUp}
          label="排序"
          on={openKey === 'sort' || Boolean((values.sort as OptionId[] | undefined)?.length)}
          onPress={() => handlePress({ key: 'sort', label: '排序', options: sort })}
        />
      )}
      {other && (
        <BarButton
          icon={ListFilter}
          label="更多筛选"
          on={openKey === 'other' || Object.keys(chosenOf(otherValues)).length > 0}
          onPress={() => handlePress({ key: 'other', label: '更多筛选', children: other })}
        />
      )}
      {date && (
        <>
          <BarButton
            icon={CalendarDays}
            label="日期"
            on={pickingDays || Boolean(days)}
            onPress={() => setPickingDays(true)}
          />
          <DateRangePicker
            visible={pickingDays}
            title="日期"
            mode="range"
            initValue={days}
            changeValue={chooseDays}
            onClose={() => setPickingDays(false)}
          />
        </>
      )}
    </View>
  );
}

/** The chosen kind of list. */
export const kindOf = (values: Values): OptionId => (values.type as OptionId[] | undefined)?.[0] ?? 'none';

interface BarButtonProps {
  icon: LucideIcon;
  /**
   * Not drawn, as the button shows just its icon; it is what a screen reader says.
   */
  label: string;
  /**
   * True while the panel or picker is open, and also when it is closed but something is chosen.
   */
  on: boolean;
  onPress(): void;
}

/**
 * `icon` is renamed because JSX takes a tag in lower case for a built-in element, not for a
 * variable.
 */
function BarButton({ icon: Icon, label, on, onPress }: BarButtonProps) {
  return (
    <Touch style={styles.button} accessibilityLabel={label} accessibilityState={{ selected: on }} onPress={onPress}>
      <Icon size={16} color={on ? colors.primary : '#A9A9A9'} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, paddingVertical: 2, paddingHorizontal: 8 },
  wide: { paddingHorizontal: spacings.page },
  button: { width: 32, height: 40, alignItems: 'center', justifyContent: 'center' },
});
