/*
 * Renders the transcript lines as chat bubbles, each under its time, or a notice while there are
 * none. The agent's name and photo come from the app's store, the lines from the caller. An effect
 * that depends on the id of the last line scrolls the list down when that id changes.
 */
import { useEffect, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/api/record/app/signIn';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import type { TranscriptMessage } from './transcript';

/** What has been said in a call so far; the newest comes into view by itself. */
export function AiTaskTranscript({ lines }: { lines: TranscriptMessage[] }) {
  const eName = useAppInfo((info) => info.eName);
  const avatar = useAppInfo((info) => info.avatar);
  // Keyed by the speaker of a line; the agent's entry falls back to a general word when the name
  // is empty.
  const names = { robot: '机器人', agent: eName || '经纪人', customer: '客户' };
  const list = useRef<ScrollViewInstance>(null);
  // The id stands for the whole list: a new array that ends in the same line doesn't scroll, so a
  // reader who has moved up isn't pulled down by a mere redraw. It is undefined for an empty list.
  const newest = lines.at(-1)?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new line moves the list
  useEffect(() => {
    // The wait gives the new line time to be laid out before the end is sought. Lines that follow
    // each other within 200 ms cancel the earlier timer, so the list scrolls once for them. While
    // there are no lines no list is mounted, hence the optional call.
    const timer = setTimeout(() => list.current?.scrollToEnd(), 200);
    return () => clearTimeout(timer);
  }, [newest]);

  // This return has to stay below the hooks, which must run in the same order whether or not there
  // are lines.
  if (!lines.length)
    return (
      <View style={styles.empty}>
        <Txt color="c9">暂无对话信息</Txt>
      </View>
    );
  return (
    <ScrollView ref={list} style={styles.list} contentContainerStyle={styles.lines}>
      {lines.map((line) => (
        <View key={line.id} style={styles.line}>
          <Txt size={10} color="c9" style={styles.time}>
            {line.time}
          </Txt>
          <Bubble {...line} name={names[line.speaker]} avatar={avatar} />
        </View>
      ))}
    </ScrollView>
  );
}

interface BubbleProps extends Pick<TranscriptMessage, 'speaker' | 'text'> {
  name: string;
  /** The agent's photo; it also stands for the robot that speaks in their place. */
  avatar: UserInfo['photo'];
}

/** The customer speaks from the left, robot and agent from the right. */
function Bubble({ speaker, text, name, avatar }: BubbleProps) {
  // Robot and agent are treated alike here: same side, colour and photo, so only the name tells
  // them apart. The customer gets no photo.
  const isCustomer = speaker === 'customer';
  return (
    <View style={[styles.bubble, !isCustomer && styles.right]}>
      <Avatar photo={isCustomer ? undefined : avatar} size={40} />
      <View style={[styles.said, !isCustomer && styles.saidRight]}>
        <Txt size={12} color="c9">
          {name}
        </Txt>
        <View style={[styles.text, !isCustomer && styles.own]}>
          <Txt style={styles.words}>{text}</Txt>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  list: { flex: 1, backgroundColor: colors.bg },
  lines: { gap: 14, paddingHorizontal: spacings.page, paddingVertical: 12 },
  line: { gap: 6 },
  time: { textAlign: 'center' },
  bubble: { flexDirection: 'row', gap: 8 },
  right: { flexDirection: 'row-reverse' },
  said: { flexShrink: 1, maxWidth: '80%', gap: 4, alignItems: 'flex-start' },
  saidRight: { alignItems: 'flex-end' },
  text: { padding: 10, borderRadius: radii.card, backgroundColor: colors.cf },
  own: { backgroundColor: colors.bg4 },
  words: { lineHeight: 20 },
});
