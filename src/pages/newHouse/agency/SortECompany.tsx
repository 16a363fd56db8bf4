/*
 * Lets the user drag a project's agencies into order and stores that order. Drops are collected as
 * functions and not as a finished list: the screen replays them over the loaded rows, and saving
 * replays them over rows read anew. After a successful save it shows a message and leaves the
 * screen.
 */
import Building from 'lucide-react-native/icons/building-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type EcSourceRecord, ecOrder } from '@/api/record/newHouse/ecSource';
import { Toast } from '@/api/toast';
import { type DropOnto, SortableList } from '@/components/list/sortable/SortableList';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { colors } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useWrite } from '@/store/useWrite';

/** Puts the agencies of a project in order by hand; the first of them shows on its page. */
export function SortECompany({ route, navigation, title }: ScreenProps<'SortECompany'>) {
  const { id } = route.params;
  // Used both for showing the list and for the read before saving, so the drops are replayed over
  // rows asked for in the same order.
  const query = { newHouseNo: id, orders: ecOrder };
  const record = useRecord({ fetchName: 'eCompanyList', params: query, translateKeys: ['coordinatorPosition'] });
  // In the order in which they were made; each turns one list of rows into the next, so they must
  // not be rearranged.
  const [drops, setDrops] = useState<DropOnto<EcSourceRecord>[]>([]);
  // Starts from the given rows and applies the oldest drop first. Without drops the rows come back
  // as they are, and before loading the list is empty.
  const sorted = (sources: EcSourceRecord[] = []) => drops.reduce((rows, onto) => onto(rows), sources);
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();
  // Covers leaving as well as writing, so no row can be dragged between the stored order and the
  // closed screen.
  const busy = writing || leaving;

  // Sort numbers count down from the number of rows just read: three agencies get 3, 2 and 1. All
  // rows are sent, also those that were not moved, so no old number can get between the new ones.
  const save = () =>
    write({
      fetchName: 'sortECompany',
      // The agency with the greatest `ecSort` comes first.
      readFirst: readFirst('eCompanyList', query, ({ records = [] }) =>
        sorted(records).map(({ ecSourceNo }, index) => ({ ecSourceNo, ecSort: records.length - index })),
      ),
      // Runs after the write has succeeded; until then the drops stay, and a failed save can be
      // tried again.
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} tips="长按公司，进行拖拽排序" goBack={navigation.goBack} />
      <View style={styles.list}>
        <WhenLoaded record={record}>
          <SortableList
            records={sorted(record.data?.records)}
            keyOf={({ ecSourceNo }) => ecSourceNo}
            renderItem={(source) => <SourceRow source={source} />}
            onOrder={(_, onto) => setDrops((before) => [...before, onto])}
            disabled={busy}
          />
        </WhenLoaded>
      </View>
      <BottomActions disabled={!record.data} busy={busy} onLeft={navigation.goBack} onRight={save} />
    </Page>
  );
}

/**
 * A row has no actions of its own, as here it is only dragged.
 */
const SourceRow = ({ source }: { source: EcSourceRecord }) => (
  <Card style={styles.source}>
    <Building size={20} color={colors.primary} />
    <View style={styles.texts}>
      <Txt bold>{source.companyName || '—'}</Txt>
      <View style={styles.coordinator}>
        <Avatar size={24} photo={source.coordinatorAvatar} />
        <Txt size={12} color="c6" numberOfLines={1} style={styles.name}>
          {source.coordinatorName || '—'}
        </Txt>
        <TagList small tint tags={[source.coordinatorPositionName || '—']} />
      </View>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  source: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 8 },
  coordinator: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
