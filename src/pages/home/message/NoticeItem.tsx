/*
 * Shows one notice as a card and handles what a press on it does. The type of the notice selects
 * its icon, text, target and extra parts, while its JSON body supplies the details. Opening the
 * card or using one of the buttons on a warning goes through `read`, which tells the parent about
 * unread notices only. The card doesn't keep the read state itself: it follows from the notice
 * passed in.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Chat from 'lucide-react-native/icons/message-circle-more';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { pushToAndroid } from '@/api/appConfig';
import type { NoticeBody, NoticeRecord } from '@/api/record/app/notice';
import { readJson } from '@/api/value/readJson';
import { fourProhibitions } from '@/components/record/fourProhibitions';
import { noticeRoute } from '@/components/record/noticeRoute';
import { noticeIcon } from '@/components/record/noticeTypes';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { useConfirm } from '@/store/useConfirm';
import { MarkedText } from './MarkedText';
import { noticeActions, noticeText } from './noticeTexts';

interface NoticeItemProps {
  notice: NoticeRecord;
  /**
   * Called only for an unread notice. The card looks read once the parent passes a notice with
   * another `validStatus`.
   */
  markRead(): void;
}

/** The type of notices that warn about an employee. */
const warning = 7;

/** The type of notices that tell the user that they broke a rule of conduct. */
const breach = 12;

export function NoticeItem({ notice, markRead }: NoticeItemProps) {
  const { title, desc, sendTime, validStatus } = notice;
  // Made a number because it is compared strictly with the constants above: "7" would not equal 7.
  // A type that isn't numeric gives NaN and matches neither.
  const type = Number(notice.type);
  const confirm = useConfirm();
  // The fields are read below without a check, so this has to be an object even for a notice with
  // few details.
  const body = readJson<NoticeBody>(notice.msgBody);
  // 1 means unread. Anything else, a missing status included, counts as read.
  const isUnread = Number(validStatus) === 1;
  // Missing for types that have no entry, and then the line with the arrow is left out.
  const action = noticeActions[type];
  const Icon = noticeIcon(type);

  const read = () => {
    if (isUnread) markRead();
  };
  // A notice without a route is still marked as read. For a breach the rules are shown as well,
  // whether or not there is a route.
  const open = () => {
    const route = noticeRoute(type, body);
    if (route) emitRefresh('navigation', route);
    if (type === breach) confirm({ title: '四不准原则', message: fourProhibitions.join('\n'), okText: '知道了' });
    read();
  };

  // The time is cut to 16 characters, which drops the seconds from a form like YYYY-MM-DD
  // HH:mm:ss. The warning buttons stand outside the touchable content, so pressing one doesn't
  // open the notice too.
  return (
    <Card apart style={styles.card}>
      <Touch onPress={open} style={styles.content}>
        <View style={styles.line}>
          <View style={styles.icon}>
            <Icon size={14} color={colors.primary} />
            {isUnread && <View accessible accessibilityLabel="未读" style={styles.dot} />}
          </View>
          <Txt bold numberOfLines={1} color={isUnread ? 'c3' : 'c9'} style={styles.title}>
            {title}
          </Txt>
          <Txt size={12} color="c9">
            {sendTime?.slice(0, 16)}
          </Txt>
        </View>
        <MarkedText
          color={isUnread ? 'c6' : 'c9'}
          picture={type === warning && body.avatar && <InlinePhoto key="photo" photo={body.avatar} />}
        >
          {noticeText(type, desc, body)}
        </MarkedText>
        {action && (
          <View style={[styles.line, styles.action]}>
            <View style={styles.title}>
              <MarkedText size={12} color="c9">
                {action}
              </MarkedText>
            </View>
            <ChevronRight size={16} color={colors.c9} />
          </View>
        )}
      </Touch>
      {type === warning && body.employeeId && (
        <WarningButtons employeeId={body.employeeId} name={String(body.text1 ?? '')} read={read} />
      )}
    </Card>
  );
}

/**
 * At 20 high the photo fits the line height of 22 in `MarkedText`. It is given a key where it is
 * used, because `MarkedText` puts it into an array.
 */
const InlinePhoto = ({ photo }: { photo: string }) => (
  <View style={[styles.photo, inLine]}>
    <Avatar size={20} photo={photo} />
  </View>
);

/** Browsers would align the picture with the foot of the line. */
const inLine = { verticalAlign: 'middle' } as ViewStyle;

/** Buttons to reach the employee whom a warning is about; hidden if that is the user. */
function WarningButtons({ employeeId, name, read }: { employeeId: string; name: string; read(): void }) {
  const navigation = useNavigation<Navigation>();
  const eId = useAppInfo((info) => info.eId);
  // Marks the notice first, as using a button counts as having read it, just like opening the
  // card.
  const chat = () => {
    read();
    // The name comes from the body of the notice and is empty if that has none; the id decides
    // whose chat it is.
    navigation.push('Chat', { userID: employeeId, name });
  };
  const contact = () => {
    read();
    navigation.push('EmployeeDetail', { id: employeeId });
  };
  // Has to stay below the hooks, which React needs to run in the same order on each render.
  if (employeeId === eId) return null;
  // Both buttons share the width equally. Without the chat button the other one fills the row.
  return (
    <View style={styles.buttons}>
      {!pushToAndroid && (
        <Button
          label="发消息"
          kind="light"
          size="small"
          icon={<Chat size={14} color={colors.primary} />}
          onPress={chat}
          style={styles.button}
        />
      )}
      <Button
        label="联系他"
        kind="light"
        size="small"
        icon={<Phone size={14} color={colors.primary} />}
        onPress={contact}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The card has no padding of its own; the content brings it, so the touchable area reaches the
 * card's edges. The buttons drop their top padding, as the content above already leaves 12.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  content: { gap: 8, padding: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.bg3,
  },
  dot: { position: 'absolute', top: 0, right: 0, width: 6, height: 6, borderRadius: 3, backgroundColor: colors.red },
  title: { flex: 1 },
  action: { paddingTop: 8, borderTopWidth: 1, borderTopColor: colors.ce },
  photo: { width: 20, height: 20 },
  buttons: { flexDirection: 'row', gap: 12, padding: 12, paddingTop: 0 },
  button: { flex: 1 },
});
