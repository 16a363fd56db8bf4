/*
 * Puts together the report of one company over one period. The company and the time start from the
 * route's params, or else from the user's own company and today, and feed the query that loads the
 * figures. The balance is a separate record for the user's own company. Header, data card and pull
 * gesture change or refresh this state, and the cards just display it.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import Megaphone from 'lucide-react-native/icons/megaphone';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { customTime, justToday, type StatTime } from '@/components/filter/statistics/datePresets';
import { useAskedAgain } from '@/components/filter/statistics/useAskedAgain';
import { useStatQuery } from '@/components/filter/statistics/useStatQuery';
import { usePull } from '@/components/record/detail/usePull';
import { useRecord } from '@/components/record/useRecord';
import { FocusAwareStatusBar } from '@/components/ui/screen/FocusAwareStatusBar';
import { Page } from '@/components/ui/screen/Page';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import type { Navigation } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, gradient, radii, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import type { ReportStart } from '../../routes';
import { TrendChartCard } from '../TrendChartCard';
import { BalanceBudgetCard } from './BalanceBudgetCard';
import { ReportDataCard } from './ReportDataCard';
import { ReportHeader } from './ReportHeader';

/** What the firm's advertising costs and brings. */
export function ReportTab({ route }: { route?: { params?: ReportStart } }) {
  const navigation = useNavigation<Navigation>();
  const { barHeight, isAdmin, isPlatform, cId = '', cName = '' } = useAppInfo();
  // route and its params may both be missing, as when the tab is shown without a start.
  const { initCompany, initTime } = route?.params ?? {};
  // useState reads its argument on the first render alone, so later params or app info don't
  // replace the chosen company.
  const [company, setCompany] = useState(initCompany ?? { id: cId, name: cName });
  const { time, query, changeTime, changeScope, refresh } = useStatQuery({ companyId: company.id }, timeOf(initTime));

  const { companyId, startTime, endTime } = query;
  // hourDate joins both ends of the period with a bar, the form that timeOf splits again.
  const figures = useRecord({
    fetchName: 'getMarketingData',
    params: { companyId, hourDate: `${startTime}|${endTime}` },
  });
  useAskedAgain(query, figures.refresh);
  // The backend sends balance and budget only for the user's own company.
  const isOwn = company.id === cId;
  // The hook has to run on every render, so another company is told by an undefined fetchName and
  // not by skipping the call.
  const balance = useRecord({ fetchName: isOwn ? 'marketingPriceInfo' : undefined });
  // Two signals, 'balance' and 'mine', both lead to the same refresh.
  useRefreshListener('balance', balance.refresh);
  useRefreshListener('mine', balance.refresh);
  // The spinner stands for both records: it covers either load, and a pull renews the figures
  // through the query and the balance directly.
  const { refreshing, pull } = usePull(figures.loading || balance.loading, () => {
    refresh();
    balance.refresh();
  });

  // The gradient is positioned absolutely and comes first, so the header and the cards are drawn
  // over it. The empty View of barHeight keeps the header below the status bar.
  return (
    <Page immersion backgroundColor={colors.bg}>
      <FocusAwareStatusBar barStyle="light-content" />
      <LinearGradient colors={[gradient[1], gradient[0], colors.bg]} style={styles.backdrop} />
      <View style={{ height: barHeight }} />
      <ReportHeader
        goBack={navigation.goBack}
        goAdd={() => navigation.push('AddMarketing')}
        isPlatform={isPlatform}
        company={company}
        changeCompany={(chosen) => {
          // Both calls are needed: company names the header and decides whether the balance is
          // shown, while changeScope moves the query. With just one, the header and the figures
          // would belong to different companies.
          setCompany(chosen);
          changeScope({ companyId: chosen.id });
        }}
      />
      <ScrollView
        contentContainerStyle={styles.page}
        refreshControl={<PullRefresh refreshing={refreshing} onRefresh={pull} />}
      >
        <Sections>
          {isOwn && <BalanceBudgetCard balance={balance} isAdmin={isAdmin} />}
          <SharedPromotionBanner />
          <TrendChartCard />
          <ReportDataCard figures={figures} time={time} changeTime={changeTime} isAdmin={isAdmin} />
        </Sections>
      </ScrollView>
    </Page>
  );
}

/**
 * Turns the start given by the route into the menu's form. Presets keep just their key, and their
 * value is ignored.
 */
function timeOf(initTime: ReportStart['initTime']): StatTime {
  if (!initTime) return justToday;
  const { key, value } = initTime;
  // Cuts each end to its first ten characters, so 'yyyy-MM-dd hh:mm:ss' becomes 'yyyy-MM-dd'. An
  // end that is missing becomes an empty string.
  const [first = '', last = ''] = value.split('|').map((second) => second.slice(0, 10));
  return key === customTime ? { id: key, days: [first, last] } : { id: key };
}

/** A sample: the backend doesn't tell yet what sharing saves. */
const SharedPromotionBanner = () => (
  <View style={styles.banner}>
    <Megaphone size={14} color={colors.warning} />
    <Txt size={12} color="c6" numberOfLines={1} style={styles.text}>
      示例：共享推广10个楼盘目前节约50元，多获取30组共享推广10个楼
    </Txt>
  </View>
);

/**
 * backdrop takes no part in the layout, so its height of 190 can change without moving the
 * content.
 */
const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, height: 190 },
  page: { paddingTop: spacings.card, paddingBottom: spacings.page },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 30,
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    paddingHorizontal: spacings.card,
    borderRadius: radii.card,
    backgroundColor: colors.warningBg,
  },
  text: { flexShrink: 1 },
});
