import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back each time the app returns to the foreground. */
export function useAppActive(callback: () => void) {
  const onActive = useEffectEvent(callback);
  useEffect(() => {
    let before = AppState.currentState;
    const subscription = AppState.addEventListener('change', (now) => {
      if (now === 'active' && before !== 'active') onActive();
      before = now;
    });
    return () => subscription.remove();
  }, []);
}
