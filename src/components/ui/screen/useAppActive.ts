import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

const nothing = () => {};

/** Calls back each time the app returns to the foreground, and `onLeave` each time that it goes to the background. */
export function useAppActive(callback: () => void, onLeave = nothing) {
  const onActive = useEffectEvent(callback);
  const onBackground = useEffectEvent(onLeave);
  useEffect(() => {
    let before = AppState.currentState;
    const subscription = AppState.addEventListener('change', (now) => {
      if (now === 'active' && before !== 'active') onActive();
      // On iOS a system dialog or a pulled-down notice only makes the app inactive.
      if (now === 'background') onBackground();
      before = now;
    });
    return () => subscription.remove();
  }, []);
}
