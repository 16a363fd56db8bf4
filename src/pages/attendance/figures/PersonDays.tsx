/*
 * Loads and lists the signed-in user's days for one tab of the detail screen. The type and period
 * go into the request, and the one answer feeds both the sums at the head and the rows below.
 * Attended days are drawn as plain work days with their states and hours, the other kinds as
 * ExceptionDay without a tap. Helpers further down are constants, which works because they are
 * first used on rendering, after the module has loaded.
 */
import { StyleSheet, View } from 'react-native';
import type { AttendancePeriod } from '@/api/record/attendance/attendance';
import {
  type AttendDay,
  attendStates,
  type ExceptionType,
  exceptionTypes,
  type PersonalAttendDetail,
} from '@/api/record/attendance/attendanceFigures';
import { Empty } from '@/components/list/Empty';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { dayKinds } from './dayKinds';
import { ExceptionDay, weekdayText } from './ExceptionDay';
import { hoursOf } from './hoursOf';

/** The days on which the signed-in user was late, absent and so on. */
export function PersonDays({ type, period }: { type: ExceptionType; period: AttendancePeriod }) {
  // Must stay above the early return, since React needs the same hooks in the same order on every
  // render. The hook therefore runs for kinds that end in the placeholder too.
  const record = useRecord({ fetchName: 'kqListForPersonal', params: { ...period, exceptionType: type } });
  // A kind without a word in dayKinds has no list yet. The attended tab is let through whether it
  // has a word or not.
  if (type !== exceptionTypes.attended && !dayKinds[type].word) return <Empty tips="开发中.." />;
  return (
    <WhenLoaded record={record}>
      {record.data && (
        <FlatList
          data={record.data.dailyDetailList}
          keyExtractor={({ attendDate }, index) => `${attendDate} ${index}`}
          style={styles.list}
          ListHeaderComponent={<Sums type={type} sums={record.data} />}
          ListEmptyComponent={<Empty />}
          renderItem={({ item }) =>
            type === exceptionTypes.attended ? <WorkDay day={item} /> : <ExceptionDay type={type} day={item} />
          }
        />
      )}
    </WhenLoaded>
  );
}

/**
 * Stands at the head of the list and scrolls with it. The days attended out of those required are
 * added for the attended tab alone.
 */
const Sums = ({ type, sums }: { type: ExceptionType; sums: PersonalAttendDetail }) => (
  <View style={styles.sums}>
    <Txt>{sumText(type, sums)}</Txt>
    {type === exceptionTypes.attended && (
      <Txt>{`实出勤/应出勤(天)：${sums.actualAttendance ?? 0}/${sums.requiredAttendance ?? 0}`}</Txt>
    )}
  </View>
);

/**
 * Each kind reads its own pair of fields from the same answer, with 0 for a missing one: 2 late
 * arrivals of 15 minutes in total end in 2/15分钟. Whatever isn't one of the four kinds tested falls
 * through to the average hours.
 */
function sumText(type: ExceptionType, sums: PersonalAttendDetail): string {
  if (type === exceptionTypes.late) return `迟到（次）/时长：${sums.beLate ?? 0}/${sums.lengthLateness ?? 0}分钟`;
  if (type === exceptionTypes.early)
    return `早退（次）/时长：${sums.leaveEarly ?? 0}/${sums.lengthEarlyDeparture ?? 0}分钟`;
  if (type === exceptionTypes.missing) return `缺卡（次）：${sums.missingCard ?? 0}次`;
  if (type === exceptionTypes.absent) return `旷工（次）：${sums.absenteeism ?? 0}次`;
  // A falsy result shows as a bare 0, without the unit.
  const hours = hoursOf(sums.averageWorkingHours);
  return `平均工时：${hours ? `${hours}小时` : 0}`;
}

/** One day in the list of all days: what was wrong on it, and the hours worked. */
const WorkDay = ({ day: { attendDate, week, attendState = [], isWorkDay, workLength } }: { day: AttendDay }) => (
  <View style={styles.day}>
    <Txt style={styles.date}>{`${attendDate?.slice(2) ?? ''}${weekdayText(week)}`}</Txt>
    {isWorkDay === false ? (
      <Txt style={styles.rest}>（休息）</Txt>
    ) : (
      attendState
        .filter((state) => state !== attendStates.normal)
        .map((state) => (
          <Txt key={state} style={{ color: state === attendStates.absent ? colors.red : '#FF8400' }}>
            （{stateNames.get(state) ?? '未知'}）
          </Txt>
        ))
    )}
    <Txt>{hoursOf(workLength)}小时</Txt>
  </View>
);

/**
 * Typed by plain strings, so that a state outside this list can be looked up and shown as 未知. The
 * normal state needs no name, because WorkDay filters it out beforehand. A day marked as not a
 * work day shows the rest label and skips its states; one with no mark at all shows them.
 */
const stateNames = new Map<string, string>([
  [attendStates.late, '迟到'],
  [attendStates.early, '早退'],
  [attendStates.missing, '缺卡'],
  [attendStates.absent, '旷工'],
]);

const styles = StyleSheet.create({
  list: { marginTop: spacings.card, paddingHorizontal: spacings.page, backgroundColor: colors.cf },
  sums: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 6, paddingVertical: 12 },
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderTopWidth: 1,
    borderColor: colors.cf6,
  },
  date: { flex: 1 },
  rest: { color: '#00BF03' },
});
