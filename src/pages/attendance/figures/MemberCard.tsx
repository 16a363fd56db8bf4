/*
 * Sums up one team member's attendance on a card and lists the single days when unfolded. figureOf
 * words the sum once, for the card itself and for what a tap on it hands to onOpen. A tap on a day
 * calls onOpen too, but with that day's own period and figure. dayKinds and hasLength decide by
 * type how a figure is worded and whether it includes minutes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AttendancePeriod } from '@/api/record/attendance/attendance';
import {
  type AttendDay,
  type ExceptionType,
  exceptionTypes,
  type TeamMemberAttendance,
} from '@/api/record/attendance/attendanceFigures';
import type { NameRecord } from '@/api/record/names';
import { FoldToggle } from '@/components/ui/button/FoldToggle';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { dayKinds, hasLength, minutesText } from './dayKinds';
import { ExceptionDay } from './ExceptionDay';

/** What a tap hands to the screen of the employee's punches. */
interface Shown extends Partial<AttendancePeriod> {
  userInfo?: NameRecord;
  /**
   * Already worded for display, as 20/22 for days attended out of those required.
   */
  rightValue: string;
  rightLabel: string;
}

interface MemberCardProps {
  type: ExceptionType;
  member: TeamMemberAttendance;
  /**
   * May be missing; the card then shows dashes for the name, company and department.
   */
  userInfo?: NameRecord;
  onOpen(shown: Shown): void;
}

/** How often one employee was late, absent and so on; it unfolds into the days. */
export function MemberCard({ type, member, userInfo = {}, onOpen }: MemberCardProps) {
  // Each card folds on its own and starts folded, so its days aren't rendered until asked for.
  const [open, setOpen] = useState(false);
  const { dailyDetailList: days = [] } = member;
  const figure = figureOf(type, member);
  // Narrows what is opened from the whole period to a single day.
  const openDay = ({ workTime, attendDate, workLength }: AttendDay) => {
    // The first ten characters of workTime are its date; attendDate steps in when there is no
    // workTime.
    const date = workTime?.slice(0, 10) ?? attendDate;
    // The day runs from 00:00:00 to 23:59:59. Without a date both bounds are left out, which Shown
    // allows because its period is partial. A kind that isn't measured in minutes counts as one
    // occurrence for the day.
    onOpen({
      userInfo,
      ...(date && { startTime: `${date} 00:00:00`, endTime: `${date} 23:59:59` }),
      rightValue: hasLength(type) ? minutesText(workLength) : '1次',
      rightLabel: dayKinds[type].word ?? '',
    });
  };
  return (
    <Card apart>
      <Touch style={styles.row} onPress={() => onOpen({ userInfo, ...figure })}>
        <Avatar photo={userInfo.photo} size={40} />
        <View style={styles.texts}>
          <View style={styles.row}>
            <Txt bold numberOfLines={1} style={styles.fill}>
              {userInfo.name || '—'}
            </Txt>
            <Txt bold>{figure.rightValue}</Txt>
          </View>
          <View style={styles.row}>
            <Txt size={12} color="c9" numberOfLines={2} style={styles.fill}>
              {`${userInfo.companyAlias || '—'} | ${userInfo.departmentName || '—'}`}
            </Txt>
            <Txt size={12} color="c9">
              {figure.rightLabel}
            </Txt>
          </View>
        </View>
      </Touch>
      {days.length > 0 && (
        <View style={styles.days}>
          {open &&
            days.map((day) => (
              <ExceptionDay
                isTeam
                key={day.workTime ?? day.attendDate}
                type={type}
                day={day}
                onPress={() => openDay(day)}
              />
            ))}
          <FoldToggle open={open} setOpen={setOpen} />
        </View>
      )}
    </Card>
  );
}

/**
 * Attended days come first, as they are a ratio of days and not a count of exceptions. Missing
 * numbers count as 0, so a member without any reads 0/0.
 */
function figureOf(type: ExceptionType, member: TeamMemberAttendance) {
  if (type === exceptionTypes.attended)
    return {
      rightValue: `${member.actualAttendance ?? 0}/${member.requiredAttendance ?? 0}`,
      rightLabel: '实际出勤/应出勤',
    };
  const { word = '' } = dayKinds[type];
  const count = member.exceptionCount ?? 0;
  // Kinds without a length show the bare count, so 3 exceptions read 3; the others add the total
  // minutes after a slash.
  if (!hasLength(type)) return { rightValue: String(count), rightLabel: `${word}次数` };
  return { rightValue: `${count}/${minutesText(member.exceptionLength)}`, rightLabel: `${word}次数/${word}时长` };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
  fill: { flex: 1 },
  days: { marginTop: 10 },
});
