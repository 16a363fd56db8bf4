/*
 * Puts the tabs into the page header and one of two views below it. The permission decides both
 * which tabs are offered and which view may appear, while the chosen tab is kept here.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { menuConfig } from '@/api/appConfig';
import { notYet } from '@/components/ui/notYet';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { spacings } from '@/components/ui/theme';
import { usePermission } from '@/store/rights';
import { TeamAttendanceView } from '../figures/TeamAttendanceView';
import { PersonAttendance } from './PersonAttendance';

const own = { label: '个人考勤', key: 'own' } as const;
const team = { label: '团队考勤', key: 'team' } as const;

/** Past attendance: the user's own, and for those with the right to it also that of others. */
export function AttendanceLog({ navigation }: ScreenProps<'AttendanceLog'>) {
  // Tested again where the view is chosen: in a render without the right, the user's own
  // attendance appears even if `tab` still says "team".
  const seesTeam = usePermission(menuConfig.teamAttendance);
  // Changing the tab unmounts the other view, so what that holds in its own state, such as the
  // type filter of `PersonAttendance`, starts afresh on return.
  const [tab, setTab] = useState<'own' | 'team'>('own');
  return (
    <Page>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.head}>
            <HeaderTabs marked tabs={seesTeam ? [own, team] : [own]} activeKey={tab} onChange={setTab} />
            <HeaderAction hiddenLabel icon={Ellipsis} label="更多" onPress={notYet} />
          </View>
        }
      />
      {seesTeam && tab === 'team' ? <TeamAttendanceView /> : <PersonAttendance />}
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: spacings.page },
});
