import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';

interface Place {
  left: number;
  top: number;
}

interface GlidingTitleProps {
  /** How far the page is scrolled. */
  scrolled: Animated.Value;
  /** Its place on the page while that is at its top. */
  from: Place;
  /** Its place in the bar. */
  to: Place;
  onPress?(): void;
  children: ReactNode;
}

/** Over how much of its way it also moves sideways. */
const turn = 30;
const farthestPull = 200;

/** A title that scrolls with the page up to the bar at the top, and stays there. */
export function GlidingTitle({ scrolled, from, to, onPress, children }: GlidingTitleProps) {
  const way = from.top - to.top;
  const translateY = scrolled.interpolate({
    inputRange: [-farthestPull, 0, way],
    outputRange: [farthestPull, 0, -way],
    extrapolateLeft: 'extend',
    extrapolateRight: 'clamp',
  });
  const translateX = scrolled.interpolate({
    inputRange: [way - turn, way],
    outputRange: [0, to.left - from.left],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View
      style={[styles.title, !onPress && styles.still, from, { transform: [{ translateX }, { translateY }] }]}
    >
      {onPress ? <Touch onPress={onPress}>{children}</Touch> : children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  title: { position: 'absolute' },
  /** What lies under it can be scrolled. */
  still: { pointerEvents: 'none' },
});
