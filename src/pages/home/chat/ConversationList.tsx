/*
 * Lists the employee's chats with a search field above them. The conversations come from one hook,
 * which also reports how loading goes; the search filters them in memory, without a request. A tap
 * on a row opens the chat and hands over the partner's ID, name and photo, so that its header has
 * something to show at once.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { oneLine } from '@/api/value/format';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { Empty } from '@/components/list/Empty';
import { ListFooter } from '@/components/list/ListFooter';
import { NetError } from '@/components/list/NetError';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import type { Navigation } from '@/components/ui/screen/route';
import { FlashList } from '@/components/ui/scroll/FlashList';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { CountBadge } from '@/components/ui/tag/CountBadge';
import { colors, spacings } from '@/components/ui/theme';
import type { ImConversation } from '@/platform/im/types';
import { ConversationSkeleton } from './ConversationSkeleton';
import { PartnerMark } from './PartnerMark';
import { useConversations } from './useConversations';

/**
 * The search goes through this too, so typing the fallback label finds the chats without a name.
 */
const nameOf = ({ name }: ImConversation) => name || '匿名';

/** All chats of the employee, the one with the newest message first. */
export function ConversationList() {
  const { conversations, state, refresh } = useConversations();
  const [search, setSearch] = useState('');
  // Error and skeleton show only while there are no conversations at all. If a later refresh
  // fails, the list that was loaded stays.
  if (!conversations) return state === 'failed' ? <NetError refresh={refresh} /> : <ConversationSkeleton />;

  // Filtering keeps the order of the conversations. A search of blanks is trimmed to an empty
  // string, which every name includes, so all chats show. Letter case counts.
  const found = conversations.filter((one) => nameOf(one).includes(search.trim()));
  // The footer is left out when nothing is found, since the empty notice stands there instead. The
  // refresh mark turns only in the state `pulled`, not during other loads.
  return (
    <View style={styles.list}>
      <FilterSearchInput
        small
        hiddenBorder
        placeholder="请输入关键词搜索人员"
        handleChange={setSearch}
        style={styles.search}
      />
      <FlashList
        data={found}
        keyExtractor={({ userId }) => userId}
        renderItem={({ item }) => <ConversationRow conversation={item} />}
        ListEmptyComponent={<Empty tips="暂无会话消息~" />}
        ListFooterComponent={found.length ? <ListFooter /> : null}
        // The list stays at its top, where the chat with the newest message moves.
        maintainVisibleContentPosition={{ disabled: true }}
        refreshControl={<PullRefresh refreshing={state === 'pulled'} onRefresh={refresh} />}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
}

/**
 * A chat may have no last message: then the time stays empty and a dash stands for the text. A
 * message without text shows its description.
 */
function ConversationRow({ conversation }: { conversation: ImConversation }) {
  const { userId, faceUrl, unread, last } = conversation;
  const navigation = useNavigation<Navigation>();
  const name = nameOf(conversation);
  // The chat gets the stored name or an empty string, not the fallback label, so its header can
  // use its own placeholder.
  return (
    <Touch
      style={styles.row}
      onPress={() => navigation.push('Chat', { userID: userId, name: conversation.name ?? '', photo: faceUrl })}
    >
      <Avatar size={48} photo={faceUrl} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <View style={styles.name}>
            <Txt size={16} numberOfLines={2} style={styles.shrinking}>
              {name}
            </Txt>
            <PartnerMark userID={userId} />
          </View>
          <Txt size={12} color="c9">
            {last && dayjs(last.time * 1000).format('YYYY-MM-DD HH:mm')}
          </Txt>
        </View>
        <View style={styles.line}>
          <Txt size={12} color="c9" numberOfLines={1} style={styles.said}>
            {oneLine(last?.text || last?.description || '') || '—'}
          </Txt>
          <CountBadge whole count={unread} />
        </View>
      </View>
    </Touch>
  );
}

/**
 * The name takes the width that the time leaves over and shrinks within it, so a long name wraps
 * to a second line and doesn't push its mark or the time out of the row.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  search: { marginHorizontal: spacings.page, marginBottom: 8, backgroundColor: colors.bg },
  rows: { paddingBottom: spacings.raisedTab },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, paddingHorizontal: spacings.page },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 22 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinking: { flexShrink: 1 },
  said: { flex: 1 },
});
