/*
 * Loads the layouts of one community and shows them under tabs by number of rooms, leaving the
 * look of each to the caller's `renderItem`. Tabs and rows are both worked out from the same
 * loaded records, so choosing a tab sends no request. A "roomlayout" signal refreshes the record.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { manualOrder, type RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { Empty } from '@/components/list/Empty';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useRecord } from '../useRecord';
import { WhenLoaded } from '../WhenLoaded';

interface LayoutListProps {
  residentialQuarterNo: string;
  renderItem(layout: RoomLayoutRecord): ReactNode;
}

/**
 * Can serve as a tab key beside the real room numbers because tabsOf makes no tab for 0 rooms.
 */
const all = 0;

/** The layouts of a community in the order that was given to them: all, or those with one number of rooms. */
export function LayoutList({ residentialQuarterNo, renderItem }: LayoutListProps) {
  // Nothing here asks for a second page, so the tabs count just the records of this one answer.
  const record = useRecord({
    fetchName: 'getRoomLayout',
    params: { residentialQuarterNo, size: 99, orders: manualOrder },
    translateKeys: ['updateId', 'decorateType', 'orientation', 'status'],
  });
  useRefreshListener('roomlayout', record.refresh);
  const { data } = record;
  const layouts = data?.records ?? [];
  // After a change all layouts show again: none may be left with the chosen number of rooms.
  const [chosen, setChosen] = useState({ data, rooms: all });
  // The choice remembers the `data` object it was made on. A new object no longer matches, so the
  // choice lapses in the same render, without an effect.
  const rooms = chosen.data === data ? chosen.rooms : all;

  return (
    <WhenLoaded record={record}>
      {layouts.length > 0 && (
        <TabStrip tabs={tabsOf(layouts)} activeTab={rooms} changeTab={({ key }) => setChosen({ data, rooms: key })} />
      )}
      <FlatList
        key={rooms}
        data={rooms === all ? layouts : layouts.filter(({ room }) => Number(room) === rooms)}
        keyExtractor={({ roomLayoutNo }) => roomLayoutNo}
        renderItem={({ item }) => <SectionBoundary>{renderItem(item)}</SectionBoundary>}
        ListEmptyComponent={<Empty />}
        contentContainerStyle={styles.content}
      />
    </WhenLoaded>
  );
}

/** "不限(3)", "2室(1)", "3室(2)" */
function tabsOf(layouts: readonly RoomLayoutRecord[]) {
  // Layouts with 0 or no readable number of rooms get no tab but still count under "不限": rooms 2,
  // 0, 3, 3 give "不限(4)", "2室(1)", "3室(2)".
  const rooms = layouts.map(({ room }) => Number(room)).filter(Boolean);
  // The comparison is needed because a plain sort goes by text and would put 10 before 2.
  const numbers = [...new Set(rooms)].sort((a, b) => a - b);
  const countOf = (key: number) => rooms.filter((one) => one === key).length;
  return [
    { key: all, label: `不限(${layouts.length})` },
    ...numbers.map((key) => ({ key, label: `${key}室(${countOf(key)})` })),
  ];
}

const styles = StyleSheet.create({ content: { paddingTop: spacings.card, paddingBottom: 24 } });
