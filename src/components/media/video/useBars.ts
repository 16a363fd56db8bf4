import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

const shownFor = 1500;

/**
 * Shows and hides the bars over a video: a touch brings them back, and after a while they leave unless something holds
 * them. With `staying` they don't leave by themselves.
 */
export function useBars(staying = false) {
  const [level] = useState(() => new Animated.Value(100));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const held = useRef(false);
  const stays = useRef(staying);
  useEffect(() => {
    stays.current = staying;
  }, [staying]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const slide = (toValue: number, duration: number) =>
    Animated.timing(level, { toValue, duration, useNativeDriver: false }).start();

  const show = () => {
    clearTimeout(timer.current);
    slide(100, 200);
    timer.current = setTimeout(() => {
      if (!held.current && !stays.current) slide(0, 500);
    }, shownFor);
  };

  /** Keeps the bars in sight for as long as a menu is open or the slider is dragged. */
  const hold = (on: boolean) => {
    held.current = on;
    show();
  };

  return { level, show, hold };
}
