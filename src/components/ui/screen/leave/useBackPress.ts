import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/backButton';
import { useInFront } from '../useInFront';

/** The system's back button closes what is open on the screen, not the screen. An `Overlay` does this by itself. */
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
