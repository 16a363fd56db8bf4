import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

/** On lower screens the chart is below the fold. */
const tallScreen = 1000;
const pause = 150;

/**
 * Whether to draw the chart at the end of the workstation. Where it is out of sight it waits for the first scrolling,
 * as loading its library would slow down the start of the app.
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
