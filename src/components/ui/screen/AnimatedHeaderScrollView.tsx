import { LinearGradient } from 'expo-linear-gradient';
import { Children, isValidElement, type ReactNode, type Ref, useEffect, useState } from 'react';
import { Animated, Platform, type ScrollViewInstance, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useAppInfo } from '@/store/useAppInfo';
import { colors as theme } from '../theme';
import { PullRefresh } from './PullRefresh';
import { sectionsOf } from './Sections';
import { useDrawn } from './useDrawn';

type Colors = readonly [string, string, ...string[]];

interface AnimatedHeaderScrollViewProps extends Pick<ScrollViewProps, 'style' | 'onLayout'> {
  /** For `scrollTo` and `scrollToEnd`. */
  ref?: Ref<ScrollViewInstance>;
  /** How far the page is scrolled until the top bar shows fully. */
  offset?: number;
  /** By how much the top bar is higher than the system's status bar. */
  extraHeight?: number;
  hiddenTabBar?: boolean;
  /** The colours of the top bar, from top to bottom. */
  backgroundColors?: Colors;
  /** Behind everything. */
  backgroundColor?: string;
  /** Draws a backdrop behind the top of the content. */
  gradient?: boolean;
  height?: number;
  colors?: Colors;
  start?: { x: number; y: number };
  end?: { x: number; y: number };
  /** Above the content, and above what is pinned. */
  paddingTop?: number;
  onRefresh?(): void;
  refreshing?: boolean;
  /** The scroll offset for the screen's own animations. */
  getAnim?(offset: Animated.Value): void;
  onScroll?(offset: number): void;
  /** A `Pinned` among them stays at the top once the page is scrolled to it. */
  children?: ReactNode;
}

/** Keeps its place at the top of an `AnimatedHeaderScrollView` while the rest passes below it. */
export const Pinned = ({ children }: { children: ReactNode }) => children;

const pinnedAmong = (children: ReactNode) =>
  Children.toArray(children).flatMap((child, i) => (isValidElement(child) && child.type === Pinned ? [i] : []));

const white = [theme.cf, theme.cf] as const;
const morning = ['#EFF8FF', '#EFF8FF', '#F2FFF8'] as const;

/**
 * Android leaves the padding at the top out of the content's height: as much of the end couldn't be scrolled into view.
 */
const lostAtEnd = (paddingTop: number) => (Platform.OS === 'android' ? paddingTop : 0);

/** Enough to fill a screen. The others follow a moment later and don't delay what is seen first. */
const firstSections = 3;

/**
 * The scroll area of detail screens: its top bar fades in, so that the screen's header can be read above the content.
 */
export function AnimatedHeaderScrollView({
  ref,
  offset = 20,
  extraHeight = 0,
  ...props
}: AnimatedHeaderScrollViewProps) {
  const { backgroundColor = theme.bg, paddingTop = 0, onRefresh, refreshing, getAnim, onScroll } = props;
  const barHeight = useAppInfo((info) => info.barHeight);
  const [scrolled] = useState(() => new Animated.Value(0));
  const opacity = scrolled.interpolate({ inputRange: [0, offset], outputRange: [0, 1], extrapolate: 'clamp' });

  const isDrawn = useDrawn();
  const sections = sectionsOf(props.children);

  // biome-ignore lint/correctness/useExhaustiveDependencies: handed over once
  useEffect(() => getAnim?.(scrolled), []);

  return (
    <View style={[styles.view, { backgroundColor }]}>
      {props.gradient && (
        <LinearGradient
          colors={props.colors ?? morning}
          start={props.start ?? { x: 0, y: 1 }}
          end={props.end ?? { x: 1, y: 0 }}
          style={[styles.top, { height: props.height ?? 300 }]}
        />
      )}
      <Animated.ScrollView
        ref={ref}
        style={[{ paddingTop }, props.style]}
        contentContainerStyle={{ paddingBottom: lostAtEnd(paddingTop) }}
        stickyHeaderIndices={pinnedAmong(props.children)}
        keyboardShouldPersistTaps="handled"
        onLayout={props.onLayout}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
          useNativeDriver: true,
          listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) =>
            onScroll?.(nativeEvent.contentOffset.y),
        })}
        refreshControl={onRefresh && <PullRefresh refreshing={Boolean(refreshing)} onRefresh={onRefresh} />}
      >
        {isDrawn ? sections : sections.slice(0, firstSections)}
      </Animated.ScrollView>
      {!props.hiddenTabBar && (
        <Animated.View style={[styles.top, { height: barHeight + extraHeight, opacity }]}>
          <LinearGradient colors={props.backgroundColors ?? white} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  top: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
