import type { ReactNode } from 'react';
import { type Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/ui/screen/FocusAwareStatusBar';
import { Header } from '@/components/ui/screen/Header';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { GlidingTitle } from '../../detail/GlidingTitle';

export interface HouseDetailHeaderProps {
  /** How far the page is scrolled. */
  scrolled: Animated.Value;
  /** It still lies over the photos. */
  isLight: boolean;
  tabs: readonly { key: string; label: string }[];
  showTabs: boolean;
  activeTab?: string;
  openTab(key: string): void;
  goBack(): void;
  /** Moves from its place on the page into the bar. */
  name?: string;
  /**
   * Where the page leaves a row as high as `nameRow` for it, from the upper left corner of the screen while the page is
   * at its top; missing where the bar has no name.
   */
  namePlace?: { left: number; top: number };
  onNamePress?(): void;
  /** At the far end of the bar, in a colour that can be read there. */
  right?(color: string): ReactNode;
  /** Shows and goes with the tabs. */
  underTabs?: ReactNode;
  measureUnderTabs(height: number): void;
}

export const barRow = 44;
export const tabRow = 40;
/** How much of the bar's width the back button takes. */
const back = 46;
/** How much of it three icons at its end take, or on the page what stands beside the name. */
const icons = 116;
export const nameRow = 38;
const [usual, small] = [18, 14] as const;

/** Lies over the page of a house: clear above the photos, white with the name and the tabs further down. */
export function HouseDetailHeader({ scrolled, isLight, tabs, activeTab, ...props }: HouseDetailHeaderProps) {
  const barHeight = useAppInfo((info) => info.barHeight);
  const { name = '', namePlace, onNamePress, underTabs, measureUnderTabs } = props;
  const room = useWindowDimensions().width - back - icons;
  const color = isLight ? colors.cf : colors.c3;
  return (
    <View style={[styles.header, { paddingTop: barHeight }]}>
      <FocusAwareStatusBar barStyle={isLight ? 'light-content' : 'dark-content'} />
      <Header
        hiddenTitle
        backgroundColor="transparent"
        textColor={color}
        goBack={props.goBack}
        right={props.right?.(color)}
      />
      {namePlace && (
        <GlidingTitle
          scrolled={scrolled}
          from={namePlace}
          to={{ left: back, top: barHeight + (barRow - nameRow) / 2 }}
          onPress={onNamePress}
        >
          {/* Phases of a community differ at the end of their names only. */}
          <View style={[styles.name, { maxWidth: room }]}>
            <Txt
              bold
              size={name.length * usual > room ? small : usual}
              allowFontScaling={false}
              numberOfLines={2}
              accessibilityRole="header"
            >
              {name}
            </Txt>
          </View>
        </GlidingTitle>
      )}
      {props.showTabs && (
        <View style={styles.tabs}>
          <View style={styles.strip}>
            <TabStrip tabs={tabs} activeTab={activeTab} changeTab={({ key }) => props.openTab(key)} />
          </View>
          <View onLayout={({ nativeEvent }) => measureUnderTabs(nativeEvent.layout.height)}>{underTabs}</View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  name: { height: nameRow, justifyContent: 'center' },
  tabs: { backgroundColor: colors.cf, borderBottomWidth: 1, borderColor: colors.cf6 },
  strip: { height: tabRow, justifyContent: 'center' },
});
