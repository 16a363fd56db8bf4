/*
 * Draws the card of one group: name and switch, working hours and lunch break, head count, and the
 * person and day of the last update. The content is built once and then wrapped in one of two
 * ways, depending on whether the card can be pressed. No state is kept here: the switch takes its
 * value from the group, and a change is reported to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { type AttendanceGroup, groupStatuses } from '@/api/record/attendance/attendanceGroup';
import { Toggle } from '@/components/form/choice/Toggle';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { hoursText } from './groupTexts';

interface GroupSummaryProps {
  group: AttendanceGroup;
  /**
   * Receives the state asked for along with the group, so one handler can serve every row of a
   * list.
   */
  onSwitch(group: AttendanceGroup, on: boolean): void;
  onPress?(): void;
  /** Opens the rest days, on screens that don't show them. */
  onRules?(): void;
}

/** A group with its hours and the switch for it. */
export function GroupSummary({ group, onSwitch, onPress, onRules }: GroupSummaryProps) {
  // Boolean() keeps a falsy isDefault such as 0 from being rendered as text. Of updateTime only
  // the part before the first space is shown, which drops the time of day.
  const content = (
    <>
      <View style={styles.row}>
        <View style={styles.mark} />
        <Txt bold style={styles.name}>
          {group.name || '—'}
          {Boolean(group.isDefault) && (
            <Txt size={12} color="c9" style={styles.plain}>
              (默认)
            </Txt>
          )}
        </Txt>
        <Toggle
          label={`启用${group.name ?? ''}`}
          value={Number(group.validStatus) === groupStatuses.on}
          onChange={(on) => onSwitch(group, on)}
        />
      </View>
      <View style={styles.row}>
        <Hours label="上下班：" text={hoursText(group.workStartTime, group.workEndTime)} />
        <Hours label="午休：" text={hoursText(group.lunchBreakStartTime, group.lunchBreakEndTime)} />
      </View>
      <View style={styles.row}>
        <Txt size={12} color="c6" style={styles.fill}>
          考勤人数：共{group.participatePeople ?? 0}人
        </Txt>
        {onRules && (
          <Touch hitSlop={8} onPress={onRules}>
            <Txt size={12} color="primary">
              查看考勤规则
            </Txt>
          </Touch>
        )}
      </View>
      <View style={[styles.row, styles.foot]}>
        <Avatar photo={group.updateIdInfo?.photo} size={20} />
        <Txt size={12} color="c6" numberOfLines={1} style={styles.fill}>
          {group.updateIdInfo?.name || '—'}
        </Txt>
        <Txt size={12} color="c9">
          {group.updateTime?.split(' ')[0] || '—'}
        </Txt>
      </View>
    </>
  );
  // The gap between the lines belongs to whatever directly contains them: the card itself here,
  // the touch in the other case.
  if (!onPress)
    return (
      <Card apart style={[styles.card, styles.content]}>
        {content}
      </Card>
    );
  // In React Native the innermost touchable takes the press, so the link to the rules doesn't open
  // the group as well.
  return (
    <Card apart style={styles.card}>
      {/* Not announced as a button, since it contains others. */}
      <Touch accessibilityRole={undefined} style={styles.content} onPress={onPress}>
        {content}
      </Touch>
    </Card>
  );
}

/**
 * An empty text stands for hours that aren't set, and gives way to 未设置 in another colour.
 */
const Hours = ({ label, text }: { label: string; text: string }) => (
  <Txt size={12} color="c6" style={styles.fill}>
    {label}
    <Txt size={12} color={text ? 'c3' : 'c9'}>
      {text || '未设置'}
    </Txt>
  </Txt>
);

/**
 * The card adds no margin below, as the rows of AttendanceSetting put their space above it.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 0 },
  content: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: { width: 3, height: 14, borderRadius: 2, backgroundColor: colors.primary },
  name: { flex: 1 },
  plain: { fontWeight: 'normal' },
  fill: { flex: 1 },
  foot: { paddingTop: 8, borderTopWidth: 1, borderColor: colors.cf6 },
});
