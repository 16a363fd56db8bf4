import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TrainVideo } from '@/api/record/training/train';
import { Toast } from '@/api/toast';
import { SortableList } from '@/components/list/sortable/SortableList';
import { useRecord } from '@/components/record/useRecord';
import { existing, WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { Facts, learnersFact, lengthFact } from '../course/Facts';

/** Puts the sections of a course in order by hand; each drop is saved at once. */
export function CourseSort({ navigation, route: { params }, title }: ScreenProps<'CourseSort'>) {
  const { courseNo } = params;
  const record = existing(useRecord({ fetchName: 'courseDetail', params: { courseNo, videoFlag: true } }));
  const [sorted, setSorted] = useState<TrainVideo[]>();
  const sections = sorted ?? record.data?.trainVideoBeanList ?? [];
  const { write, writing } = useWrite();

  const save = (order: TrainVideo[]) => {
    setSorted(order);
    const placed = order.map((section, i) => ({ ...section, videoSort: i + 1 }));
    // After a failure the places are still the stored ones: the next drop sends these rows again.
    const moved = placed.filter(({ videoSort }, i) => videoSort !== order[i]?.videoSort);
    if (!moved.length) return;
    write({
      fetchName: 'editTrainVideoBatch',
      params: moved.map(({ id = '', videoSort }) => ({ courseNo, id, videoSort })),
      success() {
        Toast.show('操作成功');
        setSorted(placed);
      },
    });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} tips="长按小节，进行拖拽排序" goBack={navigation.goBack} />
      <View style={styles.list}>
        <WhenLoaded record={record}>
          <SortableList
            records={sections}
            keyOf={({ videoNo }) => videoNo}
            renderItem={(section, index) => <SectionPlace section={section} place={index + 1} />}
            onOrder={save}
            disabled={writing}
          />
        </WhenLoaded>
      </View>
    </Page>
  );
}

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
