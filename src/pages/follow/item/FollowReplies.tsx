/*
 * Draws the replies to a follow-up in one card, numbered in the order of the list. Each reply
 * arrives with its writer, time and houses worked out beforehand, so nothing is loaded or kept
 * here. Taps lead out in two ways: the edit link pushes `WriteFollow` with the number of the
 * reply, and the place of writing goes to the caller through `onLocate`.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { WriterTrace } from '@/api/record/follow/followUp';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { FollowHouseChips } from './FollowHouseChips';
import { FollowTrace } from './FollowTrace';
import { FollowWriter } from './FollowWriter';
import type { FollowReply } from './followRow';

interface FollowRepliesProps {
  replies: FollowReply[];
  /**
   * Only handed on to `WriteFollow`; the replies look the same with or without it.
   */
  isSH?: boolean;
  /**
   * Gets the whole reply, as a reply carries the fields of a trace itself.
   */
  onLocate(trace: WriterTrace): void;
}

export function FollowReplies({ replies, isSH, onLocate }: FollowRepliesProps) {
  const navigation = useNavigation<Navigation>();
  // Without replies there is no card at all, not an empty one. The hook has to stay above this
  // return, as React needs the same hooks on each render.
  if (!replies.length) return null;
  return (
    <Card style={styles.card}>
      {replies.map((reply, i) => (
        <View key={reply.followUpNo} style={[styles.reply, i > 0 && styles.apart]}>
          <View style={styles.head}>
            <Txt bold style={styles.number}>
              回访{i + 1}：
            </Txt>
            <FollowWriter employee={reply.empInfo} noDepartment="未知" />
            <Touch
              style={styles.edit}
              hitSlop={8}
              onPress={() =>
                navigation.push('WriteFollow', { isSH, followUpNo: reply.followUpNo, edit: true, type: 'reply' })
              }
            >
              <Txt size={12} color="primary">
                编辑
              </Txt>
            </Touch>
          </View>
          <Txt size={12} color="c9">
            {reply.time || '—'}
          </Txt>
          <FollowHouseChips houses={reply.houseInfo} />
          <Txt style={styles.text}>{reply.followUpInfo || '—'}</Txt>
          <FollowTrace trace={reply} onLocate={onLocate} />
        </View>
      ))}
    </Card>
  );
}

/**
 * The card gives up its vertical padding because each reply brings its own 12. `apart` is left off
 * the first reply, so three replies have two lines between them.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10, paddingVertical: 0 },
  reply: { gap: 8, paddingVertical: 12 },
  apart: { borderTopWidth: 1, borderColor: colors.cf6 },
  head: { flexDirection: 'row', alignItems: 'center' },
  number: { flexShrink: 0 },
  edit: { marginLeft: 'auto', paddingLeft: 12 },
  text: { lineHeight: 21 },
});
