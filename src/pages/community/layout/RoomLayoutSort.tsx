/*
 * Lets the user drag a community's layouts into an order, or go back to the default order by area.
 * A drop first goes to useDroppedOrder, which supplies the rows on screen, and is then written
 * with ranks worked out from a fresh read of the same list. Dragging is blocked while a write runs
 * or the order isn't settled, so one drop is finished before the next begins.
 */
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import { StyleSheet, View } from 'react-native';
import { manualOrder, type RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { CardSkeleton } from '@/components/list/skeleton/CardSkeleton';
import { type DropOnto, SortableList } from '@/components/list/sortable/SortableList';
import { LayoutRow } from '@/components/record/community/LayoutRow';
import { LoadAgain } from '@/components/record/detail/DetailCard';
import { useDroppedOrder } from '@/components/record/useDroppedOrder';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { manualRanks } from './manualRanks';

/** Puts the layouts of a community in the order in which all lists show them. */
export function RoomLayoutSort({ route, navigation }: ScreenProps<'RoomLayoutSort'>) {
  const { residentialQuarterNo } = route.params;
  // Used for the page and again for the read before a write, so both see the same rows in the same
  // order. It asks for one page of 99; layouts beyond that don't appear here and take no part in
  // the ranking.
  const query = { residentialQuarterNo, current: 1, size: 99, orders: manualOrder };
  const record = useRecord({ fetchName: 'getRoomLayout', params: query, translateKeys: ['orientation'] });
  const { data, refresh } = record;
  useRefreshListener('roomlayout', refresh);
  // Holds the order on screen apart from the loaded record: rows are what the list draws,
  // isSettled allows dragging and isStuck brings up the button to load again.
  const order = useDroppedOrder(record, record.data?.records);
  // One writer serves both the drop and the restoring, so writing blocks dragging during either of
  // them and shows the restore button as busy.
  const { write, writing } = useWrite();

  // Gets the rows as they now lie and a function that repeats the same move on another list.
  const sort = (layouts: RoomLayoutRecord[], onto: DropOnto<RoomLayoutRecord>) => {
    // Comes before the write, so that the rows needn't wait for the server.
    order.drop(layouts);
    // Ranks are computed on what the server holds now and not on the rows on screen, which may be
    // out of date. The move is repeated on the fresh records, and manualRanks gets them both
    // before and after it. A reply without records counts as an empty list.
    write({
      fetchName: 'sortRoomLayout',
      readFirst: readFirst('getRoomLayout', query, ({ records = [] }) => manualRanks(records, onto(records))),
      // After a failure the rows on screen no longer match what is stored, so the list is loaded
      // again.
      final(ok) {
        if (!ok) refresh();
      },
    });
  };
  // Asks first, because it gives up the order made by hand. It needs no read beforehand, as it
  // sends just the community's number and no ranks.
  const restore = () =>
    write({
      ask: {
        title: '恢复默认排序',
        message: '是否确认恢复默认排序（按照户型面积从小到大自动排序）？',
        okText: '恢复',
      },
      fetchName: 'restoreRoomLayout',
      params: { residentialQuarterNo },
    });

  // Restoring waits for data, while the list is drawn from order.rows, which can differ from data
  // after a drop.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.title}>
            <Txt size={16} color="c6" accessibilityRole="header">
              排序
            </Txt>
            <Txt size={10} color="c9" style={styles.note}>
              *手动拖拽排序
            </Txt>
            <HeaderAction icon={RotateCcw} label="恢复默认" disabled={!data} busy={writing} onPress={restore} />
          </View>
        }
      />
      <WhenLoaded record={record} skeleton={<CardSkeleton />}>
        {order.isStuck && (
          <View style={styles.again}>
            <LoadAgain onPress={refresh} />
          </View>
        )}
        <SortableList
          records={order.rows}
          keyOf={({ roomLayoutNo }) => roomLayoutNo}
          renderItem={(layout) => (
            <Card>
              <LayoutRow layout={layout} />
            </Card>
          )}
          onOrder={sort}
          disabled={!order.isSettled || writing}
        />
      </WhenLoaded>
    </Page>
  );
}

/**
 * The note's flex pushes the restore button to the right end of the title.
 */
const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 16 },
  note: { flex: 1 },
  again: { paddingTop: spacings.page },
});
