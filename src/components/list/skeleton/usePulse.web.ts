import { StyleSheet, type ViewStyle } from 'react-native';

const styles = StyleSheet.create({
  // Left to the browser: an `Animated.Value` would draw anew for each frame here, and on a slow machine what is
  // waited for would never get its turn.
  pulse: {
    animationKeyframes: { '50%': { opacity: 0.4 } },
    animationDuration: '1400ms',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});

export const usePulse = () => styles.pulse;
