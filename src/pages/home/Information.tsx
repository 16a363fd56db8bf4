/*
 * Lists unread counts from the app's store: chat messages first, then the groups of notices,
 * sorted again on each render. Nothing is fetched here, so the numbers change when the store does.
 * While the screen has focus it also marks the chats as open in the shared `session`.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { LucideIcon } from 'lucide-react-native';
import Chat from 'lucide-react-native/icons/message-circle-more';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { notis } from '@/components/record/noticeTypes';
import { Card } from '@/components/ui/Card';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { CountBadge } from '@/components/ui/tag/CountBadge';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { TabTitle } from './TabTitle';

/** How many messages and notices wait, the fullest group first. */
export function Information({ title }: ScreenProps<'Information'>) {
  // The defaults stand in for counts that are undefined, so the sums below work without them.
  const { unReadMsgCount = 0, unReadNoticeCount = 0, unReadNoticeCountDetail = {} } = useAppInfo();
  useChatsOnScreen();

  // A group's key may join several types with "|". For 'a|b' with counts { a: '2' } the sum is 0 +
  // 2 + 0 = 2. `Number` matters when a count is a text: adding it directly would join texts.
  const unreadOf = (key: string) =>
    key.split('|').reduce((sum, type) => sum + Number(unReadNoticeCountDetail[type] ?? 0), 0);
  // 'all' is left out, as it is no group of its own. `filter` and `map` make new arrays, so
  // sorting leaves the shared `notis` in order; groups with equal counts keep that order.
  const groups = notis
    .filter(({ key }) => key !== 'all')
    .map((group) => ({ ...group, unread: unreadOf(group.key) }))
    .sort((one, other) => other.unread - one.unread);

  return (
    <Page backgroundColor={colors.bg}>
      <TabTitle title={title} />
      <ScrollView contentContainerStyle={styles.content}>
        <Card style={styles.card}>
          <Row icon={Chat} label="聊天消息" unread={unReadMsgCount} />
        </Card>
        <Txt size={12} color="c9" style={styles.sum}>
          {unReadNoticeCount ? `${unReadNoticeCount} 条通知未读` : '通知已全部读完'}
        </Txt>
        <Card style={styles.card}>
          {groups.map(({ key, icon, label, unread }) => (
            <Row key={key} icon={icon} label={label} unread={unread} />
          ))}
        </Card>
      </ScrollView>
    </Page>
  );
}

/** While the chats' own screen shows, no banner announces them. */
function useChatsOnScreen() {
  // `useCallback` keeps the effect the same between renders. With a new function each time, the
  // mark would be removed and set again on every render.
  useFocusEffect(
    useCallback(() => {
      session.chatId = 'all';
      // Runs when the screen loses focus or is unmounted, so the mark doesn't outlast it.
      return () => {
        session.chatId = '';
      };
    }, []),
  );
}

/**
 * A count of 0 shows no badge, so groups that are fully read stay in the list as plain rows.
 */
function Row({ icon: Icon, label, unread }: { icon: LucideIcon; label: string; unread: number }) {
  return (
    <Touch style={styles.row} onPress={() => Toast.show('开发中..')}>
      <View style={styles.icon}>
        <Icon size={18} color={colors.primary} />
      </View>
      <Txt style={styles.label}>{label}</Txt>
      {unread > 0 && <CountBadge count={unread} />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacings.page, paddingTop: 4, gap: 12 },
  card: { paddingVertical: 0 },
  sum: { marginTop: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56 },
  icon: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.bg3,
  },
  label: { flex: 1 },
});
