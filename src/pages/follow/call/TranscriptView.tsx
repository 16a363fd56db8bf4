/*
 * Renders a call transcript that its parent has loaded, as a list of chat rows under the start
 * time. The sentences are read from backJson, and the channel of a sentence decides which of two
 * prepared sides, agent or customer, lends it a name and a portrait. The spinner and the notice of
 * an empty call exclude each other, so the notice doesn't flash up during loading.
 */
import { Image } from 'expo-image';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import type { CallTranscript, TranscriptSentence } from '../../../api/record/customer/transcript';
import { readList } from '../../../api/value/readJson';
import { man, toUri, women } from '../../../api/value/toUri';
import { Empty } from '../../../components/list/Empty';
import { Txt } from '../../../components/ui/Txt';
import { colors, spacings } from '../../../components/ui/theme';

/** A call as a chat: the agent on the right, the customer on the left. */
export function TranscriptView({ info, loading }: { info: CallTranscript; loading: boolean }) {
  const { createIdInfo: agent, avatar, sex, startTime } = info;
  const sentences = readList<TranscriptSentence>(info.backJson);
  // One of the two channels, 0 or 1, is the agent's: 0 if isCaller is a number other than zero,
  // otherwise 1. A missing isCaller becomes NaN and falls into the second case.
  const agentChannel = Number(info.isCaller) ? 0 : 1;
  // Only the exact text '女' picks the female portrait; any other value, and a missing one, gets
  // the male one.
  const faceOf = (gender?: string) => (gender === '女' ? women : man);
  // Both sides are worked out once per render, before the loop, so the sentences only choose
  // between them.
  const sides = {
    agent: { name: agent?.name || '经纪人', photo: toUri(agent?.photo, 'small', faceOf(agent?.gender)) },
    customer: { name: '客户', photo: toUri(avatar, 'small', faceOf(sex)) },
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Txt size={12} color="c9" style={styles.time}>
        {startTime || '—'}
      </Txt>
      {loading && <ActivityIndicator color={colors.primary} />}
      {!loading && !sentences.length && <Empty tips="暂无通话内容~" />}
      {sentences.map(({ ChannelId, BeginTime, Text }) => {
        const isAgent = ChannelId === agentChannel;
        const { name, photo } = sides[isAgent ? 'agent' : 'customer'];
        // Channel and start time together form the key, as a start time alone could occur on both
        // channels.
        return (
          <View key={`${ChannelId} ${BeginTime}`} style={[styles.row, isAgent && styles.right]}>
            <Image source={photo} style={styles.photo} />
            <View style={[styles.said, isAgent && styles.end]}>
              <Txt size={12} color="c9" numberOfLines={1}>
                {name}
              </Txt>
              <View style={[styles.bubble, isAgent && styles.own]}>
                <Txt style={styles.text}>{Text}</Txt>
              </View>
            </View>
          </View>
        );
      })}
    </ScrollView>
  );
}

/**
 * The radius of 21 is half of the photo's 42 and makes it a circle. A bubble's column may take at
 * most 75% of the row, which leaves the other side visibly free.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: spacings.page, paddingVertical: 16 },
  time: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: 10 },
  right: { flexDirection: 'row-reverse' },
  photo: { width: 42, height: 42, borderRadius: 21, backgroundColor: colors.cf },
  said: { flexShrink: 1, alignItems: 'flex-start', gap: 6, maxWidth: '75%' },
  end: { alignItems: 'flex-end' },
  bubble: { paddingHorizontal: 12, paddingVertical: 10, borderRadius: 10, backgroundColor: colors.cf },
  own: { backgroundColor: colors.bg4 },
  text: { lineHeight: 21 },
});
