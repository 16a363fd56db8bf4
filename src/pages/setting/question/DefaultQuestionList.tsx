/*
 * Shows the questions of one place and lets the user drag them into another order or remove them.
 * The loaded record feeds useDroppedOrder, whose rows are what is drawn. A drop goes to those rows
 * first and then to the backend, and the question signal loads the record again.
 */
import X from 'lucide-react-native/icons/x';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ComQuestion } from '@/api/record/setting/question';
import { EmptyLine } from '@/components/list/EmptyLine';
import { type DropOnto, SortableList } from '@/components/list/sortable/SortableList';
import { LoadAgain } from '@/components/record/detail/DetailCard';
import { useDroppedOrder } from '@/components/record/useDroppedOrder';
import { useRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { QuestionChip } from './QuestionChip';

/** The questions that one place offers, in their order. */
export function DefaultQuestionList({ type }: { type: number }) {
  // One page of 999 stands for the whole list. It is sorted by the same rank that a drop writes.
  const query = { type, size: 999, orders: [{ asc: true, column: '`rank`' }] };
  const record = useRecord({ fetchName: 'quickQuestionList', params: query });
  useRefreshListener('question', record.refresh);
  const order = useDroppedOrder(record, record.data?.records);
  // While a write runs the list can't be dragged, so a second drop has to wait for the first to
  // end.
  const { write, writing } = useWrite();

  const sort = (questions: ComQuestion[], onto: DropOnto<ComQuestion>) => {
    order.drop(questions);
    // The move is applied to the records that readFirst hands over, not to the rows on screen.
    // Ranks count from 1: if a, b, c are read and c was dropped in front, c gets 1, a gets 2 and b
    // gets 3.
    write({
      fetchName: 'sortQuickQuestion',
      readFirst: readFirst('quickQuestionList', query, ({ records = [] }) => ({
        list: onto(records).map(({ id }, i) => ({ id, rank: i + 1 })),
      })),
      final(ok) {
        // The rows already show the new order, so after a failure the stored one has to be loaded
        // to replace it.
        if (!ok) record.refresh();
      },
    });
  };
  const remove = ({ id, content }: ComQuestion) => {
    // A question without text is named in general words, as empty brackets would tell the user
    // nothing.
    const question = content ? `【${content}】` : '该问题';
    write({
      ask: { message: `确认把${question}移除？`, okText: '移除' },
      fetchName: 'deleteQuickQuestion',
      params: { id },
    });
  };

  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Txt bold>默认问题</Txt>
        <Txt size={10} color="c9">
          长按可拖拽排序
        </Txt>
      </View>
      {order.isStuck && <LoadAgain onPress={record.refresh} />}
      {!record.data && record.loading && <ActivityIndicator color={colors.primary} />}
      {record.data && !order.rows.length && <EmptyLine text="暂无问题~" />}
      {order.rows.length > 0 && (
        <SortableList
          records={order.rows}
          keyOf={({ id }) => id}
          renderItem={(question) => (
            <QuestionChip question={question} icon={X} color="c9" onPress={() => remove(question)} />
          )}
          onOrder={sort}
          disabled={!order.isSettled || writing}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  // Of fixed height, so that nothing below moves away from a finger when a question is added.
  card: { height: '33%', gap: 8, padding: 0, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 6, paddingHorizontal: 16, paddingTop: 12 },
});
