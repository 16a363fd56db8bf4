/*
 * Loads one employee's record and lays out the cards that suit it, depending on whether it is the
 * user's own and whether it belongs to a single agent. Until there is data, a plain header with a
 * skeleton takes the place of the page. Measurements come up from the children: the first card
 * reports its height for the backdrop and the width of the name for the top bar. The scroll view
 * hands over its animated value, which then moves both of these.
 */
import { useState } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { soloCompanyId } from '@/api/appConfig';
import { CardSkeleton } from '@/components/list/skeleton/CardSkeleton';
import { SkeletonCards } from '@/components/list/skeleton/SkeletonCards';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { AnimatedHeaderScrollView } from '@/components/ui/screen/AnimatedHeaderScrollView';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { CoinBalanceRow } from './CoinBalanceRow';
import { EmployeeAccountCard } from './EmployeeAccountCard';
import { EmployeeActionBar, OwnActionBar } from './EmployeeActionBar';
import { EmployeeBackdrop } from './EmployeeBackdrop';
import { EmployeeBankCard } from './EmployeeBankCard';
import { EmployeeHeaderCard, namePlace } from './EmployeeHeaderCard';
import { EmployeeCharacterCard, EmployeeJobCard, EmployeeProfileCard } from './EmployeeInfoCards';
import { EmployeePhoneCard } from './EmployeePhoneCard';
import { barRow, EmployeeTopBar } from './EmployeeTopBar';
import { EmployeeAttachmentsCard, FocusHousesRow, SeatBindingCard } from './sampleCards';

/**
 * Fields that `useRecord` is asked to translate. The cards read names matching these keys, such as
 * `politicName`, `degreeName` and `employeeIdInfo`, so a new card showing such a name needs its
 * key here.
 */
const translateKeys = ['employeeId', 'bloodType', 'politic', 'degree', 'constellation', 'employeeTitle', 'userSource'];

/** Everything about an employee: the user's own record, a colleague's, or a single agent's as the platform sees it. */
export function EmployeeDetail({ route, navigation, title }: ScreenProps<'EmployeeDetail'>) {
  // The presence of the key `self` decides, not its value. An undefined query then means the own
  // record throughout: it picks the fetch here and sets `isOwn` below.
  const query = 'self' in route.params ? undefined : { employeeId: route.params.id };
  const record = useRecord({ fetchName: query ? 'employeeDetail' : 'selfDetail', params: query, translateKeys });
  useRefreshListener('employee', record.refresh);
  const barHeight = useAppInfo((info) => info.barHeight);
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // Unset until the scroll view calls `getAnim`; till then the backdrop stands still and the top
  // bar isn't rendered. The setter can be the callback itself because an `Animated.Value` is an
  // object; React would call a function instead of storing it.
  const [scrolled, setScrolled] = useState<Animated.Value>();
  /** Height of the first card. */
  const [mainHeight, setMainHeight] = useState(113);
  // At 0 the top bar gives the name no width, so it shows only once the first card has measured
  // it.
  const [nameWidth, setNameWidth] = useState(0);

  const { data: employee } = record;
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!employee)
    return (
      <Page backgroundColor={colors.bg}>
        <Header title={title} goBack={navigation.goBack} />
        <WhenLoaded record={record} skeleton={<EmployeeDetailSkeleton />}>
          {null}
        </WhenLoaded>
      </Page>
    );

  const isOwn = !query;
  // A single agent's page keeps only the first card and the phone card, plus the coin balance on
  // the platform.
  const isPersonal = employee.companyId === soloCompanyId;
  // Where the content starts. With a `barHeight` of 47 this is 47 + 44 = 91, and a first card of
  // 113 makes the backdrop 204 high, so it ends where that card ends.
  const top = barHeight + barRow;
  // Later siblings are painted over earlier ones, so the backdrop comes before the scroll view and
  // the top bar after it.
  return (
    <Page immersion avoidPad backgroundColor={colors.bg}>
      <EmployeeBackdrop height={top + mainHeight} scrolled={scrolled} />
      <AnimatedHeaderScrollView
        backgroundColor="transparent"
        offset={40}
        extraHeight={barRow}
        paddingTop={top}
        getAnim={setScrolled}
      >
        <EmployeeHeaderCard
          employee={employee}
          isPersonal={isPersonal}
          onHeight={setMainHeight}
          onNameWidth={setNameWidth}
        />
        {!isPersonal && <EmployeeAccountCard self={isOwn} loginName={employee.loginName} />}
        <EmployeePhoneCard employee={employee} self={isOwn} />
        {!isPersonal && <EmployeeProfileCard employee={employee} />}
        {!isPersonal && !isOwn && <EmployeeCharacterCard employee={employee} />}
        {!isPersonal && <EmployeeJobCard employee={employee} />}
        {!isPersonal && <EmployeeBankCard employee={employee} />}
        {!isPersonal && <FocusHousesRow />}
        {!isPersonal && !isOwn && <SeatBindingCard />}
        {!isPersonal && !isOwn && <EmployeeAttachmentsCard />}
        {isPersonal && isPlatform && <CoinBalanceRow employee={employee} />}
        <View style={styles.end} />
      </AnimatedHeaderScrollView>
      {scrolled && (
        <EmployeeTopBar
          scrolled={scrolled}
          name={employee.employeeIdInfo?.name ?? employee.name}
          from={namePlace(isPersonal)}
          width={nameWidth}
          goBack={navigation.goBack}
        />
      )}
      {isOwn && <OwnActionBar />}
      {!isOwn && !isPersonal && <EmployeeActionBar employee={employee} />}
    </Page>
  );
}

/**
 * The bars follow the first card's layout: a photo of 60 at 12, then texts at 12 + 60 + 12 = 84.
 */
const headBars = [
  { x: 12, y: 12, width: 60, height: 60 },
  { x: 84, y: 16, width: 120, height: 20 },
  { x: 84, y: 46, width: 180, height: 16 },
];

/**
 * The height of 113 is also the starting value of `mainHeight`.
 */
const EmployeeDetailSkeleton = () => (
  <View style={styles.skeleton}>
    <SkeletonCards count={1} height={113} bars={headBars} />
    <CardSkeleton />
  </View>
);

const styles = StyleSheet.create({ end: { height: 20 }, skeleton: { paddingTop: spacings.card } });
