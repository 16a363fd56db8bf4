import { StyleSheet, type ViewStyle } from 'react-native';

const styles = StyleSheet.create({
  // A CSS animation, which the browser runs by itself. An `Animated.Value` would render each frame in JavaScript, and
  // on a slow machine hold up what the user waits for.
  pulse: {
    animationKeyframes: { '50%': { opacity: 0.4 } },
    animationDuration: '1400ms',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});

export const usePulse = () => styles.pulse;
