import { use, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { device } from '@/platform/device';
import { useAppState } from '@/store/store';

/** What to keep free for the keyboard: no system makes room for it in an app that is drawn up to the edges. */
export function useKeyboardHeight(): number {
  // The keyboard may be open already, when it passes from a text box of the page to one in a new sheet. Browsers have
  // no metrics.
  const [height, setHeight] = useState(() => Keyboard.metrics?.()?.height ?? 0);
  const shortfall = useAppState(({ systemInfo }) => systemInfo.vHeight ?? 0);
  const insets = use(SafeAreaInsetsContext);
  // Android leaves its navigation bar out of the keyboard's height.
  const bar = device.system === 'android' ? (insets?.bottom ?? 0) : 0;
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height && height + shortfall + bar;
}
