import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** The style of what fades softly in and out for as long as it is shown, in an `Animated.View`. */
export function usePulse() {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([fade(0.4), fade(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return { opacity };
}
