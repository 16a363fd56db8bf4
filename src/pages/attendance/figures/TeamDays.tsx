/*
 * Lists the employees of a team who have days of one exception type within a period, headed by the
 * sums for the team. The request is built by teamQuery, as for the tiles, with the type added.
 * Pressing a card opens that employee's own days, with the period and whatever the card passes on.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { AttendancePeriod } from '@/api/record/attendance/attendance';
import { type ExceptionType, exceptionTypes, type TeamAttendDetail } from '@/api/record/attendance/attendanceFigures';
import type { Scope } from '@/components/filter/single/ScopeFilter';
import { Empty } from '@/components/list/Empty';
import { Figure } from '@/components/record/detail/Figure';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { spacings } from '@/components/ui/theme';
import { dayKinds, hasLength, minutesText } from './dayKinds';
import { MemberCard } from './MemberCard';
import { teamQuery } from './teamQuery';

interface TeamDaysProps {
  type: ExceptionType;
  period: AttendancePeriod;
  scope?: Scope;
}

/** The employees of a team who were late, absent and so on, each with the days. */
export function TeamDays({ type, period, scope }: TeamDaysProps) {
  const navigation = useNavigation<Navigation>();
  const record = useRecord({
    fetchName: 'kqListForGroup',
    params: { ...teamQuery(period, scope), exceptionType: type },
  });
  // Looked up by employee id for each card; an id without an entry gives the card no userInfo.
  const { data, names } = record;
  // Attended days get no header of sums. On opening, what the card passes overrides fields of the
  // same name in the period, and employeeId comes last so that neither can replace it.
  return (
    <WhenLoaded record={record}>
      {data && (
        <FlatList
          data={data.detailList}
          keyExtractor={({ employeeId }) => employeeId}
          contentContainerStyle={styles.list}
          ListHeaderComponent={type === exceptionTypes.attended ? undefined : <Sums type={type} sums={data} />}
          ListEmptyComponent={<Empty />}
          renderItem={({ item }) => (
            <MemberCard
              type={type}
              member={item}
              userInfo={names[item.employeeId]}
              onOpen={(shown) =>
                navigation.push('PersonAttendanceDetail', { ...period, ...shown, employeeId: item.employeeId })
              }
            />
          )}
        />
      )}
    </WhenLoaded>
  );
}

/**
 * The word from dayKinds begins each label: late gives 迟到人数, 迟到次数 and 迟到时长. Kinds without a word,
 * such as leave, are left with 人数 and 次数. The length appears only for late and early; 90 reads
 * 90分钟, while 0 or a missing value reads 0 without a unit.
 */
function Sums({ type, sums }: { type: ExceptionType; sums: TeamAttendDetail }) {
  const { word = '' } = dayKinds[type];
  return (
    <Card apart style={styles.sums}>
      <Figure label={`${word}人数`} value={String(sums.exceptionNumber ?? 0)} />
      <Figure label={`${word}次数`} value={String(sums.exceptionCount ?? 0)} />
      {hasLength(type) && <Figure label={`${word}时长`} value={minutesText(sums.exceptionLength)} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: spacings.card },
  sums: { flexDirection: 'row' },
});
