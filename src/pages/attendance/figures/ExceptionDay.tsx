/*
 * Draws one exceptional day as a row with its date, an action and the reason, for the list of one
 * person as well as for a team's. What the reason says is looked up in dayKinds by type, while
 * isTeam changes how much of the time and of the title is told. weekdayText is exported for the
 * other list of days.
 */
import { StyleSheet, View } from 'react-native';
import { type AttendDay, type ExceptionType, exceptionTypes } from '@/api/record/attendance/attendanceFigures';
import { weekdayNames } from '@/api/value/weekdayNames';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { dayKinds } from './dayKinds';

interface ExceptionDayProps {
  type: ExceptionType;
  day: AttendDay;
  /** In the list of a team, which tells the time of a missing punch to the second. */
  isTeam?: boolean;
  /**
   * Without it the row is disabled and isn't announced as a button.
   */
  onPress?(): void;
}

/** A day on which an employee was late, left early, or didn't punch. */
export const ExceptionDay = ({ type, day, isTeam = false, onPress }: ExceptionDayProps) => (
  <Touch style={styles.day} disabled={!onPress} accessibilityRole={onPress && 'button'} onPress={onPress}>
    <View style={styles.row}>
      <Txt style={styles.date}>{dateText(type, day, isTeam)}</Txt>
      <MoreLink label="处理" onPress={notYet} />
    </View>
    <Reason type={type} day={day} isTeam={isTeam} />
  </Touch>
);

/**
 * A kind with a due time shows that time and the minutes missed, a kind with a gap shows one line
 * of text, and a kind with neither shows nothing.
 */
function Reason({ type, day: { exceptionTitle, workLength }, isTeam }: ExceptionDayProps) {
  const { due, offence, gap } = dayKinds[type];
  // The time is cut out of the title by position, its eighth to twelfth characters; a title of
  // seven characters or fewer leaves a dash.
  if (due)
    return (
      <Txt size={12} color="c9">
        {due}
        {exceptionTitle?.slice(7, 12) || '—'}
        <Txt size={12} style={styles.offence}>
          {`\u00a0\u00a0${offence}${workLength ?? 0}分钟`}
        </Txt>
      </Txt>
    );
  if (!gap) return null;
  // In a team's list an absence shows the fixed text even if the day has a title.
  const isNamedHere = isTeam && type === exceptionTypes.absent;
  return (
    <Txt size={12} color="c9">
      {(!isNamedHere && exceptionTitle) || gap}
    </Txt>
  );
}

/**
 * week counts from 1, so 1 reads the first name. The default 0 looks up index -1, finds nothing
 * and leaves the brackets empty.
 */
export function weekdayText(week = 0): string {
  const name = weekdayNames[week - 1];
  return `（${name ? `周${name}` : ''}）`;
}

/**
 * Splits at the space into date and time. An absence shows no time; a missing punch at 08:31:20
 * reads 08:31 in a person's own list and in full in a team's.
 */
function dateText(type: ExceptionType, { workTime, attendDate = '', week }: AttendDay, isTeam: boolean): string {
  const [date = '', time = ''] = (workTime ?? attendDate).split(' ');
  if (type === exceptionTypes.absent) return date + weekdayText(week);
  const isShort = type === exceptionTypes.missing && !isTeam;
  return `${date}${weekdayText(week)}${isShort ? time.slice(0, 5) : time}`;
}

const styles = StyleSheet.create({
  day: { gap: 6, paddingVertical: 10, borderTopWidth: 1, borderColor: colors.cf6 },
  row: { flexDirection: 'row', alignItems: 'center' },
  date: { flex: 1 },
  offence: { color: '#FF7300' },
});
