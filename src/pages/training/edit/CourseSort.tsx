/*
 * Lists the sections of a course and saves a new order after each drop. The record supplies the
 * sections, `useDroppedOrder` holds the rows that the list shows, and `save` sends the places that
 * changed. Dragging is disabled while the order isn't settled or a write is running, so drops
 * don't overlap.
 */
import { StyleSheet, View } from 'react-native';
import type { TrainVideo } from '@/api/record/training/train';
import { type DropOnto, SortableList } from '@/components/list/sortable/SortableList';
import { LoadAgain } from '@/components/record/detail/DetailCard';
import { useDroppedOrder } from '@/components/record/useDroppedOrder';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { Facts, learnersFact, lengthFact } from '../course/Facts';

/** Puts the sections of a course in order by hand; each drop is saved at once. */
export function CourseSort({ navigation, route: { params }, title }: ScreenProps<'CourseSort'>) {
  const { courseNo } = params;
  // Shared by the record and by `readFirst` in `save`, so both ask for the course with the same
  // parameters.
  const query = { courseNo, videoFlag: true } as const;
  const record = useRecord({ fetchName: 'courseDetail', params: query });
  useRefreshListener('courseDetail', record.refresh);
  const order = useDroppedOrder(record, record.data?.trainVideoBeanList);
  const { write, writing } = useWrite();

  const save = (sections: TrainVideo[], onto: DropOnto<TrainVideo>) => {
    // The order is told of the drop before the write starts, because the list draws `order.rows`
    // and not the `sections` it handed over.
    order.drop(sections);
    write({
      fetchName: 'editTrainVideoBatch',
      readFirst: readFirst('courseDetail', query, ({ trainVideoBeanList = [] }) => {
        // Places count from 1, and only sections whose stored place differs are sent. With A, B, C
        // stored as 1, 2, 3, dropping C before B sends C with 2 and B with 3, while A is left out.
        // `onto` repeats the drop on the sections handed in here, which may differ from those on
        // the screen.
        const moved = onto(trainVideoBeanList).flatMap(({ id = '', videoSort }, i) =>
          videoSort === i + 1 ? [] : { courseNo, id, videoSort: i + 1 },
        );
        return moved.length ? moved : undefined;
      }),
      final(ok) {
        // After a failure the rows may show an order that was not stored, so the course is loaded
        // again.
        if (!ok) record.refresh();
      },
    });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} tips="长按小节，进行拖拽排序" goBack={navigation.goBack} />
      <View style={styles.list}>
        <WhenLoaded record={record}>
          {order.isStuck && <LoadAgain onPress={record.refresh} />}
          <SortableList
            records={order.rows}
            keyOf={({ videoNo }) => videoNo}
            renderItem={(section, index) => <SectionPlace section={section} place={index + 1} />}
            onOrder={save}
            disabled={!order.isSettled || writing}
          />
        </WhenLoaded>
      </View>
    </Page>
  );
}

/**
 * The place is padded to two digits: 3 becomes "03", and 12 stays as it is.
 */
const SectionPlace = ({ section, place }: { section: TrainVideo; place: number }) => (
  <Card style={styles.section}>
    <Txt bold>
      {String(place).padStart(2, '0')}
      {section.videoName}
    </Txt>
    <Facts facts={[lengthFact(section.videoLength), learnersFact(section.attendNum)]} />
  </Card>
);

const styles = StyleSheet.create({ list: { flex: 1 }, section: { gap: 8 } });
