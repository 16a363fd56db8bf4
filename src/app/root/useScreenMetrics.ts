import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { update } from '@/store/section/systemInfo';
import { store, useAppState } from '@/store/store';

/** Keeps the measures of the screen in the store; returns the `onLayout` of the root view. */
export function useScreenMetrics() {
  const window = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const [laidOut, setLaidOut] = useState(0);
  const barHeight = useAppState(({ systemInfo }) => systemInfo.barHeight);
  const screenHeight = useAppState(({ systemInfo }) => systemInfo.screenHeight);

  useEffect(() => {
    // 0 in a browser, and on Android before the window exists.
    if (top && top !== barHeight) store.dispatch(update({ barHeight: top }));
  }, [top, barHeight]);

  useEffect(() => {
    const height = laidOut || window.height;
    // Phones tell layouts less exactly, so that a height can be lower than itself.
    if (height > window.height - 1) store.dispatch(update({ screenHeight: height }));
  }, [laidOut, window.height]);

  useEffect(() => {
    const vHeight = Math.max(0, (screenHeight ?? 0) - window.height - barHeight);
    store.dispatch(update({ vHeight }));
  }, [barHeight, screenHeight, window.height]);

  return ({ nativeEvent }: LayoutChangeEvent) => setLaidOut(nativeEvent.layout.height);
}
