/*
 * Edits the values of many filter entries as one draft, with a menu on the left and the groups on
 * the right. Taps in an entry write to the draft under that entry's key; confirming passes the
 * draft through `chosenOf` to `changeValue`. The group menu hook ties the two sides together:
 * layout events feed it the group heights, scroll events the position, and it answers with the
 * active menu entry and the scroll target.
 */
import { useDeferredValue, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { DateRange } from '@/components/picker/date/DateRangePicker';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors } from '@/components/ui/theme';
import { chosenOf, keyOf, type Values } from '../bar/filterValues';
import { useFilterOptions } from '../bar/useFilterOptions';
import type { FilterGroup, GroupEntry, OptionId } from '../FilterDefinition';
import { DateRangeRow } from './DateRangeRow';
import { PanelFooter } from './FilterPanel';
import { OptionTags } from './OptionTags';
import { groupHeaderHeight, useGroupMenu } from './useGroupMenu';

interface OtherFilterPanelProps {
  infos: readonly FilterGroup[];
  value: Values;
  /** How much of the window stays free. */
  otherMinusHeight?: number;
  handleClose(): void;
  changeValue(values: Values): void;
}

/**
 * How many groups the first render draws; the rest follow in a deferred one, so that the panel can
 * appear sooner.
 */
const drawnAtOnce = 5;

/** Groups of further filters, with a menu that leads to each. */
export function OtherFilterPanel({ infos, value, otherMinusHeight = 300, ...props }: OtherFilterPanelProps) {
  const { handleClose, changeValue } = props;
  // Both the limit for the row and the height by which the hook works out the free room. In a
  // window of 800 with the default 300 this is 500; if the last group takes 140 with its header
  // and the groups together exceed 500, 360 stay free below it.
  const height = useWindowDimensions().height - otherMinusHeight;
  const [values, setValues] = useKeptState('panel choice', value);
  // Starts at 5 and then becomes the full count. With fewer than 5 groups `slice` simply stops at
  // the end.
  const drawn = useDeferredValue(infos.length, drawnAtOnce);
  const scroll = useRef<ScrollViewInstance>(null);
  // The menu lists all groups from the start, so one may be opened before it is drawn. The hook
  // keeps that target and scrolls again from `measure` and `settle` as heights arrive, until a
  // touch move releases it.
  const menu = useGroupMenu(infos.length, height, (y) => scroll.current?.scrollTo({ y }));
  // Builds on the latest draft, so two changes before the next render don't overwrite each other.
  // A missing `chosen` leaves the key in place with `undefined`.
  const change = (key: string, chosen?: OptionId[] | DateRange) =>
    setValues((before) => ({ ...before, [key]: chosen }));

  // Each group adds exactly two children to the scroll view, header and entries, so the headers
  // stand at 0, 2, 4 and so on. `stickyHeaderIndices` relies on this: another child before or
  // between them would make the wrong views stick.
  return (
    <>
      <View style={[styles.row, { maxHeight: height }]}>
        <ScrollView style={styles.menu} showsVerticalScrollIndicator={false}>
          {infos.map(({ key, label }, i) => (
            <TabTouch
              key={key}
              active={i === menu.active}
              onPress={() => menu.open(i)}
              style={[styles.entry, i === menu.active && styles.active]}
            >
              <Txt size={12} numberOfLines={1} color={i === menu.active ? 'primary' : 'c6'}>
                {label}
              </Txt>
            </TabTouch>
          ))}
        </ScrollView>
        <ScrollView
          ref={scroll}
          style={styles.groups}
          stickyHeaderIndices={infos.slice(0, drawn).map((_, i) => 2 * i)}
          scrollEventThrottle={50}
          onTouchMove={menu.release}
          onScroll={({ nativeEvent }) => menu.follow(nativeEvent.contentOffset.y)}
          onContentSizeChange={menu.settle}
        >
          {infos.slice(0, drawn).flatMap((group, i) => [
            <View key={group.key}>
              <View style={styles.header}>
                <Txt bold>{group.label}</Txt>
              </View>
            </View>,
            <View key={`${group.key} entries`} onLayout={(event) => menu.measure(i, event)}>
              {group.data.map((entry) => {
                // The draft is read and written under this same key, which also identifies the
                // entry for React.
                const key = keyOf(group, entry);
                return (
                  <Entry
                    key={key}
                    entry={entry}
                    title={group.label}
                    value={values[key]}
                    changeValue={(chosen) => change(key, chosen)}
                  />
                );
              })}
            </View>,
          ])}
          <View style={{ height: menu.room }} />
        </ScrollView>
      </View>
      <PanelFooter
        onClear={() => setValues({})}
        onCancel={handleClose}
        onConfirm={() => changeValue(chosenOf(values))}
      />
    </>
  );
}

interface EntryProps {
  entry: GroupEntry;
  title: string;
  value: unknown;
  changeValue(value?: OptionId[] | DateRange): void;
}

function Entry({ entry, title, value, changeValue }: EntryProps) {
  // Called for date entries as well, with `{}`, because a hook may not depend on the branch below.
  const options = useFilterOptions(entry.type === 'options' ? entry : {});
  if (entry.type === 'date')
    return <DateRangeRow title={title} value={value as DateRange | undefined} changeValue={changeValue} />;

  const ids = (value ?? []) as OptionId[];
  // `none` clears the entry by reporting nothing, and single choice replaces what was there. With
  // `multiple` a tap toggles the id; taking out the last one leaves `[]`, which again shows `none`
  // as chosen.
  const tap = (id: OptionId) => {
    if (id === 'none') changeValue();
    else if (!entry.multiple) changeValue([id]);
    else changeValue(ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]);
  };
  if (!options?.length)
    return (
      <Txt size={12} color="c9" style={styles.empty}>
        {options ? '无筛选项' : '加载中...'}
      </Txt>
    );
  return (
    <OptionTags options={options} isChosen={(id) => (id === 'none' ? !ids.length : ids.includes(id))} onPress={tap} />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1 },
  menu: { flexGrow: 0, width: 95, backgroundColor: colors.cf9 },
  entry: { height: 40, justifyContent: 'center', paddingHorizontal: 10 },
  active: { backgroundColor: colors.cf },
  groups: { flex: 1, paddingLeft: 10 },
  header: { height: groupHeaderHeight, justifyContent: 'center', backgroundColor: colors.cf },
  empty: { height: 42, paddingTop: 8 },
});
