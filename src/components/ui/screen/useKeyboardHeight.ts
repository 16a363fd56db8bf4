import { use, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { device } from '@/platform/device';
import { useAppState } from '@/store/store';

function subscribe(onChange: () => void) {
  const shown = Keyboard.addListener('keyboardDidShow', onChange);
  const hidden = Keyboard.addListener('keyboardDidHide', onChange);
  return () => {
    shown.remove();
    hidden.remove();
  };
}

/** Browsers have no metrics. */
const currentHeight = () => Keyboard.metrics?.()?.height ?? 0;

/** What to keep free for the keyboard: no system makes room for it in an app that is drawn up to the edges. */
export function useKeyboardHeight(): number {
  // The keyboard may be open before the component listens, when it passes from a text box of the page to one in a new
  // sheet, and it may close while a new screen is first rendered.
  const height = useSyncExternalStore(subscribe, currentHeight);
  const shortfall = useAppState(({ systemInfo }) => systemInfo.vHeight ?? 0);
  const insets = use(SafeAreaInsetsContext);
  // Android leaves its navigation bar out of the keyboard's height.
  const bar = device.system === 'android' ? (insets?.bottom ?? 0) : 0;
  return height && height + shortfall + bar;
}
