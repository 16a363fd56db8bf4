/*
 * Lists the replies of one content kind under a house and reloads whenever a 'reply' refresh is
 * announced. The rows share one set of actions, whose dialogs are rendered once beside the list. A
 * press on a row's quoted text opens the content that the reply answers, found by parentNo;
 * without that number the press does nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReplyRecord } from '@/api/record/house/comment';
import { type ContentKind, contentKinds, houseParams } from '@/api/record/house/contentKinds';
import { List, type ListHandle } from '@/components/list/List';
import { openContent } from '@/components/record/comment/openContent';
import { useContentActions } from '@/components/record/comment/useContentActions';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { ReplyItem } from './ReplyItem';

interface AllReplyListProps {
  /** Needs a `key` where it can change: each kind is a list of its own. */
  kind: ContentKind;
  houseNo: string;
}

/** All replies under what was written about a house, of one kind, each with the text that it answers. */
export function AllReplyList({ kind, houseNo }: AllReplyListProps) {
  const navigation = useNavigation<Navigation>();
  // Fixed at mount, so the list gets the same object on each render. A later change of kind or
  // houseNo isn't picked up, and without a new key the list would fetch one kind with the
  // parameters of another.
  const [query] = useState({ ...houseParams(kind, houseNo), signFlag: true } as const);
  const list = useRef<ListHandle<ReplyRecord>>(null);
  useRefreshListener('reply', () => list.current?.reload());
  const { actions, dialogs } = useContentActions();
  return (
    <View style={styles.list}>
      <List
        ref={list}
        fetchName={contentKinds[kind].list}
        params={query}
        translateKeys={['createId']}
        renderItem={(reply) => (
          <Card apart>
            <ReplyItem
              kind={kind}
              info={reply}
              actions={actions}
              openOrigin={() => reply.parentNo && openContent(navigation, kind, reply.parentNo)}
            />
          </Card>
        )}
      />
      {dialogs}
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, paddingTop: spacings.card } });
