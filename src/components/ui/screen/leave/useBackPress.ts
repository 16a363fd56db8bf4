import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/backButton';
import { useInFront } from '../useInFront';

/** The system's back button closes what is open on the screen, in place of the screen. An `Overlay` hears it by itself. */
export function useBackPress(isOpen: boolean, close: () => void) {
  const hears = useInFront() && isOpen;
  const press = useEffectEvent(close);
  useEffect(() => {
    if (!hears) return;
    return onBackPress(() => {
      press();
      return true;
    });
  }, [hears]);
}
