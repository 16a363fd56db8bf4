/*
 * Lists the attendance groups and leads to adding one, opening one, switching one on or off and
 * looking at its rest days. The list fetches by its fetchName and is held by a ref so that a
 * 'kqlist' refresh can reload it. One popup beside the list serves all rows: a row hands its group
 * to the sheet, and the popup shows that group.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AttendanceGroup } from '@/api/record/attendance/attendanceGroup';
import { List, type ListHandle } from '@/components/list/List';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { GroupRulePopup } from './GroupRules';
import { GroupSummary } from './GroupSummary';
import { useGroupSwitch } from './useGroupSwitch';

/** The attendance groups of the firm. */
export function AttendanceSetting({ navigation }: ScreenProps<'AttendanceSetting'>) {
  // Null until the list is mounted, so a refresh announced before then does nothing.
  const list = useRef<ListHandle<AttendanceGroup>>(null);
  useRefreshListener('kqlist', () => list.current?.reload());
  const switchGroup = useGroupSwitch();
  const rules = useSheet<AttendanceGroup>();
  // The row height is a constant, so a change to the lines of GroupSummary or to the padding of
  // the row calls for a look at it too.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="考勤设置"
        goBack={navigation.goBack}
        right={
          <HeaderAction
            hiddenLabel
            icon={Plus}
            label="新增考勤组"
            onPress={() => navigation.push('AddAttendanceSetting')}
          />
        }
      />
      <List
        fetchName="kqList"
        ref={list}
        translateKeys={translateKeys}
        rowHeight={153}
        renderItem={(group) => (
          <View style={styles.row}>
            <GroupSummary
              group={group}
              onSwitch={switchGroup}
              onPress={() => navigation.push('AttendanceSettingDetail', { id: group.attendanceId })}
              onRules={() => rules.open(group)}
            />
          </View>
        )}
      />
      <GroupRulePopup group={rules.about} {...rules.state} />
    </Page>
  );
}

/**
 * The id to be resolved to a person, whom GroupSummary reads from updateIdInfo. Outside the
 * component it stays the same array from render to render.
 */
const translateKeys = ['updateId'];

const styles = StyleSheet.create({ row: { paddingTop: spacings.card } });
