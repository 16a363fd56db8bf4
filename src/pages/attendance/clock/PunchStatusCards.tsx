/*
 * Shows two cards side by side, for the start and the end of work, both filled from the same
 * loaded day. Each puts the due time in its head and below it the time of the punch, or a note
 * that there is none, with any lateness or early leave beside it. Only the card for the end of
 * work gets `onUpdate`, so only that punch can be made again from here, through the caller's
 * `punch`.
 */
import { StyleSheet, View } from 'react-native';
import { type PunchKind, punchKinds } from '@/api/record/attendance/attendance';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { AttendanceToday } from './attendanceToday';

interface PunchStatusCardsProps {
  today?: AttendanceToday;
  punch(kind: PunchKind): void;
}

/** When work should begin and end today, and when the employee clocked in and out. */
export const PunchStatusCards = ({ today, punch }: PunchStatusCardsProps) => (
  <View style={styles.row}>
    <StatusCard
      title="上班"
      due={today?.start}
      isKnown={Boolean(today)}
      time={today?.startPunch}
      trouble={today?.startError}
    />
    <StatusCard
      title="下班"
      due={today?.end}
      isKnown={Boolean(today)}
      time={today?.endPunch}
      trouble={today?.endError}
      onUpdate={() => punch(punchKinds.workEnd)}
    />
  </View>
);

interface StatusCardProps {
  title: string;
  /**
   * Tells a day that isn't loaded from a day without this punch: "未打卡" appears only for the
   * second, and until then the line stays empty.
   */
  isKnown: boolean;
  /**
   * Missing when the day has no working hours; the head then reads "上班" instead of "上班09:00:00".
   */
  due?: string;
  /**
   * `todayOf` skips punches without a time, so this is either a full time or undefined.
   */
  time?: string;
  trouble?: string;
  /**
   * The link needs both this and a punch time, since there is nothing to update before the first
   * punch.
   */
  onUpdate?(): void;
}

const StatusCard = ({ title, isKnown, due = '', time, trouble, onUpdate }: StatusCardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Txt bold>
        {title}
        {due}
      </Txt>
      {time && onUpdate && (
        <Touch style={styles.update} hitSlop={8} onPress={onUpdate}>
          <Txt size={10} color="primary">
            更新打卡
          </Txt>
        </Touch>
      )}
    </View>
    <View style={styles.status}>
      <Txt size={12} color="c9">
        {time ? `${time}已打卡` : isKnown && '未打卡'}
      </Txt>
      {trouble && (
        <Txt size={10} color="warning" style={styles.trouble}>
          {trouble}
        </Txt>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  card: { flex: 1, gap: 8, padding: 10, borderRadius: radii.card, backgroundColor: colors.cf6 },
  // With large texts the link goes under the time.
  head: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 4 },
  status: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 4 },
  trouble: { paddingHorizontal: 3, borderWidth: 1, borderRadius: 4, borderColor: colors.warning },
  update: { marginLeft: 'auto' },
});
