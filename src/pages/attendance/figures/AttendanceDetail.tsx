/*
 * Frames the days of attendance with a title, a strip of tabs and the period, for one person or
 * for a team. The route's parameters decide which of the two it is, which tab comes first and
 * which period is shown. The chosen tab is the screen's own state and goes down as type to
 * TeamDays or PersonDays, which do the listing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ExceptionType, exceptionTypes } from '@/api/record/attendance/attendanceFigures';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors, spacings } from '@/components/ui/theme';
import { StatPeriodLine } from '../period/StatPeriodLine';
import { dayKinds, dayTypes } from './dayKinds';
import { PersonDays } from './PersonDays';
import { TeamDays } from './TeamDays';

/** The days on which somebody was late, absent and so on, with a tab for each. */
export function AttendanceDetail({ route, navigation }: ScreenProps<'AttendanceDetail'>) {
  // A caller may leave initTab undefined, as the tiles without a tab of their own do; the default
  // then opens the tab of attended days.
  const { isTeam = false, initTab = exceptionTypes.attended, startTime, endTime, deptInfo } = route.params;
  // initTab counts just for the first render; after that the tab changes by taps alone.
  const [tab, setTab] = useState<ExceptionType>(initTab);
  const period = { startTime, endTime };
  // The tabs follow the order of dayTypes. For one person the attended tab is named after the
  // average hours, for a team it keeps the label in dayKinds.
  const tabs = dayTypes.map((key) => ({
    key,
    label: key === exceptionTypes.attended && !isTeam ? '平均工时' : dayKinds[key].label,
  }));

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={isTeam ? '团队考勤' : '个人考勤'} goBack={navigation.goBack} />
      <View style={styles.head}>
        <TabStrip
          gutter={6}
          tabs={tabs}
          activeTab={tab}
          changeTab={({ key }) => setTab(key)}
          renderItem={({ label }, isActive) => (
            <View style={styles.tab}>
              <Txt color={isActive ? 'cf' : 'c6'} style={[styles.pill, isActive && styles.active]}>
                {label}
              </Txt>
              <View style={[styles.pointer, isActive && styles.shown]} />
            </View>
          )}
        />
        <View style={styles.period}>
          <StatPeriodLine {...period} />
        </View>
      </View>
      {isTeam ? <TeamDays type={tab} period={period} scope={deptInfo} /> : <PersonDays type={tab} period={period} />}
    </Page>
  );
}

/**
 * The pointer has no size of its own: of its three borders just the top one gets a colour, which
 * makes a triangle pointing down. On inactive tabs it stays transparent instead of being left out,
 * so the strip keeps its height. The head's padding is 6 short of the page's, and the period adds
 * those 6 again.
 */
const styles = StyleSheet.create({
  head: { backgroundColor: colors.cf, paddingHorizontal: spacings.page - 6 },
  tab: { alignItems: 'center', paddingTop: 8 },
  pill: {
    paddingHorizontal: 12,
    lineHeight: 28,
    borderRadius: 14,
    backgroundColor: colors.bg,
    overflow: 'hidden',
  },
  active: { backgroundColor: colors.primary },
  pointer: {
    borderTopWidth: 5,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderColor: 'transparent',
  },
  shown: { borderTopColor: colors.primary },
  period: { paddingVertical: 8, paddingHorizontal: 6 },
});
