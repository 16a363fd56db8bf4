/*
 * Shows the transcript of one recorded call as a chat, with the customer's name, sex and level in
 * the header. The route hands over the request parameters, useRecord loads the transcript, and the
 * same object feeds both the title and the chat. A failed first load replaces the chat with an
 * error and a way to retry, whereas an error that comes when a transcript is already there leaves
 * it on screen.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { CallTranscript, TranscriptSentence } from '@/api/record/follow/transcript';
import { readList } from '@/api/value/readJson';
import { Empty } from '@/components/list/Empty';
import { NetError } from '@/components/list/NetError';
import { SexMark } from '@/components/record/SexMark';
import { useRecord } from '@/components/record/useRecord';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';

/** What was said in a recorded call. */
export function RecordTranslate({ route, navigation }: ScreenProps<'RecordTranslate'>) {
  const params = route.params?.params;
  // The request is named only once there are parameters. The translated ids supply the extra
  // fields read below, such as levelIdName in the title and createIdInfo for the agent.
  const record = useRecord({
    fetchName: params && 'translateRecord',
    params,
    translateKeys: ['statusId', 'levelId', 'createId'],
  });
  // Until the data arrives, the empty object lets the title and the chat render with their
  // placeholders.
  const { data: transcript = {}, loading } = record;
  return (
    <Page backgroundColor={colors.bg}>
      <Header titleComponent={<RecordTranslateTitle info={transcript} />} goBack={navigation.goBack} />
      {!record.data && record.error !== undefined ? (
        <NetError message={record.error} refresh={record.refresh} busy={loading} />
      ) : (
        <TranscriptView info={transcript} loading={loading} />
      )}
    </Page>
  );
}

/**
 * The name may shrink and is cut to one line, so a long one doesn't push the mark and the level
 * out of the header. The dot belongs to the level and goes away with it.
 */
const RecordTranslateTitle = ({ info: { name, sex, levelIdName } }: { info: CallTranscript }) => (
  <View style={styles.title}>
    <Txt size={16} numberOfLines={1} style={styles.name} accessibilityRole="header">
      {name || '客户姓名'}
    </Txt>
    <SexMark sex={sex} />
    {levelIdName && (
      <>
        <View style={styles.dot} />
        <Txt size={12} color="primary">
          {levelIdName}
        </Txt>
      </>
    )}
  </View>
);

/** A call as a chat: the agent on the right, the customer on the left. */
function TranscriptView({ info, loading }: { info: CallTranscript; loading: boolean }) {
  const { createIdInfo: agent, avatar, sex, startTime } = info;
  const sentences = readList<TranscriptSentence>(info.backJson);
  // The agent's channel depends on who placed the call: with isCaller 1 it is 0, with isCaller 0
  // it is 1. A missing value becomes NaN, which is falsy, and so also gives 1. Number matters for
  // text, since '0' as a string would count as true.
  const agentChannel = Number(info.isCaller) ? 0 : 1;
  const sides = {
    agent: { name: agent?.name || '经纪人', photo: agent?.photo, sex: agent?.gender },
    customer: { name: '客户', photo: avatar, sex },
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Txt size={12} color="c9" style={styles.time}>
        {startTime || '—'}
      </Txt>
      {loading && <ActivityIndicator color={colors.primary} />}
      {!loading && !sentences.length && <Empty tips="暂无通话内容~" />}
      {sentences.map(({ ChannelId, BeginTime, Text }) => {
        // ChannelId is turned into a number first, because the strict comparison would never match
        // a string '0' with 0.
        const isAgent = Number(ChannelId) === agentChannel;
        // The name is taken out for the line above the bubble; what is left, photo and sex, goes
        // to the avatar as its props.
        const { name, ...face } = sides[isAgent ? 'agent' : 'customer'];
        // The key joins channel and start time, since both sides may begin to speak at the same
        // moment.
        return (
          <View key={`${ChannelId} ${BeginTime}`} style={[styles.row, isAgent && styles.right]}>
            <Avatar size={42} {...face} />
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
 * An agent's row reverses its direction, which moves the avatar to the right without changing the
 * order of the elements; end then aligns the name and bubble to that side.
 */
const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 16 },
  name: { flexShrink: 1 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.primary },
  page: { gap: 16, paddingHorizontal: spacings.page, paddingVertical: 16 },
  time: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: 10 },
  right: { flexDirection: 'row-reverse' },
  said: { flexShrink: 1, alignItems: 'flex-start', gap: 6, maxWidth: '75%' },
  end: { alignItems: 'flex-end' },
  bubble: { paddingHorizontal: 12, paddingVertical: 10, borderRadius: radii.card, backgroundColor: colors.cf },
  own: { backgroundColor: colors.bg4 },
  text: { lineHeight: 21 },
});
