/*
 * Shows what became of the leads: three plain figures, four bars and two ring charts. All numbers
 * come ready from `figures`, so nothing is loaded here; `params` only supply the time and the
 * filter for the pages that a tap opens. The first two bars are measured against all customers,
 * the last two against the transferred ones.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { menuConfig } from '@/api/appConfig';
import { type ReportFilter, type UncalledKind, uncalledKinds } from '@/api/record/home/report';
import type { Navigation } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { usePermission } from '@/store/rights';
import { percentOf } from '../figure/rate';
import { StatFigureGrid } from '../figure/StatFigureGrid';
import { StatPieChart } from '../figure/StatPieChart';
import { StatProgressBars } from '../figure/StatProgressBars';
import type { ConsumptionFigures } from './consumptionFigures';

/** How many leads became customers, and how many of these were called; a tap on a bar lists them. */
export function LeadFigures({ figures, params }: { figures: ConsumptionFigures; params: ReportFilter }) {
  const navigation = useNavigation<Navigation>();
  // Without this right the bar of leads that weren't transferred still shows its count, but gets
  // no `onPress`.
  const seesLeads = usePermission(menuConfig.cornucopia);
  // `notConnected` already includes `notDialled`: an answer with 2 not dialled and 1 not connected
  // gives 2 and 3 here. The last two bars therefore overlap and mustn't be added up.
  const { resources, appointments, customers, transferred, notTransferred, notDialled, notConnected } = figures;

  const { startTime, endTime } = params;
  const range = `${startTime}|${endTime}`;
  // The first ten characters are the day of a time that starts with YYYY-MM-DD. The lists get
  // these days for their filter values, and the full times as `range`.
  const dates: [string, string] = [startTime.slice(0, 10), endTime.slice(0, 10)];
  const openLeads = () => {
    // The same choice goes along in two forms: as arrays here and as single values in
    // `formatValue`. A change to one has to be made in the other too.
    const untaken = { date: dates, relevanceId: [2], trueFlag: ['1'] };
    navigation.push('MainService', {
      screen: 'Cornucopia',
      params: {
        hiddenCity: true,
        impose: true,
        conditions: {
          formatValue: { relevanceId: 'esNotExistFlag', accessTime: range, trueFlag: 1 },
          initValue: untaken,
          originValue: untaken,
        },
      },
    });
  };
  const openCustomers = () => {
    // The days go under `entrustDate2`, while `formatValue` names the range `entrustDate`.
    const days = { entrustDate2: dates };
    navigation.push('MainService', {
      screen: 'Customer',
      params: {
        hiddenCity: true,
        impose: true,
        conditions: {
          formatValue: { entrustDate: range },
          originValue: days,
          initOtherValue: days,
        },
      },
    });
  };
  // Takes the kind first and returns the handler, so nothing opens while the bars render. Both
  // counts go along whichever bar is tapped.
  const openUncalled = (type: UncalledKind) => () =>
    navigation.push('ReportUnCallInfo', {
      ...params,
      type,
      countInfo: { notCall: notDialled, notReceive: notConnected },
    });

  // A `numberRate` of 0 passes through `&&` and shows as a bare 0 without the percent sign. For
  // the bars, 3 of 8 customers give 37.5, and a whole of 0 gives 0 instead of a division by zero.
  return (
    <>
      <StatFigureGrid
        figures={[
          { label: '总资源数', value: resources },
          { label: '号码数', value: figures.obtainedNumbers },
          { label: '比例', value: figures.numberRate && `${figures.numberRate}%` },
        ]}
      />
      <StatProgressBars
        bars={[
          {
            label: '未转客户',
            value: notTransferred,
            percent: percentOf(notTransferred, customers),
            onPress: seesLeads ? openLeads : undefined,
          },
          {
            label: '已转客户',
            value: transferred,
            percent: percentOf(transferred, customers),
            onPress: openCustomers,
          },
          {
            label: '未拨打',
            value: notDialled,
            percent: percentOf(notDialled, transferred),
            onPress: openUncalled(uncalledKinds.notCalled),
          },
          {
            label: '未接通',
            value: notConnected,
            percent: percentOf(notConnected, transferred),
            onPress: openUncalled(uncalledKinds.notReached),
          },
        ]}
      />
      <View style={styles.line} />
      <StatPieChart title={`资源数：${resources}`} slices={figures.resourceSlices} />
      <View style={styles.line} />
      <StatPieChart title={`预约/400：${appointments}`} slices={figures.appointmentSlices} />
    </>
  );
}

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: colors.cf6 } });
