/*
 * Shows one attendance group with its summary and switch, its rest days and its departments, and
 * leads to the editor. The id from the route loads the record; the data feeds all three parts, and
 * the names that come with it turn ids into something readable.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet } from 'react-native';
import { groupStatuses } from '@/api/record/attendance/attendanceGroup';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { GroupParticipants } from './GroupParticipants';
import { GroupRules } from './GroupRules';
import { GroupSummary } from './GroupSummary';
import { draftOf } from './groupDraft';
import { useGroupSwitch } from './useGroupSwitch';

/** One attendance group: its hours, its rest days and its members. */
export function AttendanceSettingDetail({ route, navigation }: ScreenProps<'AttendanceSettingDetail'>) {
  const attendanceId = route.params.id;
  const record = useRecord({ fetchName: 'kqDetail', params: { attendanceId }, translateKeys: ['updateId'] });
  // The list of groups listens to the same key, so one announcement renews both screens.
  useRefreshListener('kqlist', record.refresh);
  const switchGroup = useGroupSwitch();
  // Serves for departments and employees alike, both looked up by id.
  const { data: group, names } = record;

  // Editing is offered once the group is loaded and only while it is switched on; Number() lets a
  // status that arrives as text match. The editor gets a draft made from the loaded group. The
  // attendanceId beside it makes the editor update this group instead of adding one, and it comes
  // after the spread so that the draft can't replace it.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="考勤组详情"
        goBack={navigation.goBack}
        right={
          group &&
          Number(group.validStatus) === groupStatuses.on && (
            <HeaderAction
              hiddenLabel
              icon={SquarePen}
              label="编辑考勤组"
              onPress={() => navigation.push('AddAttendanceSetting', { ...draftOf(group, names), attendanceId })}
            />
          )
        }
      />
      <WhenLoaded record={record}>
        {group && (
          <ScrollView contentContainerStyle={styles.page}>
            <GroupSummary group={group} onSwitch={switchGroup} />
            <DetailCard title="排班规则">
              <GroupRules group={group} />
            </DetailCard>
            <DetailCard title="参与的部门/人员">
              <GroupParticipants departments={group.participantsAttendanceList ?? []} names={names} />
            </DetailCard>
          </ScrollView>
        )}
      </WhenLoaded>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: spacings.card } });
