/*
 * Puts the cards of the first tab into one scrolling page, with a header and the assistant's
 * button fixed above it. The page holds little itself: a counter of refreshes and the hook that
 * watches scrolling. Both are passed down as props, and the cards do the rest.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { menuConfig } from '@/api/appConfig';
import { LearnGuide } from '@/components/tutorial/LearnGuide';
import { AnimatedHeaderScrollView } from '@/components/ui/screen/AnimatedHeaderScrollView';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import { BackPressBlocker } from '@/components/ui/screen/leave/BackPressBlocker';
import { Page } from '@/components/ui/screen/Page';
import { colors } from '@/components/ui/theme';
import { usePermission } from '@/store/rights';
import { useAppInfo } from '@/store/useAppInfo';
import { AiHelperEntry } from './AiHelperEntry';
import { LatestCourseCard } from './workStation/LatestCourseCard';
import { RemindCard } from './workStation/RemindCard';
import { useChartInView } from './workStation/useChartInView';
import { WorkStationBanner } from './workStation/WorkStationBanner';
import { WorkStationHeader } from './workStation/WorkStationHeader';
import { WorkStationMenu } from './workStation/WorkStationMenu';

/**
 * Created once, outside the component: a new lazy component on each render would be another type
 * to React and lose its state. The `then` picks the named export.
 */
const TodayReportCard = lazyComponent(() => import('./workStation/TodayReportCard').then((m) => m.TodayReportCard));

// The bar is solid behind the header, and fades out below it.
const topBar = [colors.bg1, colors.bg1, colors.bg1, 'rgba(116, 190, 255, 0)'] as const;

/** The first tab of the home screen: the menu of all areas, and what is new. */
export function WorkStation() {
  const isSolo = useAppInfo((info) => info.isSolo);
  // A tab can stay mounted while another is shown, so the guide is tied to focus and isn't left
  // open over other screens.
  const isFocused = useIsFocused();
  // Without this right the report's card isn't rendered at all. Its own boundary keeps the loading
  // of that part apart from the other cards.
  const seesReport = usePermission(menuConfig.report);
  // Counts pulls: 0, 1, 2. Each pull gives the cards a value they haven't seen, which a flag that
  // stays true couldn't do.
  const [refreshed, setRefreshed] = useState(0);
  // The two belong together: the scroll view feeds `onScroll`, and the report's card gets the
  // resulting `showChart`.
  const { showChart, onScroll } = useChartInView();
  return (
    <Page immersion backgroundColor={colors.bg}>
      <BackPressBlocker />
      <AnimatedHeaderScrollView
        offset={66}
        extraHeight={66}
        backgroundColors={topBar}
        onScroll={onScroll}
        onRefresh={() => setRefreshed(refreshed + 1)}
      >
        <WorkStationBanner />
        <WorkStationMenu />
        <RemindCard refreshed={refreshed} />
        <LatestCourseCard refreshed={refreshed} />
        {seesReport && (
          <LoadBoundary name="report">
            <TodayReportCard refreshed={refreshed} showChart={showChart} />
          </LoadBoundary>
        )}
        <View style={styles.end} />
      </AnimatedHeaderScrollView>
      <WorkStationHeader />
      <AiHelperEntry />
      {isSolo && isFocused && <LearnGuide type="home" impose dontReplace noModal />}
    </Page>
  );
}

/**
 * Keeps some room below the last card, whether or not the report is shown.
 */
const styles = StyleSheet.create({ end: { height: 16 } });
