/*
 * Follows the keyboard's show and hide events and returns its height, enlarged by the store's
 * `vHeight`.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useAppState } from '../../store/store';

/** What to keep free for the keyboard on screen. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  const shortfall = useAppState(({ systemInfo }) => systemInfo.vHeight ?? 0);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  // Zero stays zero without a keyboard; a height of 300 and a `vHeight` of 24 give 324.
  return height && height + shortfall;
}
