/*
 * Shows one viewing as a scrolling column of sections under a strip of tabs. `useViewing` loads it
 * by the route's id and `useViewingSections` makes sections and tabs of it. `useSectionTabs` ties
 * the two together: measured places and scroll events go in, the active tab comes out, and opening
 * a tab scrolls the page. Tabs and sections are separate lists, so a tab may have no section.
 */
import { useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { usePull } from '@/components/record/detail/usePull';
import { useSectionTabs } from '@/components/record/detail/useSectionTabs';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { AnimatedHeaderScrollView } from '@/components/ui/screen/AnimatedHeaderScrollView';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors } from '@/components/ui/theme';
import { useViewing } from './useViewing';
import { useViewingSections } from './useViewingSections';

/** A viewing: who showed what to whom, what proves it, and whether that is approved. */
export function TakeDetail({ route, navigation, title }: ScreenProps<'TakeDetail'>) {
  const viewing = useViewing(route.params.id);
  const { record } = viewing;
  const { sections, tabs } = useViewingSections(viewing);
  // Null until the scroll view is mounted, hence the optional call in `scrollTo`.
  const page = useRef<ScrollViewInstance>(null);
  /** Height of the scroll area, once it is drawn. */
  const [height, setHeight] = useState(0);
  const { refreshing, pull } = usePull(record.loading, record.refresh);
  // The extra part 'end' is the empty strip of 40 below the sections, measured like them, which
  // gives the last section a known lower edge. The keys in `parts` have to match those given to
  // `measure`.
  const { activeTab, openTab, measure, onScroll } = useSectionTabs({
    parts: [...sections, { key: 'end' }],
    height,
    covered: 0,
    scrollTo: (y) => page.current?.scrollTo({ y }),
  });
  /** Tabs whose section this user doesn't see lead to the top. */
  const open = (key: string) => openTab(sections.some((section) => section.key === key) ? key : 'approval');

  // Each section has a `SectionBoundary` of its own inside the view that is measured, so its place
  // stays known whatever the boundary draws.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        <View style={styles.tabs}>
          <TabStrip tabs={tabs} activeTab={activeTab} changeTab={({ key }) => open(key)} />
        </View>
        <AnimatedHeaderScrollView
          ref={page}
          hiddenTabBar
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          onScroll={onScroll}
          refreshing={refreshing}
          onRefresh={pull}
        >
          {sections.map(({ key, element }) => (
            <View key={key} onLayout={measure(key)}>
              <SectionBoundary>{element}</SectionBoundary>
            </View>
          ))}
          <View style={styles.end} onLayout={measure('end')} />
        </AnimatedHeaderScrollView>
      </WhenLoaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { backgroundColor: colors.cf },
  end: { height: 40 },
});
