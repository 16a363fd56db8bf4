/*
 * Shows the replies to one item in a card, from a record that the parent loads. Loaded replies are
 * drawn in 'detail' mode, which lets their writers pin them. An empty answer gives a line saying
 * so, and a missing answer that is no longer loading gives a button to load again.
 */
import { StyleSheet } from 'react-native';
import type { ReplyRecord } from '@/api/record/house/comment';
import type { ContentKind } from '@/api/record/house/contentKinds';
import { EmptyLine } from '@/components/list/EmptyLine';
import type { ContentActions } from '@/components/record/comment/useContentActions';
import { LoadAgain } from '@/components/record/detail/DetailCard';
import type { LoadedRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { ReplyItem } from './ReplyItem';

interface ReplyListViewProps {
  kind: ContentKind;
  replies: LoadedRecord<readonly ReplyRecord[]>;
  actions: ContentActions;
}

/** The replies to one item, below it. */
export function ReplyListView({ kind, replies: { data, loading, refresh }, actions }: ReplyListViewProps) {
  // Zero both for an empty answer and for none yet, so the heading and the empty line test data as
  // well: three replies give 回复(3), no data gives just 回复.
  const count = data?.length ?? 0;
  return (
    <Card style={styles.card}>
      <Txt size={16} bold accessibilityRole="header">
        {data ? `回复(${count})` : '回复'}
      </Txt>
      {data?.map((reply) => (
        <ReplyItem key={reply.id} kind={kind} info={reply} mode="detail" actions={actions} />
      ))}
      {data && !count && <EmptyLine room={24} text="暂无回复信息" />}
      {!data && !loading && <LoadAgain onPress={refresh} />}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 16, padding: 12 } });
