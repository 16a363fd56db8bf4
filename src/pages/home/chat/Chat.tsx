/*
 * Puts one conversation on the screen, with the partner in the header, the messages below and the
 * input bar at the foot. The route brings the user ID plus a name and photo, which stand in until
 * the record for that ID has loaded. One history object feeds both the list and the bar, and a
 * message that was sent goes back into it through `history.add`.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRecord } from '@/components/record/useRecord';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { im } from '@/platform/im';
import { ChatInputBar } from './ChatInputBar';
import { ChatMessageList } from './ChatMessageList';
import { isConsumer, PartnerMark } from './PartnerMark';
import { useChatHistory } from './useChatHistory';
import { useSilenced } from './useSilenced';

interface Partner {
  name?: string;
  photo?: string;
  companyName?: string;
  departmentName?: string;
}

/** A chat between an employee and a colleague or a consumer. */
export function Chat({ route, navigation }: ScreenProps<'Chat'>) {
  const { userID, name, photo } = route.params;
  const { data, error, refresh } = useRecord({ fetchName: 'translate', params: { translateObj: userID } });
  const history = useChatHistory(userID);
  useSilenced(userID);
  // Messaging may get ready after the record failed to load, so a failed load is tried again then.
  // As an effect event it sees the latest `error`, although the listener is registered once, on
  // mount.
  const onReady = useEffectEvent(() => error !== undefined && refresh());
  useEffect(() => im.onReady(onReady), []);

  // A loaded record replaces the route's values as a whole: if it has no photo, the route's photo
  // isn't used either.
  const partner: Partner = data?.[userID] ?? { name, photo };
  // Messages are newest first, so this takes the newest non-empty `cloudCustomData`.
  const origin = history.messages?.find(({ cloudCustomData }) => cloudCustomData)?.cloudCustomData;
  const subtitle = isConsumer(userID)
    ? origin || 'C端客户'
    : `${partner.companyName ?? ''}-${partner.departmentName ?? ''}`;

  return (
    <Page>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.titles}>
            <View style={styles.name}>
              <Txt size={16} color="c6" numberOfLines={2} style={styles.text} accessibilityRole="header">
                {partner.name || '—'}
              </Txt>
              <PartnerMark userID={userID} />
            </View>
            <Txt size={10} color="c9" numberOfLines={1}>
              {subtitle}
            </Txt>
          </View>
        }
      />
      <ChatMessageList history={history} photo={partner.photo} />
      <ChatInputBar partner={userID} messages={history.messages} onSent={history.add} />
    </Page>
  );
}

const styles = StyleSheet.create({
  titles: { flex: 1, justifyContent: 'center', gap: 2, paddingRight: 16 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
