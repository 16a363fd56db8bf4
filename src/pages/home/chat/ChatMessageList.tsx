/*
 * Draws the loaded messages in an inverted list, so index 0, the newest, stands at the bottom and
 * the list's footer at the top. Scrolling towards the oldest message asks the history for older
 * ones. Before any messages are there, a spinner or an error with a retry fills the space; later
 * the same states show in the footer, and the messages stay visible.
 */
import dayjs from 'dayjs';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/api/value/toUri';
import { NetError } from '@/components/list/NetError';
import { Button } from '@/components/ui/button/Button';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import type { ImMessage } from '@/platform/im/types';
import { useAppInfo } from '@/store/useAppInfo';
import { ChatMessageBody } from './ChatMessageBody';
import { isTimed } from './chatMessages';
import type { useChatHistory } from './useChatHistory';

interface ChatMessageListProps {
  history: ReturnType<typeof useChatHistory>;
  /** The partner's picture, for messages that don't bring one. */
  photo?: string | ImageSource;
}

/** The messages of a chat, with the newest at the bottom. */
export function ChatMessageList({ history, photo }: ChatMessageListProps) {
  const { messages, state, more, loadOlder, again } = history;
  const ownPhoto = useAppInfo((info) => info.avatar);
  const list = useRef<FlatList<ImMessage>>(null);
  const newest = messages?.[0];
  // Set only while the newest message is the employee's own. Sending changes this ID and brings
  // the list back to the bottom, which is offset 0 when inverted; a partner's message or an older
  // page causes no jump.
  const sent = newest?.isSelf ? newest.msgID : undefined;
  useEffect(() => {
    if (sent) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [sent]);

  if (!messages)
    return (
      <View style={styles.list}>
        {state === 'failed' ? (
          <NetError refresh={again} />
        ) : (
          <ActivityIndicator color={colors.primary} style={styles.mark} accessibilityLabel="加载中" />
        )}
      </View>
    );
  // The message at `index + 1` is the older neighbour, by which a row decides whether to show its
  // time. The oldest loaded one has none and shows its time, until an older page puts a message
  // within ten minutes before it.
  return (
    <FlatList
      ref={list}
      inverted
      // A new message scrolls the list only while the user is at its newest messages.
      maintainVisibleContentPosition={followsNewest}
      data={messages}
      keyExtractor={({ msgID }) => msgID}
      renderItem={({ item, index }) => (
        <Message message={item} before={messages[index + 1]} photo={item.isSelf ? ownPhoto : item.faceUrl || photo} />
      )}
      onEndReached={loadOlder}
      onEndReachedThreshold={0.5}
      ListFooterComponent={<Older failed={state === 'failed'} loading={more || state === 'loading'} again={again} />}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Index 0 is the newest message. If the user is 30 points away from the bottom, a new message
 * scrolls into view; at 100 points what is being read stays in place.
 */
const followsNewest = { minIndexForVisible: 0, autoscrollToTopThreshold: 40 };

/** What stands above the oldest message: a loading mark, or the way to try again. */
function Older({ failed, loading, again }: { failed: boolean; loading: boolean; again(): void }) {
  // A failure goes first, so the button shows even if `more` is set and the spinner would be due.
  if (failed) return <Button label="刷新" kind="outline" size="small" onPress={again} style={styles.again} />;
  return loading && <ActivityIndicator size="small" color={colors.c9} style={styles.mark} />;
}

interface MessageProps {
  message: ImMessage;
  before?: ImMessage;
  photo?: string | ImageSource;
}

function Message({ message, before, photo }: MessageProps) {
  // `time` counts seconds while dayjs takes milliseconds, hence the factor of 1000 below.
  const { isSelf, time } = message;
  return (
    <View>
      {isTimed(message, before) && (
        <Txt size={12} color="c9" style={styles.time}>
          {dayjs(time * 1000).format('MM-DD HH:mm')}
        </Txt>
      )}
      <View style={[styles.row, isSelf && styles.own]}>
        <Avatar size={30} photo={photo} />
        <View style={[styles.bubble, isSelf && styles.ownBubble]}>
          <View style={[styles.arrow, isSelf && styles.ownArrow]} />
          <SectionBoundary>
            <ChatMessageBody message={message} />
          </SectionBoundary>
        </View>
      </View>
    </View>
  );
}

/**
 * The arrow is a small square turned by 45 degrees and half hidden in the bubble, so one corner
 * sticks out. For own messages `left: 'auto'` has to undo the left offset, or the arrow would stay
 * on the wrong side.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.bg },
  content: { paddingHorizontal: spacings.page, paddingVertical: 8 },
  mark: { marginVertical: 16 },
  again: { alignSelf: 'center', marginVertical: 10 },
  time: { marginVertical: 8, textAlign: 'center' },
  row: { flexDirection: 'row', gap: 12, marginVertical: 8 },
  own: { flexDirection: 'row-reverse' },
  bubble: { maxWidth: '70%', padding: 10, borderRadius: 8, backgroundColor: colors.cf },
  ownBubble: { backgroundColor: colors.primary },
  arrow: {
    position: 'absolute',
    top: 11,
    left: -4,
    width: 8,
    height: 8,
    backgroundColor: colors.cf,
    transform: [{ rotate: '45deg' }],
  },
  ownArrow: { left: 'auto', right: -4, backgroundColor: colors.primary },
});
