import { useDeferredValue, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { DateRange } from '@/components/picker/date/DateRangePicker';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { chosenOf, type Values } from '../bar/filterValues';
import { useFilterOptions } from '../bar/useFilterOptions';
import type { FilterGroup, GroupEntry, OptionId } from '../FilterDefinition';
import { DateRangeRow } from './DateRangeRow';
import { PanelFooter } from './FilterPanel';
import { OptionTags } from './OptionTags';

interface OtherFilterPanelProps {
  infos: readonly FilterGroup[];
  value: Values;
  /** How much of the window stays free. */
  otherMinusHeight?: number;
  handleClose(): void;
  changeValue(values: Values): void;
}

const headerHeight = 40;
const drawnAtOnce = 5;

/** Groups of further filters, with a menu that leads to each. */
export function OtherFilterPanel({ infos, value, otherMinusHeight = 300, ...props }: OtherFilterPanelProps) {
  const { handleClose, changeValue } = props;
  const height = useWindowDimensions().height - otherMinusHeight;
  const scroll = useRef<ScrollView>(null);
  const tops = useRef<number[]>([]);
  const [values, setValues] = useState(value);
  const [active, setActive] = useState(0);
  const [room, setRoom] = useState(0);
  const drawn = useDeferredValue(infos.length, drawnAtOnce);

  const open = (i: number) => {
    setActive(i);
    scroll.current?.scrollTo({ y: tops.current[i] });
  };
  const follow = (y: number) =>
    setActive(
      Math.max(
        0,
        tops.current.findLastIndex((top) => top <= y + 1),
      ),
    );
  const place = (i: number, { nativeEvent: { layout } }: LayoutChangeEvent) => {
    tops.current[i] = layout.y - headerHeight;
    // Below the last group there is room to bring it to the top as well.
    if (i === infos.length - 1)
      setRoom(layout.y + layout.height > height ? Math.max(0, height - headerHeight - layout.height) : 0);
  };

  return (
    <>
      <View style={[styles.row, { maxHeight: height }]}>
        <ScrollView style={styles.menu} showsVerticalScrollIndicator={false}>
          {infos.map(({ key, label }, i) => (
            <Touch
              key={key}
              disabled={i === active}
              accessibilityRole="tab"
              accessibilityState={{ selected: i === active }}
              onPress={() => open(i)}
              style={[styles.entry, i === active && styles.active]}
            >
              <Txt size={12} numberOfLines={1} color={i === active ? 'primary' : 'c6'}>
                {label}
              </Txt>
            </Touch>
          ))}
        </ScrollView>
        <ScrollView
          ref={scroll}
          style={styles.groups}
          stickyHeaderIndices={infos.slice(0, drawn).map((_, i) => 2 * i)}
          scrollEventThrottle={50}
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        >
          {infos.slice(0, drawn).flatMap((group, i) => [
            <View key={group.key} style={styles.header}>
              <Txt bold>{group.label}</Txt>
            </View>,
            <View key={`${group.key} entries`} onLayout={(event) => place(i, event)}>
              {group.data.map((entry, at) => (
                <Entry
                  // biome-ignore lint/suspicious/noArrayIndexKey: a definition's entries stay in their places
                  key={at}
                  entry={entry}
                  title={group.label}
                  value={values[keyOf(group, entry)]}
                  changeValue={(chosen) => setValues((before) => ({ ...before, [keyOf(group, entry)]: chosen }))}
                />
              ))}
            </View>,
          ])}
          <View style={{ height: room }} />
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

const keyOf = ({ key, data }: FilterGroup, entry: GroupEntry) =>
  entry.type === 'date' && data.length > 1 ? `${key}Date` : key;

interface EntryProps {
  entry: GroupEntry;
  title: string;
  value: unknown;
  changeValue(value?: OptionId[] | DateRange): void;
}

function Entry({ entry, title, value, changeValue }: EntryProps) {
  const options = useFilterOptions(entry.type === 'options' ? entry : {});
  if (entry.type === 'date')
    return <DateRangeRow title={title} value={value as DateRange | undefined} changeValue={changeValue} />;

  const ids = (value ?? []) as OptionId[];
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
  header: { height: headerHeight, justifyContent: 'center', backgroundColor: colors.cf },
  empty: { height: 42, paddingTop: 8 },
});
