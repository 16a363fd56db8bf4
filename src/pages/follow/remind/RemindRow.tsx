/*
 * Draws one reminder as a timeline entry: its time and status above a card that opens the details.
 * The card holds the button that completes the reminder, and the action that deletes it belongs to
 * the swipe around the card. The row keeps no state; it calls `complete` and `remove` from its
 * parent with the reminder's number and the customer's name. Whether the reminder is done decides
 * the colors, the shadow, the struck remark and whether the button can be pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import AlarmClock from 'lucide-react-native/icons/alarm-clock';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import type { ContactBase } from '@/api/record/customer/customer';
import { type ReminderRecord, remindStatuses } from '@/api/record/follow/reminder';
import { readJson } from '@/api/value/readJson';
import { TimelineRow } from '@/components/list/timeline/TimelineRow';
import { SwipeAction } from '@/components/ui/SwipeAction';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { RemindStatusTag } from './RemindStatusTag';
import { withoutSeconds } from './reminderTexts';

interface RemindRowProps {
  info: ReminderRecord;
  /** Shows only the time, for lists of a single day. */
  timeOnly?: boolean;
  /**
   * The name comes along with the number and may be undefined, since the contact's data need not
   * contain one.
   */
  complete(remindNo: string, name?: string): void;
  remove(remindNo: string, name?: string): void;
}

/**
 * The button for completing lies inside the touchable card. The innermost touchable takes the
 * press, so completing does not also open the details.
 */
export function RemindRow({ info, timeOnly, complete, remove }: RemindRowProps) {
  const navigation = useNavigation<Navigation>();
  const { remindNo = '', remark } = info;
  // The name is not a field of the reminder: it is read from the JSON in the related customer's
  // data. Taking it apart like this needs `readJson` to return an object even when that data is
  // absent.
  const { name } = readJson<ContactBase>(info.relatedNoInfo?.contactsBase);
  // Converted first, so that a status given as text compares like a number. A missing status
  // becomes NaN, which equals nothing, and the reminder counts as not done.
  const isDone = Number(info.remindStatus) === remindStatuses.completed;
  // In a list of a single day the last five characters are shown, so the text has to end in hours
  // and minutes: '2025-03-07 09:30' becomes '09:30'.
  const time = withoutSeconds(info.remindTime);
  return (
    <View style={styles.item}>
      <TimelineRow>
        <View style={styles.head}>
          <AlarmClock size={14} color={colors.c9} />
          <Txt color="c6" style={styles.time}>
            {timeOnly ? time.slice(-5) : time}
          </Txt>
          <RemindStatusTag status={info.remindStatus} />
        </View>
        <SwipeAction
          owner={remindNo}
          label="删除"
          onPress={() => remove(remindNo, name)}
          style={[styles.card, !isDone && styles.open]}
        >
          {/* Not announced as a button, since it contains another. */}
          <Touch accessibilityRole={undefined} onPress={() => navigation.push('RemindDetail', { remindNo })}>
            <LinearGradient colors={isDone ? done : open} style={styles.content}>
              <View style={styles.line}>
                <Txt bold numberOfLines={1} color={isDone ? 'c9' : 'c3'} style={styles.name}>
                  {name}
                </Txt>
                <Txt size={10} color="primary" style={styles.tag}>
                  客户
                </Txt>
                <Touch
                  hitSlop={12}
                  disabled={isDone}
                  accessibilityLabel="完成提醒"
                  style={styles.complete}
                  onPress={() => complete(remindNo, name)}
                >
                  <CircleCheck size={20} color={isDone ? colors.bg1 : '#BDC1C7'} />
                </Touch>
              </View>
              <Txt size={12} color="c9" numberOfLines={1} style={isDone && styles.struck}>
                备注：{remark || '暂无备注信息~'}
              </Txt>
            </LinearGradient>
          </Touch>
        </SwipeAction>
      </TimelineRow>
    </View>
  );
}

const open = [colors.bg3, colors.cf] as const;
/**
 * A gradient needs at least two colors, so the same one is given twice for a plain surface.
 */
const done = [colors.cf6, colors.cf6] as const;

/**
 * The heights add up to the fixed height of the item: 30 for the head, 6 above the card, 80 for
 * the card and 24 below it make 140. `RemindList` passes the same 140 as its `rowHeight`, so a
 * change here has to be made there too.
 */
const styles = StyleSheet.create({
  item: { height: 140, paddingHorizontal: spacings.page },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 30 },
  time: { flex: 1 },
  card: { marginTop: 6, marginBottom: 24, height: 80, borderRadius: radii.card },
  open: { boxShadow: '0 2px 8px rgba(0, 144, 255, 0.15)' },
  content: { height: 80, justifyContent: 'center', gap: 10, paddingHorizontal: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, textDecorationLine: 'underline' },
  tag: { paddingHorizontal: 5, paddingVertical: 2, borderRadius: 4, backgroundColor: colors.bg4, overflow: 'hidden' },
  complete: { marginLeft: 'auto' },
  struck: { textDecorationLine: 'line-through' },
});
