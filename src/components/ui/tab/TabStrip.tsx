/*
 * Draws tabs in a horizontal scroll area, centres the active one and shades the sides where more
 * tabs are hidden. Layout events supply the measures: the width of the strip and of its content as
 * state, the centre of each tab in a ref. An effect scrolls from these when the active tab or a
 * measure changes, and scroll events tell which sides to shade. The active tab itself belongs to
 * the parent, which learns of taps through `changeTab`.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { Shade } from '../Shade';
import { ScrollView } from '../scroll/ScrollView';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors } from '../theme';

/**
 * The least that a tab needs; callers may pass richer objects and get them back whole in
 * `changeTab` and `renderItem`.
 */
interface StripTab {
  label: string;
  key: string | number;
}

interface TabStripProps<Tab extends StripTab> {
  tabs?: readonly Tab[];
  activeTab?: Tab['key'];
  /** On every tap, that on the active tab included. */
  changeTab?(tab: Tab, index: number): void;
  /** In place of the label and its underline. */
  renderItem?(tab: Tab, isActive: boolean): ReactNode;
  /** At each side of a tab. */
  gutter?: number;
}

/** Any number of tabs in a strip that scrolls the active one into the middle. */
export function TabStrip<Tab extends StripTab>({ tabs = [], activeTab, gutter = 16, ...props }: TabStripProps<Tab>) {
  const strip = useRef<ScrollViewInstance>(null);
  // Filled by the `onLayout` of each tab. Writing to a ref renders nothing, so the effect below
  // relies on the widths among its dependencies to run again after measuring.
  const centres = useRef(new Map<StripTab['key'], number>());
  const [width, setWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  const [at, setAt] = useState<'start' | 'middle' | 'end'>('start');
  // Rounded down because widths can be fractions: with 500.6 in 360 it is 140, so an offset of
  // 140.3 already counts as the end. Zero or less means that all tabs fit, and no side is shaded.
  const overflow = Math.floor(contentWidth - width);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the centres have moved when the tabs or their width have
  useEffect(() => {
    const centre = activeTab === undefined ? undefined : centres.current.get(activeTab);
    // Nothing scrolls before the strip is measured. In a width of 360 a centre at 300 gives an
    // offset of 120; one at 100 would give -80 and is held at 0.
    if (width && centre !== undefined) strip.current?.scrollTo({ x: Math.max(0, centre - width / 2), animated: true });
  }, [activeTab, tabs.length, width, contentWidth]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    // An iPhone reports negative offsets while the strip bounces, which count as the start too.
    if (x <= 0) setAt('start');
    else setAt(x >= overflow ? 'end' : 'middle');
  };

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onContentSizeChange={setContentWidth}
        style={styles.strip}
      >
        {tabs.map((tab, index) => {
          // The active tab stays pressable, unlike in `TabTouch`. Where `renderItem` returns null
          // or undefined, the default label is drawn.
          const isActive = tab.key === activeTab;
          return (
            <Touch
              key={tab.key}
              accessibilityRole="tab"
              aria-selected={isActive}
              style={{ paddingHorizontal: gutter }}
              onPress={() => props.changeTab?.(tab, index)}
              onLayout={({ nativeEvent: { layout } }) => centres.current.set(tab.key, layout.x + layout.width / 2)}
            >
              {props.renderItem?.(tab, isActive) ?? (
                <View style={styles.tab}>
                  <Txt color={isActive ? 'primary' : 'c6'}>{tab.label}</Txt>
                  <View style={[styles.underline, isActive && styles.active]} />
                </View>
              )}
            </Touch>
          );
        })}
      </ScrollView>
      {overflow > 0 && at !== 'start' && <Fade style={styles.start} from={1} />}
      {overflow > 0 && at !== 'end' && <Fade style={styles.end} from={0} />}
    </View>
  );
}

const fading = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.05)'] as const;

/**
 * The gradient runs from `from` to the opposite side, so 1 is darkest at the left edge and 0 at
 * the right.
 */
const Fade = ({ style, from }: { style: object; from: 0 | 1 }) => (
  <Shade colors={fading} start={{ x: from, y: 0 }} end={{ x: 1 - from, y: 0 }} style={[styles.fade, style]} />
);

/**
 * A scroll area grows by default; `flexGrow: 0` keeps the strip as high as its tabs. The underline
 * takes up its room in every tab and only gets a colour in the active one, so the height doesn't
 * jump.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tab: { alignItems: 'center', gap: 4, paddingVertical: 8 },
  underline: { width: 14, height: 2, borderRadius: 1 },
  active: { backgroundColor: colors.primary },
  fade: { top: 0, bottom: 0, width: 16 },
  start: { left: 0 },
  end: { right: 0 },
});
