import { type ReactNode, useRef, useState } from 'react';
import { type Animated, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { NetError } from '@/components/list/NetError';
import { Shade } from '@/components/ui/Shade';
import { AnimatedHeaderScrollView } from '@/components/ui/screen/AnimatedHeaderScrollView';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { useAppInfo } from '@/store/useAppInfo';
import { usePull } from '../../detail/usePull';
import { useSectionTabs } from '../../detail/useSectionTabs';
import type { RecordState } from '../../WhenLoaded';
import { floatHeight, HouseListFloatButtons } from '../HouseListFloatButtons';
import { useBarRoom } from './HouseActionBar';
import { barRow, HouseDetailHeader, type HouseDetailHeaderProps, tabRow } from './HouseDetailHeader';

export interface DetailSection {
  key: string;
  /** Its name in the strip of tabs; a section without one has no tab. */
  tab?: string;
  /** With its own margins, like `DetailCard`: one that draws nothing then leaves no gap. */
  element: ReactNode;
}

type PassedOn = 'goBack' | 'name' | 'namePlace' | 'onNamePress' | 'right' | 'underTabs';

interface HouseDetailPageProps extends Pick<HouseDetailHeaderProps, PassedOn> {
  /** The title of the page if it can't be loaded. */
  title: string;
  /** The page shows once it is there, and stays when it can't be loaded anew. */
  record: RecordState;
  /** Brings all that the page shows up to date, `record` included. */
  reload(): void;
  /** Under the header, up to the upper edge of the screen. */
  photos: ReactNode;
  sections: readonly DetailSection[];
  /** Their keys in the order of the tabs, where that isn't the order on the page. */
  tabOrder?: readonly string[];
  /** Opens the map around the house; with it come the floating buttons. */
  openMap?(): void;
  /** What floats over the lower end: the bar of actions, and dialogs. */
  children?: ReactNode;
}

/** How far the page is scrolled until the bar is white; halfway there its icons turn dark. */
const fade = 66;
/** Darkens the top of the photos: a bright one would hide the white icons. */
const shade = ['rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0)'] as const;

/** The page of a house of any kind: its photos, and below them the sections that its area names. */
export function HouseDetailPage({ title, record, reload, photos, sections, tabOrder, ...props }: HouseDetailPageProps) {
  const barHeight = useAppInfo((info) => info.barHeight);
  const barRoom = useBarRoom();
  const page = useRef<ScrollViewInstance>(null);
  /** The height of the scroll area, once it is drawn. */
  const [height, setHeight] = useState(0);
  const [scrolled, setScrolled] = useState<Animated.Value>();
  const [isLight, setIsLight] = useState(true);
  const [underTabs, setUnderTabs] = useState(0);
  const { refreshing, pull } = usePull(record.loading, reload);

  const scrollTo = (y: number) => page.current?.scrollTo({ y });
  const { measure, ...tabs } = useSectionTabs({
    parts: [{ key: 'photos' }, ...sections, { key: 'end' }],
    height,
    covered: barHeight + barRow + tabRow + underTabs,
    scrollTo,
  });
  const onScroll = (y: number) => {
    if (y !== fade / 2) setIsLight(y < fade / 2);
    tabs.onScroll(y);
  };

  if (!record.data && record.error !== undefined)
    return (
      <Page>
        <Header title={title} goBack={props.goBack} />
        <NetError message={record.error} refresh={reload} busy={record.loading} />
      </Page>
    );
  return (
    <Page immersion avoidPad showLoad={!height}>
      {record.data !== undefined && (
        <>
          <AnimatedHeaderScrollView
            ref={page}
            offset={fade}
            extraHeight={barRow}
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            getAnim={setScrolled}
            onScroll={onScroll}
            refreshing={refreshing}
            onRefresh={pull}
          >
            <View onLayout={measure('photos')}>
              <SectionBoundary>{photos}</SectionBoundary>
              <Shade colors={shade} style={[styles.shade, { height: barHeight + barRow }]} />
            </View>
            {sections.map(({ key, element }) => (
              <View key={key} onLayout={measure(key)}>
                <SectionBoundary>{element}</SectionBoundary>
              </View>
            ))}
            <View style={{ height: barRoom + (props.openMap ? floatHeight : 0) }} onLayout={measure('end')} />
          </AnimatedHeaderScrollView>
          {scrolled && (
            <HouseDetailHeader
              goBack={props.goBack}
              name={props.name}
              namePlace={props.namePlace}
              onNamePress={props.onNamePress}
              right={props.right}
              underTabs={props.underTabs}
              measureUnderTabs={setUnderTabs}
              scrolled={scrolled}
              isLight={isLight}
              tabs={tabsOf(sections, tabOrder)}
              showTabs={tabs.showTabs}
              activeTab={tabs.activeTab}
              openTab={tabs.openTab}
            />
          )}
          {props.openMap && (
            <HouseListFloatButtons
              bottom={barRoom}
              handleAction={props.openMap}
              showBackTop={tabs.showTabs}
              backTop={() => scrollTo(0)}
            />
          )}
          {props.children}
        </>
      )}
    </Page>
  );
}

function tabsOf(sections: readonly DetailSection[], order?: readonly string[]) {
  const tabs = sections.flatMap(({ key, tab }) => (tab ? [{ key, label: tab }] : []));
  if (!order) return tabs;
  return tabs.sort((a, b) => order.indexOf(a.key) - order.indexOf(b.key));
}

const styles = StyleSheet.create({
  shade: { top: 0, left: 0, right: 0 },
});
