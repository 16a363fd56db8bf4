/*
 * Shows a full page with the call ranking for a chosen time. The time menu changes the query,
 * `useCallTimes` fetches the employees, and `ranked` sorts and numbers them once for the user's
 * own row, the total and the list. The user's row is put together from the ranking and the stored
 * account, so it appears even when the user is not in the ranking.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { portraitOf } from '@/api/value/toUri';
import { StatTimeMenu } from '@/components/filter/statistics/StatTimeMenu';
import { useStatQuery } from '@/components/filter/statistics/useStatQuery';
import { EmptyLine } from '@/components/list/EmptyLine';
import { StaticRecyclerList } from '@/components/list/StaticRecyclerList';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { FloatingBack } from '@/components/ui/screen/leave/FloatingBack';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { CallRankRow, rankRowHeight } from './CallRankRow';
import { CallTimeTotal, useCallTimes } from './CallTimeRanking';
import { ranked } from './callRank';

/** The company's employees by their time on the phone, with the user's own rank on top. */
export function CallStatistics({ navigation }: ScreenProps<'CallStatistics'>) {
  const userInfo = useAppInfo((info) => info.userInfo);
  const { time, query, changeTime } = useStatQuery({});
  const record = useCallTimes(query);
  // Before the first answer this is an empty array, so the search and the total below need no
  // check of their own.
  const rows = ranked(record.data ?? []);
  // The top row takes portrait, company and department from the account, as the ranking may hold
  // no entry for the user.
  const { employeeId = '', name, photo, companyAlias, departmentName } = userInfo;
  // Has to search the ranked rows, not the raw answer, because only these carry a `place`.
  const own = rows.find((row) => row.employeeId === employeeId);
  // The order of the spreads matters. The dash stands until `own` replaces it, so a user in third
  // place gets "03" and one without an entry keeps "—". The name comes last, so the account's name
  // wins over the one in the ranking.
  const self = { employeeId, place: '—', ...own, employeeIdName: name };

  return (
    <Page immersion>
      <LinearGradient colors={[colors.primary, colors.bg2]} style={styles.banner}>
        <Txt size={26} bold color="cf">
          通话统计
        </Txt>
        <StatTimeMenu title="通话日期" time={time} onChange={changeTime} />
      </LinearGradient>
      <FloatingBack goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        <CallRankRow
          info={{ ...self, employeeIdInfo: { photo: portraitOf(photo), companyAlias, departmentName } }}
          vertical
          startColor="#EBF8FF"
          color={colors.primary}
        />
        <CallTimeTotal title="本公司通话总时长" times={rows} />
        {!rows.length && <EmptyLine text="暂无通话" />}
        <View style={styles.rows}>
          <StaticRecyclerList
            infos={rows}
            height={rankRowHeight}
            paddingB={24}
            renderItem={(row) => <CallRankRow info={row} />}
          />
        </View>
      </WhenLoaded>
    </Page>
  );
}

/**
 * `flex: 1` gives the list the height that the banner, the own row and the total leave over.
 */
const styles = StyleSheet.create({
  banner: { height: 224, justifyContent: 'flex-end', alignItems: 'flex-start', gap: 12, padding: spacings.page },
  rows: { flex: 1 },
});
