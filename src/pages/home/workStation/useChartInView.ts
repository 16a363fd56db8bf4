import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

/** On lower screens the chart is out of sight until the user scrolls down. */
const tallScreen = 1000;
const pause = 150;

/**
 * Whether it is time for the chart at the end of the workstation, whose library would hold up the start of the app,
 * and the scrolling while a finger is at it.
 */
export function useChartInView() {
  const isTall = useWindowDimensions().height > tallScreen;
  const [scrolled, setScrolled] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const onScroll = () => {
    clearTimeout(timer.current);
    if (!scrolled) timer.current = setTimeout(() => setScrolled(true), pause);
  };
  return { showChart: isTall || scrolled, onScroll };
}
