import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

interface SlidingBarProps {
  /** From 0 (hidden) to 100. */
  level: Animated.Value;
  /** How far it stands from the top or the bottom of the video. */
  top?: number;
  bottom?: number;
  /** Where it slides to when hidden. */
  offsetY?: number;
  children: ReactNode;
}

/** A bar over a video that slides in and out at its edge. */
export function SlidingBar({ level, top, bottom, offsetY = 0, children }: SlidingBarProps) {
  const translateY = level.interpolate({ inputRange: [0, 100], outputRange: [offsetY, 0] });
  const opacity = level.interpolate({ inputRange: [0, 100], outputRange: [0, 1] });
  return (
    <Animated.View style={[styles.bar, { top, bottom, opacity, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0 } });
