/*
 * Shows a reminder found by the `remindNo` of the route: its status and settings, the customer, a
 * recommended house, the people reminded and the remark. The screen loads the reminder itself,
 * while the customer and the house load their own records from the numbers in it. Completing and
 * editing lead away from here, through `useRemindActions` and the `AddRemind` screen. A "remind"
 * refresh loads the record again, which is how changes made elsewhere reach this page.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet, View } from 'react-native';
import { type RemindedEmployee, type ReminderRecord, remindStatuses } from '@/api/record/follow/reminder';
import { officeOf } from '@/api/value/officeOf';
import { Empty } from '@/components/list/Empty';
import { InfoList } from '@/components/list/InfoList';
import { namesOf } from '@/components/picker/namesOf';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { SectionCard } from '@/components/ui/SectionCard';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { RecommendedHouse } from './RecommendedHouse';
import { RelatedCustomer } from './RelatedCustomer';
import { RemindStatusTag } from './RemindStatusTag';
import { employeesOf, preStartRemindOptions, withoutSeconds } from './reminderTexts';
import { useRemindActions } from './useRemindActions';

/** One reminder: opened by its notice, from lists and from its customer. */
export function RemindDetail({ route, navigation }: ScreenProps<'RemindDetail'>) {
  const { remindNo } = route.params;
  // The whole `record` is kept because `WhenLoaded` needs it, and `record.refresh` serves the
  // listener below.
  const record = useRecord({ fetchName: 'remindDetail', params: { remindNo } });
  useRefreshListener('remind', record.refresh);
  const { complete } = useRemindActions();
  // `names` comes with the record and turns the employee numbers in `remindEmployeeId` into
  // people.
  const { data, names } = record;
  // The children of `WhenLoaded` are built as elements even before there is data, so
  // `info.relatedNo` and the like are read at once. The empty object keeps those reads from
  // throwing.
  const info = data ?? {};

  // The edit button needs loaded data and a status other than completed, so it stays away during
  // loading. A reminder without a `recommendNo` gets a hint in place of the house, and an empty
  // remark gets one in a paler colour.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="提醒详情"
        goBack={navigation.goBack}
        right={
          data &&
          Number(data.remindStatus) !== remindStatuses.completed && (
            <HeaderAction icon={SquarePen} label="编辑" onPress={() => navigation.push('AddRemind', { remindNo })} />
          )
        }
      />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          <RemindStatusBlock info={info} complete={() => complete(remindNo)} />
          <RelatedCustomer relatedNo={info.relatedNo ?? ''} />
          <SectionCard title="协同推荐竞品">
            <View style={styles.section}>
              {info.recommendNo ? <RecommendedHouse houseNo={info.recommendNo} /> : <Empty tips="暂无协同推荐竞品~" />}
            </View>
          </SectionCard>
          <SectionCard title="提醒人员">
            <View style={[styles.section, styles.people]}>
              {employeesOf(info.remindEmployeeId, names).map((employee) => (
                <Person key={employee.employeeId} employee={employee} />
              ))}
            </View>
          </SectionCard>
          <SectionCard title="备注">
            <Txt color={info.remark ? 'c3' : 'c9'} style={styles.section}>
              {info.remark || '暂无备注~'}
            </Txt>
          </SectionCard>
        </ScrollView>
      </WhenLoaded>
    </Page>
  );
}

/**
 * The card at the top: the due time with the button that completes the reminder, the status tag,
 * and the settings. `complete` takes no argument, as the screen has already bound the number to
 * it.
 */
function RemindStatusBlock({ info, complete }: { info: ReminderRecord; complete(): void }) {
  // Converted first, so a status sent as a string counts too. A missing status becomes NaN, which
  // equals nothing, and the reminder is treated as open.
  const isDone = Number(info.remindStatus) === remindStatuses.completed;
  // Only 1 or "1" counts as on; 0 and a missing value both read "未开启".
  const onOff = (value?: number) => (Number(value) === 1 ? '已开启' : '未开启');
  // Once the reminder is completed, the check mark changes colour and is disabled, so it can't be
  // completed a second time from here. The two switches take 50% each and share a row, while the
  // start times may run to three lines.
  return (
    <Card style={styles.status}>
      <View style={styles.due}>
        <Txt size={24} bold style={styles.time}>
          {withoutSeconds(info.remindTime)}
        </Txt>
        <Touch hitSlop={8} disabled={isDone} accessibilityLabel="完成提醒" onPress={complete}>
          <CircleCheck size={28} color={isDone ? colors.bg1 : '#BDC1C7'} />
        </Touch>
      </View>
      <View style={styles.tag}>
        <RemindStatusTag status={info.remindStatus} />
      </View>
      <InfoList
        infos={[
          { key: 'force', label: '强制提醒', value: onOff(info.forceRemind), width: '50%' },
          { key: 'call', label: '通话录音', value: onOff(info.callLimit), width: '50%' },
          {
            key: 'start',
            label: '开始提醒',
            value: namesOf(preStartRemindOptions, info.preStartRemind),
            numberOfLines: 3,
          },
        ]}
      />
    </Card>
  );
}

/**
 * One reminded employee, with "—" for a missing name and the office below it.
 */
const Person = ({ employee }: { employee: RemindedEmployee }) => (
  <View style={styles.person}>
    <Avatar size={30} photo={employee.photo} />
    <View style={styles.names}>
      <Txt numberOfLines={1}>{employee.name || '—'}</Txt>
      <Txt size={12} color="c9" numberOfLines={1}>
        {officeOf(employee, '-')}
      </Txt>
    </View>
  </View>
);

/**
 * `status` removes the card's padding because `due` and `tag` bring their own. `names` is limited
 * to 120, so that long names are cut and several people can fit in one row of the wrapping
 * `people`.
 */
const styles = StyleSheet.create({
  content: { gap: 10, padding: spacings.page },
  section: { padding: 10 },
  status: { padding: 0 },
  due: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  time: { flex: 1 },
  tag: { alignItems: 'flex-start', paddingHorizontal: 10 },
  people: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  names: { maxWidth: 120, gap: 2 },
});
